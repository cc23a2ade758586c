import { resourcesI18n } from '@/i18n';
import { isConnected } from '@/platform/network';
import { secureStorage, TokenManager } from '@/storage';
import { appSignal } from './appSignal';
import { bankApi } from './bankApi';
import { BaseAPI } from './baseApi';
import { versionTag } from './baseUrl';
import { preLoginApi } from './preLoginApi';
import { fetchMock, received } from './testing';
import { virtualCounterApi } from './virtualCounterApi';

jest.mock('@/platform/network', () => ({ isConnected: jest.fn(async () => true) }));

const answers = (body: unknown, status = 200) =>
  fetchMock.mockImplementation(async () => new Response(JSON.stringify(body), { status }));

const store = async (values: Record<string, unknown>) => {
  for (const key in values) await secureStorage.setItem(key, values[key]);
};

beforeEach(async () => {
  fetchMock.mockReset();
  answers({ isSuccessful: true });
  await store({
    userToken: 'token',
    cId: '42',
    username: 'ali',
    guid: 'guid',
    mobileNumber: '09120000000',
    activationTicket: '',
  });
});

test.each<[string, () => Promise<unknown>]>([
  ['Etc/GetEtcInfo?lang=fa&serial=a%26b%3D%23', () => bankApi.getEtcInfo('a&b=#')],
  ['Dashboard/GetDashboardStates', () => bankApi.getDashboardStates()],
  ['/TransferMoney/GetReasonCodes?lang=fa', () => bankApi.getReasonCodes()],
  ['TransferMoney/GetReasonCodes?lang=fa', () => bankApi.getReasonCodeList()],
  ['AccountList/GetAccounts?commercialCustomerId=42&lang=fa', () => bankApi.getAccountsList()],
  ['Bill/RemoveBill?id=null', () => bankApi.deleteBill(null as never)],
  [
    'TransferMoney/Satna/GetIbanSummary?iban=12&isSatna=true&lang=fa',
    () => bankApi.getIbanDestinationSummary('12', undefined, true),
  ],
  [
    'Receipt?transactionType=&fromDate=a&toDate=b&startIndex=0&count=8&lang=fa',
    () => bankApi.getReceipts('a', 'b', 0, 8),
  ],
])('asks for %s', async (path, ask) => {
  await ask();
  expect(received().path).toBe(path);
});

test('a record that the bank couldn’t fill is left out of its list', async () => {
  const others = { isSuccessful: true, finalResult: ['-1', null, 'No card'] };
  answers({ ...others, accounts: [null, { id: 1, name: null }, null] });
  const { data } = await bankApi.getAccountsList();
  expect(data).toEqual({ ...others, accounts: [{ id: 1, name: null }] });
});

test('each client sends its own headers', async () => {
  const common = { 'Content-Type': 'application/json', AppVersion: versionTag };
  await bankApi.getDashboardStates();
  expect(received().headers).toEqual({
    ...common,
    authorization: 'token',
    commercialCustomerId: '42',
    lang: 'fa',
    MobileNumber: '09120000000',
  });
  await store({ activationTicket: 'ticket', cId: null });
  await bankApi.getDashboardStates();
  expect(received().headers).toEqual({
    ...common,
    authorization: 'token',
    lang: 'fa',
    activationTicket: 'ticket',
  });
  await virtualCounterApi.getVoucherTypes();
  expect(received().headers).toEqual({ ...common, lang: 'fa', activationTicket: 'ticket' });
  await preLoginApi.getCvv2_VC(1);
  expect(received().headers).toEqual({ ...common, timeout: '100000', activationTicket: 'ticket' });
});

test('signed requests carry their ticket and what the row adds', async () => {
  await store({ nationalCode: '', customerCode: '77' });
  await virtualCounterApi.getCardDestinationSummary({ pan: '9900' }, '6037', true);
  expect(received()).toMatchObject({
    headers: { VUser: 'mobile', VTicket: expect.stringMatching(/^.{43}=$/), nationalCode: '77' },
    body: { cardInfo: { pan: '9900' }, destinationPan: '6037', forAdd: false },
  });
});

test.each([
  ['logged-in', bankApi],
  ['counter', virtualCounterApi],
  ['pre-login', preLoginApi],
])('a free call of the %s client goes out as written, by GET or POST only', async (_, api) => {
  await api.call({ method: 'put', url: 'Any' });
  expect(fetchMock).not.toHaveBeenCalled();
  await api.call({ method: 'post', url: 'Any?a=1', params: { b: 2 } });
  expect(received()).toMatchObject({ path: 'Any?a=1', body: { b: 2 } });
  await api.call({ method: 'get', url: 'Any', params: { b: 2 } });
  expect(received()).toMatchObject({ path: 'Any', body: undefined });
});

test('the language follows the app', async () => {
  await resourcesI18n.changeLanguage('en');
  await bankApi.getCustomerTypes();
  await resourcesI18n.changeLanguage('fa');
  expect(received()).toMatchObject({ path: 'Pichak/GetCustomerTypes?lang=en', headers: { lang: 'en' } });
});

