/*
 * Tests the demo bank from outside, through requests to its Hono app without a port: login,
 * lockout, expiry, registration, failures on demand, addresses and the state file. Most tests
 * share one bank, which is reset before each of them, and a clock that they move by hand.
 * `visitor` asks with the headers it is given, while `customer` gives an asker for a named user.
 * Codes are read with `latestCode`, as no SMS leaves the bank. The last group makes banks of its
 * own, since it needs a file.
 */
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { generateSecureHeaders, MD5 } from '@/api/crypto';
import { settings } from '@/platform/settings';
import { createBank, pathsOf } from './bank';
import { customer, latestCode, visitor } from './visitor';

const MINUTE = 60_000;
/**
 * The shared bank reads this at each call of `now`, so adding to it lets time pass without
 * waiting. `bank.reset()` doesn't turn it back; tests may rely on steps, but not on a fixed start.
 */
let time = Date.now();
const bank = createBank({ now: () => new Date(time) });
const ask = visitor(bank);

beforeEach(() => bank.reset());

test('a token opens nothing until the code is right, and comes with its ticket', async () => {
  const username = 'demo';
  const { Token, LoginGuid, GoToOTPPasswordPage, Ticket } = await ask('Login/MobileLogin2', {
    username,
    password: 'demo1234',
  });
  expect(GoToOTPPasswordPage).toBe(true);
  // The token from the password step is already sent as authorization, yet it opens no accounts
  // until the code has been entered.
  const halfWay = { authorization: Token };
  expect(await ask('AccountList/GetAccounts', undefined, halfWay)).toMatchObject({ status: 401 });
  expect((await ask('Login/LoginToken', { username, guid: LoginGuid })).Token).toBeUndefined();

  const code = latestCode(bank);
  const enter = (password: string, headers = halfWay) =>
    ask(
      'MobileTwoFactorLogin/Login?lang=en',
      { username, password, deviceId: null, ticket: Ticket },
      headers,
    );
  expect(await enter('000000')).toMatchObject({
    status: 200,
    IsSuccessful: false,
    Message: expect.any(String),
  });
  // The right code without the token is refused, and isn't used up by that: the same code still
  // logs in below.
  expect(await enter(code, { authorization: '' })).toMatchObject({ status: 200, IsSuccessful: false });
  // Both steps get the right code but no ticket, so the customer is sent back to the password.
  for (const step of ['Login', 'Retry'])
    expect(await ask(`MobileTwoFactorLogin/${step}`, { username, password: code }, halfWay)).toMatchObject({
      Message: 'Please enter your password again.',
    });
  const login = await enter(code);
  expect(await ask('AccountList/GetAccounts', undefined, { authorization: login.Token })).toMatchObject({
    status: 200,
  });
  expect((await ask('Login/LoginToken', { username, guid: login.LoginGuid })).Token).toBeTruthy();
});

test('a code is void after five wrong tries', async () => {
  const { Token, Ticket } = await ask('Login/MobileLogin2', { username: 'demo', password: 'demo1234' });
  const enter = (password: string) =>
    ask(
      'MobileTwoFactorLogin/Login',
      { username: 'demo', password, ticket: Ticket },
      { authorization: Token },
    );
  for (let tries = 0; tries < 5; tries++) await enter('000000');
  // The sixth try has the right code and fails nonetheless, which shows that the wrong tries count
  // against the code itself.
  expect((await enter(latestCode(bank))).IsSuccessful).toBe(false);
});

test('three wrong passwords lock the customer out for a while', async () => {
  const login = (password: string) => ask('Login/MobileLogin2', { username: 'direct', password });
  const codes = [];
  // One after the other, because the count of failures decides the answer. The third wrong
  // password already gives 659, and so does the right one after it.
  for (const password of ['a', 'b', 'c', 'demo1234']) codes.push((await login(password)).ErrorCode);
  expect(codes).toEqual([521, 660, 659, 659]);
  time += 6 * MINUTE;
  expect((await login('demo1234')).IsSuccessful).toBe(true);
});

test('an idle token expires; requests that need no login never hear of it', async () => {
  const direct = await customer(bank, 'direct');
  // The first request comes 14 minutes after login and passes; the next comes after 16 idle
  // minutes and gets 401. The same stale token does no harm at `Config/GetConfigs`.
  time += 14 * MINUTE;
  expect((await direct('AccountList/GetAccounts')).status).toBe(200);
  time += 16 * MINUTE;
  expect((await direct('AccountList/GetAccounts')).status).toBe(401);
  expect((await direct('Config/GetConfigs')).status).toBe(200);
});

