/*
 * Tests the browser's keychain with Node's real cipher over a small imitation of IndexedDB. The
 * two maps outlive `openPage`, which loads the module anew, so a second page finds the key and
 * values of the first.
 */
import { webcrypto } from 'node:crypto';

type Store = 'key' | 'values';
const stores = { key: new Map<string, unknown>(), values: new Map<string, unknown>() };

/** As much of IndexedDB as the keychain needs. */
function fakeIndexedDB() {
  // The work waits for a microtask because the caller attaches its handlers only after it has the
  // request.
  const request = (work: () => unknown) => {
    const made: Record<string, unknown> = {};
    queueMicrotask(() => {
      made.result = work();
      (made.onupgradeneeded as (() => void) | undefined)?.();
      (made.onsuccess as () => void)();
    });
    return made;
  };
  const objectStore = (name: Store) => ({
    get: (key: string) => request(() => stores[name].get(key)),
    put: (value: unknown, key: string) => request(() => stores[name].set(key, value)),
    delete: (key: string) => request(() => void stores[name].delete(key)),
    getAllKeys: () => request(() => [...stores[name].keys()]),
    clear: () => request(() => stores[name].clear()),
  });
  const database = { createObjectStore: () => {}, transaction: () => ({ objectStore }) };
  return { open: () => request(() => database) };
}

/** Loads the page anew. */
function openPage(isSecureContext = true): typeof import('./keychain').keychain {
  Object.assign(globalThis, { isSecureContext, indexedDB: fakeIndexedDB() });
  Object.defineProperty(globalThis, 'crypto', { value: webcrypto, configurable: true });
  jest.resetModules();
  return require('./keychain.web').keychain;
}

test('a text outlives the page, is unreadable outside it, and its key cannot be taken away', async () => {
  await openPage().setItem('guid', 'a secret');
  const page = openPage();
  expect(await page.getItem('guid')).toBe('a secret');
  expect(await page.getAllKeys()).toEqual(['guid']);

  const { data } = stores.values.get('guid') as { data: ArrayBuffer };
  // Latin-1 gives one character for each byte, so the word would show up if it were stored
  // plainly.
  expect(Buffer.from(data).toString('latin1')).not.toContain('secret');
  const key = stores.key.get('key') as CryptoKey;
  await expect(webcrypto.subtle.exportKey('raw', key)).rejects.toThrow();
});

test('a value put in the place of another is not accepted', async () => {
  const page = openPage();
  await page.setItem('username', 'demo');
  // The name "username" was sealed with the value, so decrypting it as "password" fails
  // authentication.
  stores.values.set('password', stores.values.get('username'));
  await expect(page.getItem('password')).rejects.toThrow();
});

test('removes and clears', async () => {
  const page = openPage();
  await page.setItem('a', '1');
  await page.setItem('b', '2');
  await page.removeItem('a');
  expect([await page.getItem('a'), await page.getItem('b')]).toEqual([null, '2']);
  await page.clear();
  expect(await page.getAllKeys()).toEqual([]);
});

test('where the browser offers no cipher, nothing is stored', async () => {
  // Empties the shared map first, so that the size of 0 below speaks for this test alone.
  await openPage().clear();
  const page = openPage(false);
  await page.setItem('guid', 'a secret');
  expect(await page.getItem('guid')).toBe('a secret');
  expect(stores.values.size).toBe(0);
  expect(await openPage(false).getItem('guid')).toBeNull();
});
