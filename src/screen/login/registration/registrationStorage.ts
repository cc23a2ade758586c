import { convertNumberToEnglish } from '@/bank/digits';
import { plainStorage, secureStorage } from '@/storage';

const read = async (key: string) => convertNumberToEnglish(await secureStorage.getItem(key));

/** For whom the phone was activated last. What was never stored is empty. */
export const getCustomerDataFromStorage = async () => ({
  nationalCode: await read('nationalCode'),
  customerCode: await read('customerCode'),
  mobileNumber: await read('mobileNumber'),
});

/** Forgets everything that the phone holds. */
export async function storageResetFactory() {
  await secureStorage.clearData().catch(() => {});
  await plainStorage.clearData().catch(() => {});
}
