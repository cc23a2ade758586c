/*
 * Drives the whole login against the sandbox bank: start, password, code by SMS, fingerprint, and
 * the page where the customer ends up. Just the login page is real; the other routes are empty,
 * and openPages tells which are on the stack. Tests disturb the bank through bank.upsets, or delay
 * an answer with hold and then release or lose it. beforeEach prepares a registered phone with a
 * sensor whose prompt is declined, and a test changes only what differs.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { resourcesI18n } from '@/i18n';
import { biometrics } from '@/platform/biometrics';
import { keychain } from '@/platform/keychain';
import { SmsConsent } from '@/platform/smsConsent';
import { sentSms } from '@/sandbox/books/sms';
import { asked, bank, bodiesOf, hold, keep, received, store } from '@/screen/testing';
import { mainRoutes } from '@/state/routes';
import { plainStorage, secureStorage } from '@/storage';
import LoginScreen from './LoginScreen';
import { refreshOtpChannels } from './otpChannels';
import { getLoginOtpFromSms } from './useAwaitedCode';
import './CodeStep';

// Jest hoists these mocks above the imports, so the screen loads with them. onConnected has to
// return a function, the one that ends the subscription.
jest.mock('@/platform/network', () => ({ isConnected: async () => true, onConnected: () => () => {} }));
jest.mock('@/platform/os', () => ({ os: 'android', usesAndroidRoad: true }));
jest.mock('@/platform/biometrics', () => ({ biometrics: { getSensor: jest.fn(), ask: jest.fn() } }));

const { Navigator, Screen } = createNativeStackNavigator();
const tree = createNavigationContainerRef();
/**
 * Undefined as long as the container has no state yet.
 */
const openPages = () => tree.getRootState()?.routes.map(({ name }) => name);
const OtherPage = () => null;

async function open() {
  render(
    <Provider store={store}>
      <NavigationContainer ref={tree}>
        <Navigator>
          {mainRoutes.map((name) => (
            <Screen
              key={name}
              name={name}
              component={name === 'login' ? (LoginScreen as never) : OtherPage}
            />
          ))}
        </Navigator>
      </NavigationContainer>
    </Provider>,
  );
  // Lets the effects of the first render finish, so that the form or the registration is there.
  await act(async () => {});
}

const type = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);
/**
 * The asynchronous act also runs the promises that the press has started, as far as they can
 * settle at once.
 */
const press = (name: string) => act(async () => fireEvent.press(screen.getByRole('button', { name })));

async function logIn(username: string, password = 'demo1234') {
  type('Username', username);
  type('Password', password);
  await press('Login');
}

// Both the activation flag and the ticket are needed for the login page to stay; two tests below
// take away one each.
beforeEach(async () => {
  await resourcesI18n.changeLanguage('en');
  await keep({ activationTicket: 'ticket' });
  await plainStorage.setItem('activation', true);
  jest.mocked(biometrics.getSensor).mockResolvedValue('Biometrics');
  jest.mocked(biometrics.ask).mockResolvedValue(false);
  // The message is looked up when the listener is called, so it is the newest one the bank has
  // sent by then.
  jest
    .spyOn(SmsConsent, 'smsListener')
    .mockImplementation(async () => ({ receivedSmsMessage: sentSms(bank)[0].text }));
});

test('a phone that is not registered goes to the registration, and asks the bank for its settings only', async () => {
  await plainStorage.removeItem('activation');
  await open();
  // Compares the whole list of requests, so one request too many fails as well.
  await waitFor(() => expect(asked()).toEqual(['Config/GetConfigs']));
  expect(openPages()).toEqual(['register']);
});

test('so does one whose keychain has lost the ticket', async () => {
  await secureStorage.removeItem('activationTicket');
  await open();
  await waitFor(() => expect(openPages()).toEqual(['register']));
});

/**
 * The stack after the first login of a user on a phone with a sensor: the page that offers the
 * fingerprint, on top of the login.
 */
const offered = ['login', 'activeFingerprintScreen'];

