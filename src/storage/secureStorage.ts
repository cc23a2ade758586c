import { keychain } from '@/platform/keychain';
import { keyValueStore } from '@/platform/keyValueStore';
import { valueStore } from './valueStore';

const store = valueStore(keychain);

/** Tokens, credentials, identifiers and what the bank sends, in the phone's keychain. */
export const secureStorage = {
  ...store,
  /** The empty text when nothing is stored or it can't be read. Never fails. */
  getItem: async (key: string) => {
    const value = await store.getItem(key).catch(() => undefined);
    return value === undefined ? '' : value;
  },
  /** For whoever will write it back: fails when the keychain can't be read. A broken text counts as none. */
  getItemOrFail: (key: string) =>
    store.getItem(key).catch((failure) => {
      if (!(failure instanceof SyntaxError)) throw failure;
    }),
  /** Fails when the keychain still holds the value. An older plain copy gives way to an empty text. */
  removeItem: async (key: string) => {
    await Promise.all([store.removeItem(key), keyValueStore.setItem(key, '')]);
  },
};