test('each profile has its own accounts, and nobody acts for a foreign company', async () => {
  const numbers = async (username: string, company?: string) => {
    const { accountList, message } = await (await customer(bank, username, company))(
      'AccountList/GetAccounts',
    );
    // An empty list gives 0, which `??` keeps; only a refusal, which has no list, falls through to
    // the message.
    return accountList?.length ?? message;
  };
  expect(await numbers('company', 'null')).toBe(1);
  // Company 41 holds the accounts 131, 132 and 133 in the accounts book, hence 3.
  expect(await numbers('company', '41')).toBe(3);
  expect(await numbers('empty')).toBe(0);
  expect(await numbers('direct', '41')).toBe("You can't act for this company.");
});

test('a phone is registered with signed requests and the code from the SMS', async () => {
  const person = { nationalCode: '1234567891', mobileNumber: '09120000001', customerCode: '' };
  // The order of the keys in `person` is part of the signature. The empty `customerCode` leaves a
  // "#" at the end, so the text is `1234567891#09120000001#`.
  const text = Object.values(person).join('#');
  const register = { ...person, email: '', enviroment: 1, os: 1, modelNumber: 'Phone', sendSms: true };
  const send = (payload: string) =>
    ask('activation/sendsms2', register, { appversion: 'KTI-2.0', ...generateSecureHeaders(payload) });

  // Signed with a 2 at the end where the request itself says 1, so signature and content disagree.
  expect((await send(`${text}#KTA-2.0#Phone#1#2`)).message).toBe("The request's signature isn't valid.");
  const { ticket } = await send(`${text}#KTA-2.0#Phone#1#1`);
  const check = { ...person, email: '', ticket, activationCode: latestCode(bank) };
  const payload = [ticket, text, check.activationCode].join('#');
  // A function, so that the second call is signed afresh: its refusal then comes from the
  // activation being spent, not from reused headers.
  const activate = () => ask('activation/validatesms2', check, generateSecureHeaders(payload));
  expect(await activate()).toMatchObject({ isSuccessful: true, activationTicket: expect.any(String) });
  expect((await activate()).isSuccessful).toBe(false);
});

test('an expired password has to be replaced by one that keeps the rules', async () => {
  const login = (password: string) => ask('Login/MobileLogin2', { username: 'expired', password });
  expect((await login('demo1234')).LoginStatus).toBe(1);

  const expired = await customer(bank, 'expired');
  // The current password travels as an MD5 hash, the new one as plain text, since the bank has to
  // check it against the rules.
  const change = (current: string, newPassword: string) =>
    expired('UserPassword/ChangePassword', { oldPassword: MD5(current), newPassword });
  expect((await change('wrong', 'spring2024')).message).toBe('The current password is wrong.');
  expect((await change('demo1234', 'short')).message).toBe("The new password doesn't keep the rules.");
  expect(await expired('UserPassword/GetPasswordErrors', { password: 'short' })).toMatchObject({
    errorKeys: ['length', 'characters'],
  });
  await change('demo1234', 'spring2024');
  expect((await login('spring2024')).LoginStatus).toBe(0);
});

test.each([
  { kind: 'refusal', answer: { errorCode: 100 }, seen: { status: 200, isSuccessful: false, errorCode: 100 } },
  { kind: '401', seen: { status: 401 } },
  { kind: '500', seen: { status: 500 } },
  { kind: 'slow', delay: 30, seen: { status: 200, isSuccessful: true } },
  { kind: 'lost', seen: 'lost' },
])('fails once on demand: $kind', async ({ seen, ...upset }) => {
  // `seen` is what the test expects; the rest of the row is posted as the upset.
  const direct = await customer(bank, 'direct');
  const path = 'Account/GetBalance';
  await bank.app.request('/sandbox/next', { method: 'POST', body: JSON.stringify({ path, ...upset }) });
  // A request to another path comes first and succeeds, which shows that the upset waits for its
  // own path.
  expect(await direct('AccountList/GetAccounts')).toMatchObject({ isSuccessful: true });
  // Without a real connection `serve` throws a plain string for a lost answer. Hono hands only
  // `Error` objects to `onError`, so the request rejects and is caught here.
  const outcome = await direct(`${path}?userAccountId=111`).catch(() => 'lost');
  expect(outcome).toEqual(typeof seen === 'string' ? seen : expect.objectContaining(seen));
  // The upset was used up by the request before, so the same question now succeeds.
  expect(await direct(`${path}?userAccountId=111`)).toMatchObject({ isSuccessful: true });
});

