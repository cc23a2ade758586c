/*
 * Tests the change of the login password from the form to the stored result, against a fake bank.
 * The first tests cover the checks on the phone and how a filled-in current password behaves; the
 * group at the end follows the change itself through success, refusal, a lost answer and an
 * interruption. `keep` puts a password on the phone, `hold` delays the bank's answer so that
 * something can happen meanwhile, and `bank.upsets` spoils one. The bank is asked about the rules
 * before it is asked for the change.
 */
import { act, screen, userEvent } from '@testing-library/react-native';
import { appSignal } from '@/api/appSignal';
import { openPage, pageInFront, press } from '@/app/testing';
import { resourcesI18n } from '@/i18n';
import { asked, bank, bodyOf, hold, keep, login, settle, store } from '@/screen/testing';
import { userActions } from '@/state/slices/user';
import { secureStorage } from '@/storage';

const CHANGE = 'UserPassword/ChangePassword';

const user = userEvent.setup();
const open = (params: { forceChangePassword?: boolean; password?: string } = {}) =>
  openPage('changePasswordScreen', params);

const field = (name: string) => screen.getByLabelText(name);
/**
 * Each field has an eye except a current password that was filled in for the user: 3 eyes
 * normally, 2 in that case.
 */
const eyes = () => screen.getAllByRole('switch').length;
const confirm = () => press('Confirm');

/**
 * An empty text leaves its field untouched, so a password already filled in survives. The
 * confirmation repeats the new password unless given.
 */
async function fillIn(current: string, next: string, again = next) {
  if (current) await user.type(field('Current password'), current);
  if (next) await user.type(field('New password'), next);
  if (again) await user.type(field('Confirm password'), again);
}

// The name in the store matters: a kept password is filled in only when it was kept for the same
// username.
beforeEach(async () => {
  await resourcesI18n.changeLanguage('en');
  await login('direct');
  store.dispatch(userActions.login({ username: 'direct' }));
});

const isRequired = (name: string) => `Please fill the ${name}`;
const isShort = (name: string) => `${name} should be more equal than 8`;
const isSame = 'Current password and new password should not be the same';
const isForeign = 'Please change keyboard to English';
const differs = 'Password and confirm password are not the same';

// Each field shows one message at most, so the rows also fix the order of the checks. In the
// second, 'old' as new password is both short and unchanged, and only the latter is told. In the
// fourth, 'new1234' has 7 characters, but differing from 'new12345' is what counts.
test.each([
  [['', '', ''], ['Current password', 'New password', 'Confirm password'].map(isRequired)],
  [
    ['old', 'old', 'old'],
    [isSame, isShort('Confirm password')],
  ],
  [['old12345', 'new1234', 'new1234'], ['New password', 'Confirm password'].map(isShort)],
  [['old12345', 'new12345', 'new1234'], [differs]],
  [
    ['old12345', 'رمزnew12345', 'رمزnew12345'],
    [isForeign, isForeign],
  ],
])('refuses %j', async ([current, next, again], messages) => {
  await open();
  await fillIn(current, next, again);
  // Before the first confirmation nothing is marked as wrong, though the fields may already be.
  expect(screen.queryByRole('button', { name: /Please|should|same/ })).toBeNull();
  await confirm();
  const shown = screen.getAllByRole('button', { name: /Please|should|same/ });
  // The messages are compared in the order of the fields, one entry for each field that is wrong.
  expect(shown.map(({ props }) => props.accessibilityLabel)).toEqual(messages);
  expect(asked()).not.toContain(CHANGE);
});

// Typing drops the blanks and turns Persian digits into Latin ones, so 'new ۱۲۳۴۵ ' equals the
// plain 'new12345' of the confirmation.
test('sends what was typed, in the digits of the login', async () => {
  await open();
  await fillIn('demo1234', 'new ۱۲۳۴۵ ', 'new12345');
  await confirm();
  expect(bodyOf('UserPassword/GetPasswordErrors').password).toBe('new12345');
});

