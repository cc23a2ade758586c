/*
 * Runs plain and secure storage through the same tests against the phone's stores beneath them,
 * then checks what is particular to each. Values go in through one layer and are looked up through
 * the other, which shows what is remembered in memory and what has reached the phone. `holdNext`
 * stretches one phone operation so that another can overlap it. What the tests guard is order: the
 * later change wins, however slow the earlier operation is.
 */
import { keychain } from '@/platform/keychain';
import { keyValueStore } from '@/platform/keyValueStore';
import { plainStorage, secureStorage, TokenManager } from '.';

const stores = [
  { name: 'plain', storage: plainStorage, phone: keyValueStore, nothing: null },
  { name: 'secure', storage: secureStorage, phone: keychain, nothing: '' },
] as const;

beforeEach(async () => {
  // Spies go first, so that the clearing below reaches the phone's own functions. Clearing through
  // the storages also empties what they remember, so no value leaks into the next test.
  jest.restoreAllMocks();
  await plainStorage.clearData();
  await secureStorage.clearData();
});

/** Holds the phone's next such operation back until it is released. */
function holdNext(phone: typeof keychain, operation: 'getItem' | 'setItem' | 'removeItem') {
  const original = phone[operation] as (...values: string[]) => Promise<never>;
  let release = () => {};
  const gate = new Promise<void>((resolve) => {
    release = resolve;
  });
  // Only the next call waits; later ones go straight through, so they can overtake it.
  jest.spyOn(phone, operation).mockImplementationOnce(async (...values: string[]) => {
    // What a read finds was there before the wait.
    const result = await original(...values);
    await gate;
    return result;
  });
  return release;
}

describe.each(stores)('$name storage', ({ storage, phone, nothing }) => {
  test.each(['text', '', 0, 12, false, true, null, ['a', { b: 1 }]])('gives back %j', async (value) => {
    await storage.setItem('key', value);
    expect(await storage.getItem('key')).toEqual(value);
    expect(await phone.getItem('key')).toBe(JSON.stringify(value));
  });

  test('asks the phone once for what is there and each time for what is missing', async () => {
    // Written past the storage, as JSON, so that the first read has to ask the phone.
    await phone.setItem('key', '"stored"');
    const asked = jest.spyOn(phone, 'getItem');
    expect([await storage.getItem('key'), await storage.getItem('key')]).toEqual(['stored', 'stored']);
    expect(asked).toHaveBeenCalledTimes(1);
    expect([await storage.getItem('none'), await storage.getItem('none')]).toEqual([nothing, nothing]);
    // One call for the stored value and two for the missing one: an absence isn't remembered.
    expect(asked).toHaveBeenCalledTimes(3);
  });

  test.each([
    { change: 'write', run: () => storage.setItem('key', 'new'), left: 'new' },
    { change: 'removal', run: () => storage.removeItem('key'), left: nothing },
    { change: 'clearing', run: () => storage.clearData(), left: nothing },
  ])('a $change during a read is not undone by it', async ({ run, left }) => {
    await phone.setItem('key', '"old"');
    const release = holdNext(phone, 'getItem');
    const reading = storage.getItem('key');
    // Started while the read is held with "old" already in hand. The read must still answer with
    // what the change leaves.
    const changing = run();
    release();
    expect(await reading).toBe(left);
    await changing;
    expect(await storage.getItem('key')).toBe(left);
  });

  test('a slow removal or clearing does not take a later value with it', async () => {
    for (const remove of [() => storage.removeItem('key'), storage.clearData]) {
      await storage.setItem('key', 'old');
      const release = holdNext(phone, 'removeItem');
      const removing = remove();
      // Not awaited before the release: the write has to be asked for while the removal is still
      // under way.
      const writing = storage.setItem('key', 'new');
      release();
      await Promise.all([removing, writing]);
      // Asks the phone itself, since the storage could answer from memory while the phone had lost
      // the value.
      expect(await phone.getItem('key')).toBe('"new"');
      jest.restoreAllMocks();
    }
  });

  test('tells its caller when a write fails, and works on', async () => {
    jest.spyOn(phone, 'setItem').mockRejectedValueOnce(new Error('locked'));
    await expect(storage.setItem('key', 'lost')).rejects.toThrow('locked');
    // A failed write must not block or fail those that come after it.
    await storage.setItem('key', 'kept');
    expect(await phone.getItem('key')).toBe('"kept"');
  });
});

test('plain storage reads a stored false, 0 or empty text again each time', async () => {
  await plainStorage.setItem('flag', false);
  // Changed behind the storage's back. Had the false been remembered, the next read would miss
  // this.
  await keyValueStore.setItem('flag', 'true');
  expect(await plainStorage.getItem('flag')).toBe(true);
});

describe('a removed secret', () => {
  test('is gone for a read that follows at once, and leaves an empty text in plain storage', async () => {
    await keychain.setItem('guid', '"G1"');
    const release = holdNext(keychain, 'removeItem');
    const removing = secureStorage.removeItem('guid');
    // Asked before the keychain's removal has finished; the old "G1" must not show even then.
    const reading = secureStorage.getItem('guid');
    release();
    expect(await reading).toBe('');
    await removing;
    expect(await keyValueStore.getItem('guid')).toBe('');
    await expect(plainStorage.getItem('guid')).rejects.toThrow();
  });

  test('is not reported as removed when the keychain refuses', async () => {
    // The plain copy is overwritten at the same time, but the keychain's failure still has to
    // reach the caller.
    jest.spyOn(keychain, 'removeItem').mockRejectedValueOnce(new Error('locked'));
    await expect(secureStorage.removeItem('guid')).rejects.toThrow('locked');
  });
});

test('an unreadable keychain entry counts as none', async () => {
  await keychain.setItem('guid', 'no JSON');
  expect(await secureStorage.getItem('guid')).toBe('');
  // The second way to fail: the keychain itself refuses. `getItem` treats both alike, whereas
  // `getItemOrFail` would pass this one on.
  jest.spyOn(keychain, 'getItem').mockRejectedValueOnce(new Error('locked'));
  expect(await secureStorage.getItem('guid')).toBe('');
});

// `removeToken` stores false instead of deleting the entry, and `getItem` replaces only undefined,
// so the false comes through.
test('after a logout the login token is false', async () => {
  await TokenManager.setToken('T1');
  expect(await TokenManager.getToken()).toBe('T1');
  await TokenManager.removeToken();
  expect(await TokenManager.getToken()).toBe(false);
});
