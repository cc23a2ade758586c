/*
 * Drives the settings, profile, help and about pages through the whole app against a fake bank. A
 * test logs in or stays at the counter, queues unusual answers in `bank.upsets`, opens a page and
 * presses what it finds by its English caption. It then looks at the screen, the storage, the
 * store and the list of requests. Answers have to be queued before the step that sends the
 * request.
 */
import { screen } from '@testing-library/react-native';
import { appSignal } from '@/api/appSignal';
import { openPage, pageInFront, press } from '@/app/testing';
import { resourcesI18n } from '@/i18n';
import { biometrics } from '@/platform/biometrics';
import { openLink } from '@/platform/openLink';
import { actFor, asked, bank, login, received, store } from '@/screen/testing';
import { languageActions } from '@/state/language';
import { plainStorage } from '@/storage';
import { dashboardPasswordStore } from '@/storage/dashboardPasswordStore';

// The phone has a sensor here, but `ask` confirms nobody until a test queues an answer for it.
jest.mock('@/platform/biometrics', () => ({
  biometrics: { getSensor: async () => 'TouchID', ask: jest.fn() },
}));
// The mock has to return a promise, because the help page calls `catch` on the result.
jest.mock('@/platform/openLink', () => ({ openLink: jest.fn(async () => {}) }));

// The language is set both in the translations and in the store, since a test may have left either
// in Persian and the captions pressed below are English.
beforeEach(async () => {
  await resourcesI18n.changeLanguage('en');
  store.dispatch(languageActions.changeLanguage({ language: 'en' }));
});

const FINGER = 'Login By Fingerprint';
/**
 * False covers two cases: the switch is off, or there is no such switch.
 */
const isOn = (name: string) => screen.queryByRole('switch', { name, checked: true }) !== null;
/**
 * Despite its kind, the queued answer may also be a successful one: it stands in for the usual
 * body of the next request to that path.
 */
const answerNext = (path: string, answer: Record<string, unknown>) =>
  bank.upsets.push({ kind: 'refusal', path, answer });

async function choose(language: string) {
  await press('Change Language');
  await press(language);
  await press('Confirm');
}

test('another language brings the services of accounts and cards in that language', async () => {
  await login('direct');
  await openPage('settings');
  await choose('English');
  // English is already in use, so the only request is the one the page makes on opening.
  expect(asked()).toEqual(['mobilesettings/numbers']);

  await choose('Persian');
  expect(await plainStorage.getItem('lang')).toBe('fa');
  const { account, card } = store.getState();
  // The pattern admits no Latin letter at all, so a service name left in English would fail it.
  for (const { services } of [account.accounts[0], card.userCards[0]])
    expect(services?.[0].name).toMatch(/^[^a-z]+$/i);
});

// The text changes without a login, but `onChanged` is undefined at the counter, so nothing is
// fetched again.
test('at the counter the bank is asked nothing, not even after a change of language', async () => {
  await openPage('settings', { isDashboardSetting: true });
  await choose('Persian');
  expect(resourcesI18n.language).toBe('fa');
  expect(asked()).toEqual([]);
});

// Only the exact text 'true' counts as on. A choice never made, an empty one and 'notWanted' all
// show the switch as off.
test.each([
  [undefined, false],
  ['', false],
  ['notWanted', false],
  ['true', true],
])('with the stored choice %p the fingerprint shows as %p', async (choice, expected) => {
  await login('direct');
  if (choice !== undefined) await plainStorage.setItem('fingerPrintLogin', choice);
  await openPage('settings');
  expect(isOn(FINGER)).toBe(expected);

  await press(FINGER);
  // Switching off needs a "Yes" and stays on the page; switching on leads to a page of its own.
  // Both leave 'notWanted' in storage, so merely opening that page does not yet turn the
  // fingerprint on.
  if (expected) await press('Yes');
  expect(pageInFront()).toBe(expected ? 'settings' : 'activeFingerprintScreen');
  expect(await plainStorage.getItem('fingerPrintLogin')).toBe('notWanted');
});

test("the counter's fingerprint changes only for the phone's owner, and its password only with the old one", async () => {
  await plainStorage.setItem('haveDashboardPassword', true);
  await dashboardPasswordStore.set('1234');
  await openPage('settings', { isDashboardSetting: true });
  // The first round is refused by the sensor and leaves the switch off; the second is confirmed
  // and turns it on.
  for (const isOwner of [false, true]) {
    jest.mocked(biometrics.ask).mockResolvedValueOnce(isOwner);
    await press(FINGER);
    expect(isOn(FINGER)).toBe(isOwner);
  }
  expect(await plainStorage.getItem('dashboardFingerPrintLogin')).toBe('true');

  await press('Deactivate Password');
  expect(pageInFront()).toBe('dashboardActiveCurrentPassword');
});

// The flag says there is a password, but none is in its store. The row must then offer to activate
// one, as asking for the old one would lead nowhere.
test("the counter's password is off where the phone has lost it, as the counter then opens without", async () => {
  await plainStorage.setItem('haveDashboardPassword', true);
  await openPage('settings', { isDashboardSetting: true });
  await press('Activate Password');
  expect(pageInFront()).toBe('dashboardPassword');
});

