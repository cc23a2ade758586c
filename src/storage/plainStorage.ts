import { keyValueStore } from '@/platform/keyValueStore';
import { valueStore } from './valueStore';

const store = valueStore(keyValueStore, Boolean);

/** Settings, flags and first-use markers. Never a password, a token or card data. */
export const plainStorage = {
  ...store,
  /** Null when nothing is stored. Fails when the stored text is no JSON. */
  getItem: async (key: string) => (await store.getItem(key)) ?? null,
};
