import { plainStorage, secureStorage } from '@/storage';

/** Forgets everything that the phone holds. */
export async function storageResetFactory() {
  await secureStorage.clearData().catch(() => {});
  await plainStorage.clearData().catch(() => {});
}
