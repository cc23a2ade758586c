import { randomFillSync } from 'node:crypto';

// The native halves that the app can't do without, under the names that their packages call.

export const secureStore = (entries = new Map<string, string>()) => ({
  getValueWithKeyAsync: async (key: string) => entries.get(key) ?? null,
  setValueWithKeyAsync: async (value: string, key: string) => void entries.set(key, value),
  deleteValueWithKeyAsync: async (key: string) => void entries.delete(key),
});

export const crypto = { getRandomValues: (bytes: Uint8Array) => randomFillSync(bytes) };

export const network = {
  getNetworkStateAsync: async () => ({ isConnected: true }),
  addListener: () => ({ remove() {} }),
};

/** Expo's web view, in which the branch map runs. */
export const domWebView = { ViewPrototypes: { ExpoDomWebViewModule: { injectJavaScript() {} } } };
