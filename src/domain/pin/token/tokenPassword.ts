import { secureStorage } from '@/storage';

const KEY = 'dalviraPassword';

/** The token's own password, which has nothing to do with that of the login. */
export const tokenPassword = {
  isSet: async () => Boolean(await secureStorage.getItem(KEY)),
  verify: async (entry: string) => entry !== '' && entry === (await secureStorage.getItem(KEY)),
  /** When it fails, the former password stays in force. */
  set: (password: string) => secureStorage.commitItem(KEY, password),
};