// The offer is made when the username differs from the stored one and there is a sensor; otherwise
// the main screen opens. With an expired password the page to change it comes first, and the
// stored username stays 'demo'.
test.each([
  { username: 'direct', former: '', pages: offered, stored: 'direct' },
  { username: 'direct', former: 'demo', pages: offered, stored: 'direct' },
  { username: 'direct', former: 'direct', pages: ['mainScreen'], stored: 'direct' },
  { username: 'direct', former: '', sensor: null, pages: ['mainScreen'], stored: 'direct' },
  { username: 'expired', former: 'demo', pages: ['changePasswordScreen'], stored: 'demo' },
])('$username after "$former" comes to $pages', async ({ username, former, sensor, pages, stored }) => {
  // Cases without a sensor entry give undefined and keep the default; only null takes the sensor
  // away.
  if (sensor === null) jest.mocked(biometrics.getSensor).mockResolvedValue(null);
  await keep({ username: former });
  await open();
  await logIn(username);
  await waitFor(() => expect(openPages()).toEqual(pages));
  expect(await secureStorage.getItem('username')).toBe(stored);
  expect(screen.queryByDisplayValue('demo1234')).toBeNull();
});

test('a phone that can keep nothing lets the customer in all the same', async () => {
  await open();
  // Set after open, so that just the writes of the login itself fail.
  jest.spyOn(keychain, 'setItem').mockRejectedValue(new Error('The keychain is full'));
  await logIn('direct');
  await waitFor(() => expect(openPages()).toEqual(offered));
  // Undone here because the following tests store values in the keychain again.
  jest.mocked(keychain.setItem).mockRestore();
});

test('the form takes no Persian letters, no blanks and no short password', async () => {
  await open();
  type('Username', 'ali ');
  type('Username', 'aliم');
  // Needs a dialog to be up. Behind it the field shows 'ali', with neither the blank nor the
  // Persian letter.
  await press('OK');
  screen.getByDisplayValue('ali');

  // The limit from both sides: seven characters show an error and send nothing, eight go to the
  // bank.
  type('Password', '1234567');
  await press('Login');
  screen.getByLabelText('Password should be more than 8 characters');
  expect(asked()).not.toContain('Login/MobileLogin2');
  type('Password', '12345678');
  await press('Login');
  expect(asked()).toContain('Login/MobileLogin2');
});

/**
 * Differs from the usual channels in number, digits and time step, so a replacement could not go
 * unnoticed.
 */
const ownChannels = [{ channelId: 2, otpDigitCount: 6, otpTimeStep: 60 }];
const usualChannels = [2, 9].map((channelId) => ({ channelId, otpDigitCount: 8, otpTimeStep: 30 }));

// A refusal brings the usual channels only where none are stored; a lost answer writes nothing.
test.each([
  { upset: 'refusal', stored: '', left: usualChannels },
  { upset: 'refusal', stored: ownChannels, left: ownChannels },
  { upset: 'lost', stored: '', left: '' },
] as const)('a $upset never replaces how codes are computed', async ({ upset, stored, left }) => {
  await keep({ otpChannels: stored });
  bank.upsets.push({ kind: upset, path: 'GetChannelsInfo' });
  // The call may reject, but what counts here is what is left in the storage.
  await refreshOtpChannels().catch(() => {});
  expect(await secureStorage.getItem('otpChannels')).toEqual(left);
});

