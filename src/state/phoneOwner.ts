import { convertNumberToEnglish } from '@/bank/digits';
import { secureStorage } from '@/storage';

const read = async (key: string) => convertNumberToEnglish(await secureStorage.getItem(key));

/** For whom the phone was activated last: its owner. What was never stored is empty. */
export const getCustomerDataFromStorage = async () => ({
  nationalCode: await read('nationalCode'),
  customerCode: await read('customerCode'),
  mobileNumber: await read('mobileNumber'),
});

/** Whether the phone is this customer's. Undefined where it is nobody's yet, or can't tell. */
export async function isPhoneOf(customer: { nationalCode: string; customerCode: string }) {
  const owner = await getCustomerDataFromStorage();
  // Foreign customers have no national code.
  const code = owner.nationalCode ? 'nationalCode' : 'customerCode';
  return owner[code] ? owner[code] === customer[code] : undefined;
}