// The password may come from storage or from the route. Either way its field has no eye, and the
// first edit removes it whole, so no part of it can be revealed once the eye appears.
test.each([
  ['stored on the phone', {}],
  ['of the login', { forceChangePassword: true, password: 'secret12' }],
])('nobody can read the password %s, which the first edit removes', async (_, params) => {
  await keep({ username: 'direct', password: 'secret12' });
  await open(params);
  expect(field('Current password').props.value).toBe('secret12');
  expect(eyes()).toBe(2);
  await user.type(field('Current password'), 'x');
  expect(field('Current password').props.value).not.toContain('secret');
  expect(eyes()).toBe(3);
});

test('a password that the phone keeps for somebody else stays out of it', async () => {
  await keep({ username: 'demo', password: 'secret12' });
  await open();
  expect(field('Current password').props.value).toBe('');
});

// The kept password is no longer the right one. After the refusal the field is empty and open for
// typing, while the new password stays in the form, so a second confirmation is enough.
test('asks for the current password once the bank has refused the stored one', async () => {
  await keep({ username: 'direct', password: 'former12' });
  await open();
  await fillIn('', 'newpass99');
  await confirm();
  expect(field('Current password').props.value).toBe('');
  await user.type(field('Current password'), 'demo1234');
  await press(resourcesI18n.t('common.understood'));
  await confirm();
  expect(pageInFront()).toBe('login');
});

test('keeps the current password that was typed while the bank refused the stored one', async () => {
  await keep({ username: 'direct', password: 'former12' });
  await open();
  await fillIn('', 'newpass99');
  // The hold must be set before the confirmation, or the refusal would arrive before anything
  // could be pasted.
  const refusal = hold('UserPassword/CheckUserPassword');
  await confirm();
  // Pasted twice on purpose: the first paste only removes the filled-in password, the second one
  // counts. The late refusal must not clear what now stands there.
  await user.paste(field('Current password'), 'demo1234');
  await user.paste(field('Current password'), 'demo1234');
  await refusal.release();
  expect(field('Current password').props.value).toBe('demo1234');
});

test('the paste that has emptied the current password counts the second time', async () => {
  await open({ forceChangePassword: true, password: 'secret12' });
  await user.paste(field('Current password'), 'other123');
  expect(field('Current password').props.value).toBe('');
  await user.paste(field('Current password'), 'other123');
  expect(field('Current password').props.value).toBe('other123');
});

// Unlike typed blanks, pasted ones are kept and refused. Dropping them silently would give a
// password other than the one that was copied.
test('refuses a pasted password with blanks, which nobody could type at the login', async () => {
  await open({ forceChangePassword: true, password: 'secret12' });
  for (const name of ['New password', 'Confirm password']) await user.paste(field(name), 'my new pass 1');
  await confirm();
  expect(screen.getAllByLabelText('The password must not contain spaces')).toHaveLength(2);
  expect(asked()).not.toContain(CHANGE);
});

// The broken rules are put straight into the store, as only their display is tested here.
test('lists the rules that the bank found broken', async () => {
  await open();
  act(() => {
    store.dispatch(
      userActions.setNewPassError([
        { key: 'length', errorMessage: 'Too short' },
        {
          key: 'characters',
          errorMessage: 'It needs',
          subErrors: [{ errorMessage: 'a letter' }, { errorMessage: 'a digit' }],
        },
      ]),
    );
    store.dispatch(userActions.setNewPassHasError(true));
  });
  // The default normalizer would trim and collapse the line breaks and tabs; `String` leaves them,
  // so the layout is compared too. In "1.2." the part comes first and the rule second.
  screen.getByText('1. Too short\n2. It needs\n\t1.2. a letter\n\t2.2. a digit', { normalizer: String });
});