// `Account/GetBalances` is one letter longer than a real path and gets 400, because paths are
// compared as a whole.
test.each([
  [{ kind: 'refusal', path: 'RepeatTransaction/GetPayaTransferMoney' }, 204],
  [{ kind: 'lost', path: 'PurchaseVoucher/CreateReceiptPdf' }, 204],
  [{ kind: 'lost', path: 'Account/GetBalances' }, 400],
  [{ kind: 'loss' }, 400],
])('is told what shall fail, and refuses what never could: %j', async (upset, status) => {
  const answer = await bank.app.request('/sandbox/next', { method: 'POST', body: JSON.stringify(upset) });
  expect(answer.status).toBe(status);
});

test('takes empty and null bodies, double slashes, and names that differ in capitals only where it may', async () => {
  const direct = await customer(bank, 'direct');
  expect(await direct('/SyncUserInfo?lang=en', null)).toMatchObject({ isSuccessful: true });
  expect(await direct('syncuserinfo', null)).toMatchObject({ status: 404 });
  // Without a body or a login the answer is 401, not the 400 for unreadable JSON, and it still
  // carries the CORS header.
  const empty = await bank.app.request('/api/SyncUserInfo', { method: 'POST' });
  expect([empty.status, empty.headers.get('access-control-allow-origin')]).toEqual([401, '*']);
});

const { tokenHelpPage, openAccountRulesPage, checkIdentityRulesPage, eCounterSite } = settings;

test.each([
  '/api/GetPublicServices?lang=en',
  '/sandbox/sms?json',
  '/giftcards/hearts.png',
  ...[tokenHelpPage, openAccountRulesPage, checkIdentityRulesPage, eCounterSite, `${eCounterSite}/Iban`].map(
    (page) => page.replace(settings.apiHost, ''),
  ),
])('%s is an address of the bank, also beside the app', async (address) => {
  expect((await bank.app.request(address)).status).toBe(200);
  expect(address).toMatch(RegExp(pathsOf(bank)));
});

// The pattern looks at the first part of the path alone: `/api/` inside a query doesn't count, and
// `/apis` fails because "api" must be followed by a slash, a question mark or the end.
test.each([
  '/',
  '/gallery',
  '/index.bundle?platform=web&from=/api/',
  '/assets/?unstable_path=.%2Fapi',
  '/apis',
])('%s is left to the app', (address) => expect(address).not.toMatch(RegExp(pathsOf(bank))));

describe('with a state file', () => {
  const folder = mkdtempSync(join(tmpdir(), 'bank-'));
  // The folder `new` doesn't exist yet, so the bank has to make it when it first saves.
  const file = join(folder, 'new', 'state.json');
  afterAll(() => rmSync(folder, { recursive: true }));

  test('a restart keeps logins and changes, a reset forgets them', async () => {
    const first = createBank({ file });
    const { Token } = await visitor(first)('Login/MobileLogin2', {
      username: 'direct',
      password: 'demo1234',
    });
    const headers = { authorization: Token };
    await visitor(first, headers)('AccountInfo/ChangeAccountName', { userAccountId: 111, newName: 'سفر' });

    // The two banks share nothing but the file, so the token and the new name can only have come
    // from there.
    const second = createBank({ file });
    const { accountList } = await visitor(second, headers)('AccountList/GetAccounts');
    expect(accountList[0].name).toBe('سفر');
    second.reset();
    expect((await visitor(createBank({ file }), headers)('AccountList/GetAccounts')).status).toBe(401);
  });

  test('says which file it cannot read', () => {
    // Needs the test before it: `writeFileSync` makes no folders, and `new` exists only once a
    // bank has saved there. The cut-off JSON must lead to an error whose message contains the
    // path.
    writeFileSync(file, '{"sms":');
    expect(() => createBank({ file })).toThrow(file);
  });
});
