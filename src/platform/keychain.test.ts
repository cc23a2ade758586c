/*
 * Drives the keychain against a map that acts as the phone's storage, with a size limit and a
 * countdown of writes that imitates an app closed half-way. The map outlives each test, so it is
 * cleared through the keychain itself.
 */
import { keychain } from './keychain';

const mockEntries = new Map<string, string>();
let mockWritesLeft = Number.POSITIVE_INFINITY;

jest.unmock('./keychain');
// Jest lifts this above the import and lets the factory name outer variables only if they begin
// with "mock".
jest.mock('expo-secure-store', () => ({
  getItemAsync: async (entry: string) => mockEntries.get(entry) ?? null,
  setItemAsync: async (entry: string, text: string) => {
    if (Buffer.byteLength(text) > 2048) throw new Error('The phone refuses long entries');
    if (mockWritesLeft-- <= 0) throw new Error('The app was closed');
    mockEntries.set(entry, text);
  },
  deleteItemAsync: async (entry: string) => {
    mockEntries.delete(entry);
  },
}));

/**
 * 3500 code points in 7000 bytes: seven parts of 500, each 1000 bytes long.
 */
const long = 'کد 🙂 '.repeat(700);

afterEach(async () => {
  mockWritesLeft = Number.POSITIVE_INFINITY;
  await keychain.clear();
});

test.each([
  ['an empty text', ''],
  ['a short one', 'token'],
  ['exactly one part', 'x'.repeat(500)],
  ['several lines', 'a\nb\r\n'.repeat(300)],
  ['Persian letters and emoji above the limit', long],
])('gives back %s', async (_, text) => {
  await keychain.setItem('key', text);
  expect(await keychain.getItem('key')).toBe(text);
});

test('a shorter text leaves nothing of the longer one', async () => {
  await keychain.setItem('key', long);
  await keychain.setItem('key', 'short');
  expect(await keychain.getItem('key')).toBe('short');
  // The long text filled set "a"; "bshort" now stands under the key, and the six parts of "a" are
  // gone.
  expect([...mockEntries.keys()].sort()).toEqual(['key', 'keychain.keys']);
});

test('an interrupted writing leaves the old text, and the next one works', async () => {
  await keychain.setItem('key', long);
  // The new text needs eight writes, the one under the key last, so each of these counts stops
  // before the switch.
  for (const writes of [0, 1, 3]) {
    mockWritesLeft = writes;
    await expect(keychain.setItem('key', `new ${long}`)).rejects.toThrow('closed');
    expect(await keychain.getItem('key')).toBe(long);
  }
  mockWritesLeft = Number.POSITIVE_INFINITY;
  await keychain.setItem('key', 'new');
  expect(await keychain.getItem('key')).toBe('new');
});

test.each(['"an older app\'s"', '{"dalvira":[]}', 'false', '12', `"${'x'.repeat(600)}"`])(
  'reads %s, which stands there without our letter, and replaces it',
  async (json) => {
    mockEntries.set('key', json);
    expect(await keychain.getItem('key')).toBe(json);
    await keychain.setItem('key', long);
    expect(await keychain.getItem('key')).toBe(long);
  },
);

// Unless they took turns, all three could read the same empty list and overwrite each other's key.
test('lists what is there, also after writings at the same time', async () => {
  await Promise.all([keychain.setItem('a', '1'), keychain.setItem('b', '2'), keychain.setItem('c', '3')]);
  await keychain.removeItem('b');
  expect(await keychain.getAllKeys()).toEqual(['a', 'c']);
  expect(await keychain.getItem('b')).toBeNull();
});

test('clearing leaves no entry on the phone', async () => {
  await keychain.setItem('a', long);
  await keychain.setItem('b', '2');
  await keychain.clear();
  expect(mockEntries.size).toBe(0);
  expect(await keychain.getAllKeys()).toEqual([]);
});