describe('a change', () => {
  const { t } = resourcesI18n;
  const OLD = 'demo1234';
  const NEW = 'newpass99';

  // The old password is both kept on the phone and passed along, so only the new one has to be
  // entered. A test that needs a hold or an upset sets it before calling this.
  async function change(forceChangePassword = false) {
    await keep({ username: 'direct', password: OLD });
    await open({ forceChangePassword, password: OLD });
    for (const name of ['New password', 'Confirm password']) await user.paste(field(name), NEW);
    await confirm();
  }
  const stored = () => secureStorage.getItem('password');
  const passwordOf = (name: string) => field(name).props.value;

  // Chosen or forced, a success ends at the login with the new password stored, and no accepted
  // title appears with the message.
  test.each([false, true])('leads to the login page, which tells it (forced: %s)', async (isForced) => {
    await change(isForced);
    expect([pageInFront(), await stored()]).toEqual(['login', NEW]);
    expect(screen.getByText(t('userPassword.successfulChangePassword'))).toBeOnTheScreen();
    expect(screen.queryByText(t('common.acceptedTitle'))).toBeNull();
  });

  // The refusal is queued for one request. The form keeps its values, so confirming again repeats
  // the change and succeeds.
  test('that is refused changes nothing, and can be tried again', async () => {
    bank.upsets.push({ kind: 'refusal', path: CHANGE, answer: { extendedMessage: 'Not today' } });
    await change();
    expect(screen.getByText('Not today')).toBeOnTheScreen();
    await press(t('main.ok'));
    await confirm();
    expect([pageInFront(), await stored()]).toEqual(['login', NEW]);
  });

  // When the answer is lost, either password may be the valid one, so the stored one is emptied. A
  // forced change returns to the login; a chosen one stays on its page with an empty current
  // password.
  test.each([
    { isForced: false, page: 'changePasswordScreen' },
    { isForced: true, page: 'login' },
  ])(
    'of unknown outcome leaves $page in front, and no password that may be wrong',
    async ({ isForced, page }) => {
      bank.upsets.push({ kind: 'lost', path: CHANGE });
      await change(isForced);
      expect(screen.getByText(t('userPassword.outcomeUnknown'))).toBeOnTheScreen();
      await press(t('main.ok'));
      expect([pageInFront(), await stored()]).toEqual([page, '']);
      // With the login in front there is no form left to try. In the other case the bank accepts
      // NEW as the current password, so the lost change had taken effect.
      if (isForced) return;
      expect(passwordOf('Current password')).toBe('');
      await fillIn(NEW, 'another99');
      await confirm();
      expect(pageInFront()).toBe('login');
    },
  );

  // The logout first leaves the outcome unknown. The answer that arrives later must still replace
  // that message and store the new password.
  test('is told, and kept, though the session ends before its answer', async () => {
    const answer = hold(CHANGE);
    await change();
    // The request must be under way before the logout, or there would be no outcome to wonder
    // about.
    await answer.asked();
    await act(async () => appSignal.dispatch('LOGOUT'));
    expect(pageInFront()).toBe('login');
    expect(screen.getByText(t('userPassword.outcomeUnknown'))).toBeOnTheScreen();
    await answer.release();
    expect(screen.getByText(t('userPassword.successfulChangePassword'))).toBeOnTheScreen();
    expect(await stored()).toBe(NEW);
  });

  // The answer about the rules is held while the user opens another page or edits the
  // confirmation. The change must then not follow, as it would send something no longer in view or
  // no longer checked.
  test.each([
    ['its page is in front', () => openPage('changePassword')],
    ['the form stays as it was checked', () => user.type(field('Confirm password'), '0')],
  ])('goes out only while %s', async (_, end) => {
    const answer = hold('UserPassword/GetPasswordErrors');
    await change();
    await answer.asked();
    await end();
    await answer.release();
    // A request sent late would go unnoticed if the list were read at once.
    await settle();
    expect(asked()).not.toContain(CHANGE);
  });
});
