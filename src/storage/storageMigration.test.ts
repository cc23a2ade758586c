/*
 * Checks how data leaves plain storage: the move of single values into the keychain, the removal
 * of persisted entries that have an enciphered twin, and the counter password's change from clear
 * text to a salted hash. Outcomes are read as raw text from the phone's two stores or asked of the
 * password store. All tests share these stores, so they depend on the emptying before each one.
 */
import { keychain } from '@/platform/keychain';
import { keyValueStore } from '@/platform/keyValueStore';
import { settings } from '@/platform/settings';
import { plainStorage, secureStorage } from '.';
import { cryptoService } from './cryptoService';
import { dashboardPasswordStore } from './dashboardPasswordStore';
import { clearDefaultStorage, removeUnencrypedPersistData } from './storageMigration';

// Mocks go first, so that clearing meets the real stores. It goes through the value stores because
// they also drop what they remember; emptying the phone alone would let a value from the previous
// test be answered from memory.
beforeEach(async () => {
  jest.restoreAllMocks();
  await plainStorage.clearData();
  await secureStorage.clearData();
});

const entries = async () => ({
  plain: await keyValueStore.getItem('guid'),
  secure: await keychain.getItem('guid'),
});

describe('clearDefaultStorage', () => {
  test.each([
    { name: 'moves a value', plain: '"G1"', after: { plain: null, secure: '"G1"' } },
    {
      name: 'lets the plain copy replace the secure one',
      plain: '"G1"',
      secure: '"G0"',
      after: { plain: null, secure: '"G1"' },
    },
    { name: 'leaves an empty value', plain: '""', after: { plain: '""', secure: null } },
    { name: 'leaves a text that is no JSON', plain: '', after: { plain: '', secure: null } },
    {
      name: 'keeps the plain copy when the keychain refuses',
      plain: '"G1"',
      // The rejected write ends the move of this key before its `removeItem`, so the only copy
      // stays, and `Promise.allSettled` keeps the failure from the caller.
      run: () => jest.spyOn(keychain, 'setItem').mockRejectedValue(new Error('locked')),
      after: { plain: '"G1"', secure: null },
    },
    {
      name: 'keeps a newer value',
      plain: '"G1"',
      // This write raises `changesOf('guid')` after the move noted it. The counts then differ, so
      // the move skips its own write of G1 and only removes the plain copy.
      during: () => secureStorage.setItem('guid', 'G2'),
      after: { plain: null, secure: '"G2"' },
    },
    {
      name: 'keeps a newer removal',
      plain: '"G1"',
      during: () => secureStorage.removeItem('guid'),
      after: { plain: '', secure: null },
    },
  ])('$name', async ({ plain, secure, run, during, after }) => {
    await keyValueStore.setItem('guid', plain);
    if (secure) await keychain.setItem('guid', secure);
    run?.();
    // Not awaited yet: the call runs up to its first await, so the change count is already noted
    // and the read queued when `during` steps in.
    const moving = clearDefaultStorage();
    await during?.();
    await moving;
    expect(await entries()).toEqual(after);
  });

  test('takes the login password out of plain storage, without keeping it', async () => {
    await plainStorage.setItem('password', 'secret');
    await clearDefaultStorage();
    expect(await keyValueStore.getAllKeys()).toEqual([]);
    expect(await keychain.getAllKeys()).toEqual([]);
  });
});

describe('removeUnencrypedPersistData', () => {
  // Must be made with the same function and key as in the migration, which finds a twin by
  // enciphering the plain name and looking for an exact match.
  const twin = `persist:${cryptoService.encryptAes('loginScreen', settings.migrationKey)}`;

  // The twin itself stays, since no entry bears its name enciphered once more. `persist:gift` goes
  // without needing a twin and doesn't count as removed, so the result is false there.
  test.each([
    { stored: ['persist:loginScreen', 'lang'], left: ['persist:loginScreen', 'lang'], removed: false },
    {
      stored: ['persist:loginScreen', twin, 'persist:dashboard'],
      left: [twin, 'persist:dashboard'],
      removed: true,
    },
    { stored: ['persist:gift', 'lang'], left: ['lang'], removed: false },
  ])('of $stored leaves $left', async ({ stored, left, removed }) => {
    for (const key of stored) await keyValueStore.setItem(key, 'entry');
    expect(await removeUnencrypedPersistData()).toBe(removed);
    expect(await keyValueStore.getAllKeys()).toEqual(left);
  });
});

describe('the counter password', () => {
  const { isSet, verify, set, remove } = dashboardPasswordStore;

  test('is accepted exactly as typed, and stored as a hash with a salt of its own', async () => {
    expect([await isSet(), await verify('')]).toEqual([false, false]);
    await set('123456 ');
    const first = await keychain.getItem('dashboardPassword');
    expect(first).not.toContain('123456');
    expect([await isSet(), await verify('123456 ')]).toEqual([true, true]);
    expect([await verify('123456'), await verify('۱۲۳۴۵۶ ')]).toEqual([false, false]);
    await set('123456 ');
    // The same password gives another text, so the salt is new at each `set`.
    expect(await keychain.getItem('dashboardPassword')).not.toBe(first);
    await remove();
    expect([await isSet(), await verify('123456 ')]).toEqual([false, false]);
  });

  test('may be there when the keychain can not be read', async () => {
    const reading = jest.spyOn(keychain, 'getItem').mockRejectedValue(new Error('locked'));
    await expect(isSet()).rejects.toThrow('locked');
    // The failed read leaves no answer behind: the next call asks the keychain again.
    reading.mockRestore();
    expect(await isSet()).toBe(false);
  });

  test.each([
    {
      name: 'after the clean-up',
      store: keyValueStore,
      steps: [clearDefaultStorage, () => verify('old one')],
    },
    {
      name: 'before the clean-up',
      store: keyValueStore,
      steps: [() => verify('old one'), clearDefaultStorage],
    },
    { name: 'in the keychain', store: keychain, steps: [() => verify('old one')] },
  ])('an old clear text is accepted and gives way to a hash: $name', async ({ store, steps }) => {
    await store.setItem('dashboardPassword', '"old one"');
    const results = [];
    for (const step of steps) results.push(await step());
    // The clean-up step returns undefined, so the true can only come from `verify`.
    expect(results).toContain(true);
    expect(await keyValueStore.getItem('dashboardPassword')).toBeNull();
    expect(await keychain.getItem('dashboardPassword')).toMatch(/^\{"salt":"\w{32}","hash":"\w{64}"\}$/);
  });

  test('a new one set during the clean-up wins over the old clear text', async () => {
    await keyValueStore.setItem('dashboardPassword', '"old one"');
    // The clean-up starts first and takes up the old text through `isSet`, so the two overlap; its
    // late hash must not replace the new one.
    await Promise.all([clearDefaultStorage(), set('new one')]);
    expect([await verify('new one'), await verify('old one')]).toEqual([true, false]);
  });

  test('an old clear text holds although the keychain refuses its hash', async () => {
    await keyValueStore.setItem('dashboardPassword', '"old one"');
    jest.spyOn(keychain, 'setItem').mockRejectedValue(new Error('locked'));
    expect(await verify('old one')).toBe(true);
    // With no hash stored, the clear text is the only copy and has to stay for the next try.
    expect(await keyValueStore.getItem('dashboardPassword')).toBe('"old one"');
  });
});