// The list has one number that is not the default, so the store falls back to '-' and keeps its
// error empty.
test('bank numbers without a default one are no failure', async () => {
  await login('direct');
  answerNext('mobilesettings/numbers', { isSuccessful: true, list: [{ number: '1', isDefault: false }] });
  await openPage('settings');
  expect(store.getState().setting).toMatchObject({ defaultBankNumber: '-', serverError: '' });
});

// The first answer demands an update but offers none, which still counts as the latest version.
// The second offers one and shows its news in the dialog, and the third shows the bank's own
// reason.
test.each([
  [{ isSuccessful: true, currenVersionForceUpdate: true }, 'You Are Using Latest Version'],
  [{ isSuccessful: true, canUpgradeCurrenVersion: true, newChangeDetailEn: 'Faster' }, 'Faster'],
  [{ extendedMessage: 'Closed today' }, 'Closed today'],
])('the update check answered %j shows "%s"', async (answer, text) => {
  await openPage('settings', { isDashboardSetting: true });
  answerNext('Version/IosInfo', answer);
  await press('Check App Version');
  expect(screen.getByText(text)).toBeTruthy();
});

// A refusal with an empty message is told in three ways: not at all for the bank numbers, by a
// toast for the version, and by the error word in each of the ten fields of the profile.
test.each<{ page: 'settings' | 'profilePage'; path: string; button?: string; shown: string[] }>([
  { page: 'settings', path: 'mobilesettings/numbers', shown: [] },
  { page: 'settings', path: 'Version/IosInfo', button: 'Check App Version', shown: ['Operation Failure'] },
  { page: 'profilePage', path: 'Profile/GetUserDetails', shown: Array(10).fill('Error') },
])('$path, refused without a reason, opens no dialog', async ({ page, path, shown, button }) => {
  await login('direct');
  answerNext(path, { extendedMessage: '' });
  await openPage(page);
  if (button) await press(button);
  expect(asked()).toContain(path);
  // The pattern would also catch a dialog titled "Operation Failed", which would then stand in the
  // list as one entry too many.
  const texts = screen.queryAllByText(/^(Operation Fail|Error)/).map(({ props }) => props.children);
  expect(texts).toEqual(shown);
});

// The message and the version must be there together. The queued refusal is spent on the first
// request, so the retry gets through.
test('a refusal without a reason leaves the version on the page about the bank, over a message', async () => {
  await login('direct');
  answerNext('AboutUs', { extendedMessage: '' });
  await openPage('about');
  expect(screen.getByText(/internet connection/)).toBeTruthy();
  expect(screen.getByText('2.0')).toBeTruthy();
  expect(screen.queryByText('Operation Failed')).toBeNull();
  await press(resourcesI18n.t('main.retry'));
  expect(screen.queryByText(/internet connection/)).toBeNull();
});

// A login comes first, so there is a session that the request could carry. The missing header
// shows that the counter does not use it, and the silent signal that a 401 does not end it.
test("the counter's page about the bank asks as nobody, and a 401 closes nothing", async () => {
  await login('direct');
  const logout = jest.spyOn(appSignal, 'dispatch');
  await openPage('settings', { isDashboardSetting: true });
  bank.upsets.push({ kind: '401', path: 'AboutUs' });
  await press('About');
  expect(asked()).toEqual(['AboutUs']);
  expect(received().headers.authorization).toBeUndefined();
  expect(logout).not.toHaveBeenCalled();
  await press(resourcesI18n.t('main.retry'));
  // `getByText` throws when the text is missing, so this line is itself the check.
  screen.getByText('Website:');
});

// The first visit fills the store with a company's title. The second fails, and the title must
// then be gone from the header too, until the retry brings it back.
test('the profile shows nothing of an earlier answer after a failure', async () => {
  await login('company');
  await actFor(41);
  await openPage('profilePage');
  const { companyTitle = '' } = store.getState().drawerMenu.profileDetails;
  expect(screen.getByText(companyTitle)).toBeTruthy();
  await press('Return');

  answerNext('Profile/GetCompanyDetails', { extendedMessage: 'Closed today' });
  await openPage('profilePage');
  expect(screen.getByText('Closed today')).toBeTruthy();
  expect(screen.queryByText('Operation Failed')).toBeNull();
  expect(screen.queryByText(companyTitle)).toBeNull();
  await press(resourcesI18n.t('main.retry'));
  expect(screen.getByText(companyTitle)).toBeTruthy();
});

test('the address of the questions keeps its "+"', async () => {
  await openPage('helpScreen');
  await press('FAQ');
  // The address must hold percent-encoded letters on both sides of a bare "+". An encoded plus
  // would read %2B and fail the pattern.
  expect(jest.mocked(openLink).mock.lastCall?.[0]).toMatch(/\/faq\/-\/faq\/304\/(%\w\w)+\+(%\w\w)+$/);
});