describe('by fingerprint', () => {
  // The offer rests on three stored things: the username, the password and the flag, which is the
  // text 'true'.
  beforeEach(async () => {
    await keep({ username: 'demo', password: 'demo1234' });
    await plainStorage.setItem('fingerPrintLogin', 'true');
  });

  test('the code is sent for whom it was asked, whatever stands in the form', async () => {
    await open();
    type('Username', 'dire');
    // Changed only after open, so the prompt during the start is still declined and the button is
    // what begins the login.
    jest.mocked(biometrics.ask).mockResolvedValue(true);
    await press('Login By Fingerprint');
    await waitFor(() => screen.getByDisplayValue(getLoginOtpFromSms(sentSms(bank)[0].text)));
    await press('Confirm');
    // The form says 'dire', yet code and confirmation belong to the stored 'demo'.
    expect(received().body).toMatchObject({ username: 'demo' });
    await waitFor(() => expect(openPages()).toEqual(['mainScreen']));
  });

  // Three of the codes withdraw the offer, whether they come as number or as text: flag and
  // username are emptied, while the password stays. After 404 everything is kept.
  test.each([
    [521, false],
    ['659', false],
    [660, false],
    [404, true],
  ])('a refusal with code %s leaves the offer: %s', async (errorCode, isOffered) => {
    // Accepts one prompt, the one that appears by itself on opening; that is why no button is
    // pressed here.
    jest.mocked(biometrics.ask).mockResolvedValueOnce(true);
    bank.upsets.push({ kind: 'refusal', path: 'Login/MobileLogin2', answer: { errorCode } });
    await open();
    await waitFor(() => screen.getByText("This can't be done right now."));
    await press('OK');
    expect(Boolean(screen.queryByText('Login By Fingerprint'))).toBe(isOffered);
    expect(await plainStorage.getItem('fingerPrintLogin')).toBe(isOffered ? 'true' : '');
    expect(await secureStorage.getItem('username')).toBe(isOffered ? 'demo' : '');
    expect(await secureStorage.getItem('password')).toBe('demo1234');
  });
});

test('of a pasted code only the digits are sent', async () => {
  await open();
  await logIn('demo');
  const field = await waitFor(() => screen.getByDisplayValue(getLoginOtpFromSms(sentSms(bank)[0].text)));
  // Puts a blank after the third digit and around the whole, so 482139 becomes ' 482 139 '.
  fireEvent.changeText(field, ` ${field.props.value.replace(/.../, '$& ')} `);
  await press('Confirm');
  await waitFor(() => expect(openPages()).toEqual(offered));
});

/** The button for another code, once it may be pressed. */
async function findResend() {
  const resend = screen.getByRole('button', { name: 'Resend one-time password' });
  expect(resend).toBeDisabled();
  // Stops the clock 20 seconds ahead instead of waiting that long. The button notices at its next
  // tick, for which waitFor gets up to 5 seconds.
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 20_000);
  await waitFor(() => expect(resend).toBeEnabled(), { timeout: 5000 });
  // Restored so that the times taken after this are real ones.
  clock.mockRestore();
  return resend;
}

// A refusal means the former code is still good and returns to the field. After a lost answer the
// bank may have sent a new one, so the field waits for it.
test.each([
  { end: 'refused', left: 'former' },
  { end: 'lost', left: 'new' },
])('after a request for another code that is $end, the $left code stands in the field', async ({ end }) => {
  const codeSent = () => getLoginOtpFromSms(sentSms(bank)[0].text);
  await open();
  await logIn('demo');
  // Read before the second request, because codeSent gives the newest message.
  const former = codeSent();
  await waitFor(() => screen.getByDisplayValue(former));
  const resend = await findResend();
  let receive = (_: { receivedSmsMessage: string }) => {};
  // Keeps the next SMS back until the test calls receive, so that it cannot fill the field too
  // early.
  jest.spyOn(SmsConsent, 'smsListener').mockReturnValue(new Promise((resolve) => (receive = resolve)));
  if (end === 'refused') bank.upsets.push({ kind: 'refusal', path: 'MobileTwoFactorLogin/Retry' });
  const answer = hold('MobileTwoFactorLogin/Retry');
  fireEvent.press(resend);
  // The field is emptied at once, while the bank's answer is still held.
  expect(screen.queryByDisplayValue(former)).toBeNull();
  if (end === 'refused') {
    await answer.release();
    screen.getByDisplayValue(former);
    return;
  }
  await answer.lose();
  expect(screen.getByLabelText('Activation Code').props.value).toBe('');
  await act(async () => receive({ receivedSmsMessage: sentSms(bank)[0].text }));
  // Shows that the bank did make a new code although its answer was lost.
  expect(codeSent()).not.toBe(former);
  screen.getByDisplayValue(codeSent());
});

