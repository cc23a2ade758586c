/*
 * Plays the sidebar's password change against a simulated bank, from the check of both passwords
 * to what the phone keeps afterwards. The helper `change` dispatches the action, waits for its
 * callback and calls the function that it hands over, if there is one. The tests then compare the
 * requested paths, the user's state and the stored credentials.
 */
import { resourcesI18n } from '@/i18n';
import { asked, bank, hold, keep, store } from '@/screen/testing';
import { rootActions } from '@/state/root';
import { type PasswordChange, userActions } from '@/state/slices/user';
import { plainStorage, secureStorage } from '@/storage';
import { login } from './loginActions';
import { generatePasswordErrorMessages } from './passwordSagas';

jest.mock('@/platform/network', () => ({ isConnected: async () => true }));

const RULES = 'PasswordRecovery/GetAllPasswordErrors';
const CHECK = 'UserPassword/CheckUserPassword';
const CHANGE = 'UserPassword/ChangePassword';

// The texts expected below are the English ones.
beforeEach(() => resourcesI18n.changeLanguage('en'));

/** Does what the page would, and gives the outcome if a change went out. */
async function change(currentPassword: string, newPassword: string, isPassExpired = false) {
  const typed = { currentPassword, newPassword, confirmPassword: newPassword, isPassExpired };
  // The callback gets undefined when the check has found a fault. Then `send?.()` calls nothing,
  // and the helper gives undefined.
  const send = await new Promise<Parameters<PasswordChange['callback']>[0]>((callback) => {
    store.dispatch(userActions.changePasswordSidebar({ ...typed, callback }, { sagas: true }));
  });
  return send?.();
}

test.each([
  {
    name: 'a wrong current password',
    passwords: ['wrong123', 'newpass99'],
    path: [RULES, CHECK],
    seen: { errorText: 'The current password is wrong.', showError: true },
  },
  {
    name: 'a broken connection',
    passwords: ['demo1234', 'newpass99'],
    upset: { kind: 'lost', path: CHECK } as const,
    path: [RULES, CHECK],
    seen: { showError: true, errorText: expect.stringContaining('internet connection') },
  },
])('$name changes nothing', async ({ passwords: [current, next], upset, path, seen }) => {
  await store.dispatch(login('direct', 'demo1234'));
  if (upset) bank.upsets.push(upset);
  expect(await change(current, next)).toBeUndefined();
  // The first request is that of the login, so it is left out.
  expect(asked().slice(1)).toEqual(path);
  expect(store.getState().common).toMatchObject(seen);
});

test('the rules that the new password breaks are listed, and a better one puts them away', async () => {
  await store.dispatch(login('direct', 'demo1234'));
  // Five Persian letters and no digit: too short for the minimum of 8, and without the Latin
  // letter and the digit, so both rules break.
  await change('demo1234', 'کوتاه');
  expect(asked()).not.toContain(CHANGE);
  const { newPassError, allPasswordErrors } = store.getState().user;
  expect(store.getState().user.newPassHasError).toBe(true);
  expect(newPassError.map(({ key }) => key)).toEqual(['length', 'characters']);
  // The texts come in the order of the keys, with the parts of a rule right after it. The key
  // `unknown` has no rule and adds nothing.
  expect(generatePasswordErrorMessages(['characters', 'unknown', 'length'], allPasswordErrors)).toEqual([
    'The password needs:',
    'a Latin letter',
    'a digit',
    'The password needs at least 8 characters.',
  ]);

  // The wrong current password ends this check early, yet the old errors are gone, because the
  // saga empties them before it asks the bank.
  await change('wrong123', 'newpass99');
  expect(store.getState().user).toMatchObject({ newPassError: [], newPassHasError: false });
});

test.each([
  { username: 'direct', isPassExpired: false, consent: 'true' },
  { username: 'expired', isPassExpired: true, consent: '' },
])(
  '$username logs in with the new password, though its rules had no texts, and by no finger of another',
  async ({ username, isPassExpired, consent }) => {
    // The phone keeps `direct` with fingerprint login on. For the row of `expired` that is
    // somebody else's login, so the consent must be gone in the end.
    await keep({ username: 'direct', password: 'demo1234' });
    await plainStorage.setItem('fingerPrintLogin', 'true');
    await store.dispatch(login(username, 'demo1234'));
    bank.upsets.push({ kind: '500', path: RULES });
    // Persian digits count as their ASCII equals: `newpass۹۹` is sent and stored as `newpass99`.
    expect(await change('demo۱۲۳۴', 'newpass۹۹', isPassExpired)).toMatchObject({ end: 'done' });
    expect(await secureStorage.getItem('password')).toBe('newpass99');
    expect(await secureStorage.getItem('username')).toBe(username);
    expect(await plainStorage.getItem('fingerPrintLogin')).toBe(consent);
    expect(await store.dispatch(login(username, 'newpass99'))).toMatchObject({ loginStatus: 0 });
  },
);

test.each([
  { storedByThen: 'direct', password: 'newpass99' },
  { storedByThen: 'company', password: 'demo1234' },
])(
  'a success after the logout leaves $password stored for $storedByThen',
  async ({ storedByThen, password }) => {
    await store.dispatch(login('direct', 'demo1234'));
    const answer = hold(CHANGE);
    // Not awaited, since it can't end before the held answer is released.
    change('demo1234', 'newpass99');
    await answer.asked();
    store.dispatch(rootActions.resetFactory());
    await secureStorage.removeItem('guid');
    await keep({ username: storedByThen, password: 'demo1234' });

    const before = store.getState();
    await answer.release();
    // With `direct` stored again, the new password replaces the old one. With `company` stored,
    // its own password has to stay.
    expect(await secureStorage.getItem('password')).toBe(password);
    // Compares by identity, so the late success may not change the state at all.
    expect(store.getState()).toBe(before);
  },
);
