import { memoryStore } from './memoryStore';

type Sealed = { iv: Uint8Array<ArrayBuffer>; data: ArrayBuffer };

const ready = <Result>(request: IDBRequest<Result>) =>
  new Promise<Result>((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });

async function open() {
  const request = indexedDB.open('keychain', 1);
  request.onupgradeneeded = () => {
    request.result.createObjectStore('key');
    request.result.createObjectStore('values');
  };
  const database = await ready(request);
  const store = (name: 'key' | 'values') => database.transaction(name, 'readwrite').objectStore(name);

  let key: CryptoKey | undefined = await ready(store('key').get('key'));
  if (!key) {
    // Made between two transactions, since none waits for it. Of two tabs that start together one key stays.
    const made = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, [
      'encrypt',
      'decrypt',
    ]);
    const keys = store('key');
    key = (await ready<CryptoKey | undefined>(keys.get('key'))) ?? made;
    if (key === made) await ready(keys.put(made, 'key'));
  }
  return { key, values: () => store('values') };
}

let opened: ReturnType<typeof open> | undefined;
const vault = () => {
  opened ??= open();
  return opened;
};

/** The text's own name is sealed with it, so that no value can be put in another's place. */
const cipher = (iv: Uint8Array<ArrayBuffer>, name: string) => ({
  name: 'AES-GCM',
  iv,
  additionalData: new TextEncoder().encode(name),
});

/**
 * The secure storage of a browser: texts under a key that this page can use but nobody can read. Browsers offer
 * that on https pages and on this machine only; elsewhere the texts last as long as the page.
 */
const sealed = {
  async getItem(name: string): Promise<string | null> {
    const { key, values } = await vault();
    const value: Sealed | undefined = await ready(values().get(name));
    if (!value) return null;
    return new TextDecoder().decode(await crypto.subtle.decrypt(cipher(value.iv, name), key, value.data));
  },
  async setItem(name: string, text: string): Promise<void> {
    const { key, values } = await vault();
    const iv = crypto.getRandomValues(new Uint8Array(12));
    const data = await crypto.subtle.encrypt(cipher(iv, name), key, new TextEncoder().encode(text));
    await ready(values().put({ iv, data }, name));
  },
  removeItem: async (name: string): Promise<void> => ready((await vault()).values().delete(name)),
  getAllKeys: async (): Promise<string[]> => (await ready((await vault()).values().getAllKeys())).map(String),
  clear: async (): Promise<void> => ready((await vault()).values().clear()),
};

export const keychain = globalThis.isSecureContext ? sealed : memoryStore();