test('a counter request that is refused with 401 fails, without a logout', async () => {
  answers({}, 401);
  await expect(virtualCounterApi.getVoucherTypes()).rejects.toMatchObject({ response: { status: 401 } });
});

test.each([
  ['the bank client', () => bankApi.getCustomerTypes()],
  ['the counter', () => virtualCounterApi.getVoucherTypes()],
  ['what needs no login', () => preLoginApi.getBankBranches()],
  ['a service with an address of its own', () => new BaseAPI().httpService.get('Bill')],
])('%s takes what is no JSON for a lost connection', async (_, ask) => {
  for (const text of ['<html>Log in to the Wi-Fi</html>', '{"isSuccessful":fal']) {
    fetchMock.mockResolvedValue(new Response(text, { headers: { 'content-type': 'text/html' } }));
    await expect(ask()).rejects.toMatchObject({ response: undefined });
  }
});

test.each([
  ['a request', () => bankApi.getCustomerTypes()],
  ['an export', () => bankApi.exportStatementToPDF({}, 'pdf')],
])('%s follows no redirect, which would take its secrets along', async (_, ask) => {
  await ask().catch(() => {});
  expect(fetchMock.mock.lastCall?.[1]).toMatchObject({ redirect: 'error' });
});

describe('an exported statement', () => {
  test('comes as Base64 text, and with its length', async () => {
    fetchMock.mockResolvedValue(new Response(new Uint8Array([0, 255, 128, 7])));
    expect((await bankApi.exportStatementToPDF({ pan: '1' }, 'pdf')).data).toBe('AP+ABw==');
    expect(received()).toMatchObject({
      path: 'Statement/ExportToPdf?lang=fa',
      headers: { 'Accept-Encoding': 'identity' },
      body: { pan: '1' },
    });
  });
  test.each([
    ['an expired login', new Response('error page', { status: 401 })],
    ['a failing bank', new Response('error page', { status: 500 })],
    ['a refusal', Response.json({ isSuccessful: false, message: 'No' })],
    ['a Wi-Fi', new Response('login page', { headers: { 'content-type': 'text/html' } })],
    ['a broken connection', new Response('%PDF-1.', { headers: { 'content-length': '4096' } }), 'cut short'],
  ])('is not made of the answer of %s', async (_, answer, reason = String(answer.status)) => {
    fetchMock.mockResolvedValue(answer);
    await expect(bankApi.exportStatementToPDF({}, 'pdf')).rejects.toThrow(reason);
  });
});

describe('without a login token', () => {
  beforeEach(() => TokenManager.removeToken());

  /** Asks for something and gives the token it was asked with. */
  const tokenSent = async () => {
    await bankApi.getDashboardStates();
    return received().headers.authorization;
  };

  test('logs in again and uses the new token at once', async () => {
    answers({ Token: 'new' });
    expect(await tokenSent()).toBe('new');
    expect(JSON.parse(String(fetchMock.mock.calls[0][1]?.body))).toEqual({ username: 'ali', guid: 'guid' });
    expect(await TokenManager.getToken()).toBe('new');
  });

  test.each([
    { isSuccessful: false, Token: 'new' },
    { IsSuccessful: false, Token: 'new' },
    { isSuccessful: true },
  ])('sends none when the bank answers %j', async (answer) => {
    answers(answer);
    expect(await tokenSent()).toBeUndefined();
    expect(await TokenManager.getToken()).toBe(false);
  });

  test('does not ask for one while offline', async () => {
    jest.mocked(isConnected).mockResolvedValueOnce(false);
    expect(await tokenSent()).toBeUndefined();
    expect(fetchMock).toHaveBeenCalledTimes(1);
  });

  test('fails when the login can’t be reached', async () => {
    fetchMock.mockRejectedValue(new TypeError('Failed to fetch'));
    await expect(bankApi.getDashboardStates()).rejects.toThrow('Network Error');
    expect(fetchMock).toHaveBeenCalledTimes(1);
  });

  test.each([
    ['answered with a 401', async () => new Response('{}', { status: 401 })],
    ['lost', () => Promise.reject(new TypeError('Failed to fetch'))],
  ])('the code of a login goes out even if the silent login is %s', async (_, silentLogin) => {
    const logout = jest.spyOn(appSignal, 'dispatch');
    fetchMock.mockImplementation((url) =>
      String(url).includes('Login/LoginToken')
        ? silentLogin()
        : Promise.resolve(Response.json({ IsSuccessful: true })),
    );
    for (const step of [bankApi.loginByOtp, bankApi.resendOtpCode])
      expect((await step('ali', '123456', null)).data).toEqual({ IsSuccessful: true });
    expect(fetchMock).toHaveBeenCalledTimes(4);
    expect(logout).not.toHaveBeenCalled();
  });

  test('keeps no token that arrives after a logout', async () => {
    fetchMock.mockImplementation(async () => {
      await secureStorage.removeItem('guid');
      return new Response('{"Token":"late"}');
    });
    expect(await tokenSent()).toBeUndefined();
    expect(await TokenManager.getToken()).toBe(false);
  });
});
