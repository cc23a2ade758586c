import { secureStorage } from '@/storage';

const KEY = 'dalviraPassword';

/** The token's own password, which has nothing to do with that of the login. */
export const tokenPassword = {
  /** A keychain that can't be read just now may hold one. */
  isSet: () => secureStorage.getItemOrFail(KEY).then(Boolean, () => true),
  verify: async (entry: string) => entry !== '' && entry === (await secureStorage.getItem(KEY)),
  /** When it fails, the former password stays in force. */
  set: (password: string) => secureStorage.commitItem(KEY, password),
};
