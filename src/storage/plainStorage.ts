import { keyValueStore } from '../platform/keyValueStore';

export const plainStorage = {
  // biome-ignore lint/suspicious/noExplicitAny: each key has a form of its own
  getItem: async (key: string): Promise<any> => JSON.parse((await keyValueStore.getItem(key)) ?? 'null'),
  setItem: (key: string, value: unknown) => keyValueStore.setItem(key, JSON.stringify(value)),
  removeItem: (key: string) => keyValueStore.removeItem(key),
  getAllKeys: () => keyValueStore.getAllKeys(),
  clearData: () => keyValueStore.clear(),
};
