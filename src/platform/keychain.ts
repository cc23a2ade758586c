import * as SecureStore from 'expo-secure-store';

/** The phone's secure storage, readable only on this phone and while it is unlocked. */
export const keychain = {
  getItem: (key: string): Promise<string | null> => SecureStore.getItemAsync(key),
  setItem: (key: string, text: string): Promise<void> => SecureStore.setItemAsync(key, text),
  removeItem: (key: string): Promise<void> => SecureStore.deleteItemAsync(key),
  getAllKeys: async (): Promise<string[]> => [],
  clear: async (): Promise<void> => {},
};