test('the latest ticket goes with the code', async () => {
  await open();
  await logIn('demo');
  const resend = await findResend();
  // Put in place of the bank's own answer. With isSuccessful true it counts as a success, although
  // the upset is of the kind 'refusal'.
  const answer = { isSuccessful: true, ticket: 'next' };
  bank.upsets.push({ kind: 'refusal', path: 'MobileTwoFactorLogin/Retry', answer });
  await act(async () => fireEvent.press(resend));
  type('Activation Code', '123456');
  await press('Confirm');
  const [former] = bodiesOf('MobileTwoFactorLogin/Retry');
  expect(former.ticket).toMatch(/^[\w-]{36}$/);
  // The code travels in the password field of the request.
  expect(received().body).toMatchObject({ password: '123456', ticket: 'next' });
});

test('where no answer came to the code, it may be spent', async () => {
  await open();
  await logIn('demo');
  await waitFor(() => screen.getByDisplayValue(getLoginOtpFromSms(sentSms(bank)[0].text)));
  // The bank may have taken the code before the connection broke, so the message must not suggest
  // that it can simply be used again.
  bank.upsets.push({ kind: 'lost', path: 'MobileTwoFactorLogin/Login' });
  await press('Confirm');
  await waitFor(() => screen.getByText(/the code may have been used up/));
});

test('a tap before the next page opens does not send the code again', async () => {
  await open();
  await logIn('demo');
  await waitFor(() => screen.getByDisplayValue(getLoginOtpFromSms(sentSms(bank)[0].text)));
  let answer = (_: null) => {};
  // Holds the login between the accepted code and the next page, which is the moment to be tested.
  jest.mocked(biometrics.getSensor).mockReturnValue(new Promise((resolve) => (answer = resolve)));
  const confirm = screen.getByRole('button', { name: 'Confirm' });
  fireEvent.press(confirm);
  // Once the password is stored the bank has accepted the code, so the second press falls in the
  // gap.
  await waitFor(async () => expect(await secureStorage.getItem('password')).toBe('demo1234'));
  fireEvent.press(confirm);
  // The answer null means no sensor, so the way leads to the main screen without an offer.
  await act(async () => answer(null));
  expect(asked().filter((path) => path === 'MobileTwoFactorLogin/Login')).toHaveLength(1);
  expect(openPages()).toEqual(['mainScreen']);
});

test('who goes back while the code is checked is not let in, and can begin anew', async () => {
  const awaitCode = () => waitFor(() => screen.getByDisplayValue(getLoginOtpFromSms(sentSms(bank)[0].text)));
  await open();
  await logIn('demo');
  await awaitCode();
  const answer = hold('MobileTwoFactorLogin/Login');
  fireEvent.press(screen.getByRole('button', { name: 'Confirm' }));
  // Waits until the request has really gone out; going back earlier would test something else.
  await answer.asked();
  await press('Return');
  expect(screen.getByLabelText('Username').props.value).toBe('');
  expect(screen.getByLabelText('Password').props.value).toBe('');
  // The bank accepts the code now, but the customer has left the step, so the stack must not
  // change.
  await answer.release();
  expect(openPages()).toEqual(['login']);

  // The abandoned attempt must leave nothing behind that blocks a second one on the same page.
  await logIn('demo');
  await awaitCode();
  await press('Confirm');
  await waitFor(() => expect(openPages()).toEqual(offered));
});

// The time 12:30 is not mistaken for a code, and of eleven digits the first eight are taken. Of
// 48213 and 4821390 the latter wins. Persian digits give no code.
test.each([
  ['بانک اولوانا\nکد تایید: 482139', '482139'],
  ['کدتایید 4821 تا 12:30', '4821'],
  ['کد شما: 12345678901', '12345678'],
  ['کد ورود تایید 48213 سپس 4821390', '4821390'],
  ['رمز 48213', ''],
  ['کد تایید: ۴۸۲۱۳۹', ''],
])('"%s" brings the code "%s"', (text, code) => {
  expect(getLoginOtpFromSms(text)).toBe(code);
});
