import { keychain } from '../platform/keychain';

export const secureStorage = {
  // biome-ignore lint/suspicious/noExplicitAny: each key has a form of its own
  getItem: async (key: string): Promise<any> => JSON.parse((await keychain.getItem(key)) ?? '""'),
  setItem: (key: string, value: unknown) => keychain.setItem(key, JSON.stringify(value)),
  removeItem: (key: string) => keychain.removeItem(key),
  getAllKeys: () => keychain.getAllKeys(),
  clearData: () => keychain.clear(),
};
