import { resourcesI18n } from '@/i18n';
import { secureStorage, TokenManager } from '@/storage';
import { BaseAPI, textConstants } from './baseApi';
import { fetchMock } from './testing';

const answer = (body: unknown, status = 200) =>
  fetchMock.mockImplementation(async () => new Response(JSON.stringify(body), { status }));

const { httpService } = new BaseAPI({ suffix: 'activation', baseURL: 'https://bank.test' });

beforeEach(() => {
  fetchMock.mockClear();
  answer({ isSuccessful: true });
});

test.each([
  ['', undefined, 'activation?lang=en'],
  ['update', undefined, 'activation/update?lang=en'],
  ['update?lang=fa', { txId: 7, batchId: null }, 'activation/update?lang=fa&txId=7'],
])('the path "%s" with %j goes to %s', async (path, params, address) => {
  await resourcesI18n.changeLanguage('en');
  await httpService.get(path, { params });
  expect(fetchMock.mock.lastCall?.[0]).toBe(`https://bank.test/api/${address}`);
});

test('a service without a suffix asks the root of the API', async () => {
  await new BaseAPI({ baseURL: 'https://bank.test', version: 'v2' }).httpService.get('Receipt?lang=fa');
  expect(fetchMock.mock.lastCall?.[0]).toBe('https://bank.test/v2/Receipt?lang=fa');
});

test('names the phone and the customer as soon as the bank knows them', async () => {
  const sent = async () => {
    await httpService.post('update', {}, { headers: { VUser: 'mobile' } });
    return fetchMock.mock.lastCall?.[1]?.headers;
  };
  const always = { 'Content-Type': 'application/json', timeout: '100000', VUser: 'mobile' };
  expect(await sent()).toEqual({ ...always, appversion: expect.any(String) });
  await TokenManager.setToken('token');
  await secureStorage.setItem('activationTicket', 'ticket');
  expect(await sent()).toMatchObject({ ...always, Authorization: 'token', activationTicket: 'ticket' });
});

test.each([
  [200, { isSuccessful: true }],
  [409, { isSuccessful: false, message: 'taken' }],
])('an answer of status %i counts', async (status, body) => {
  answer(body, status);
  expect(await httpService.get('update')).toEqual(body);
});

test.each([
  [400, { message: 'wrong number' }, 'wrong number'],
  [400, { message: [{ mobile: 'too short', email: 'not an address' }] }, 'too short\nnot an address'],
  [400, { message: ['wrong number'] }, 'wrong number'],
  [400, { message: [] }, textConstants.SYSTEM_ERROR],
  [400, 'Bad request', textConstants.SYSTEM_ERROR],
  [401, { message: 'who?' }, textConstants.SYSTEM_ERROR],
  [500, {}, textConstants.SYSTEM_ERROR],
])('a failure of status %i with %j reads "%s"', async (status, body, message) => {
  answer(body, status);
  await expect(httpService.get('update')).rejects.toMatchObject({ message, response: { status } });
});

test('without an answer the customer reads the same', async () => {
  fetchMock.mockRejectedValue(new TypeError('Failed to fetch'));
  await expect(httpService.get('update')).rejects.toThrow(textConstants.SYSTEM_ERROR);
});

describe('activation requests', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  test('none is sent before the bank has told its limit', async () => {
    await expect(httpService.post('sendsms2')).rejects.toEqual({ status: 150, message: '' });
    expect(fetchMock).not.toHaveBeenCalled();
  });

  test('the limit lasts no longer on a clock that is set back', async () => {
    await secureStorage.setItem('rateLimitInterval', 5);
    await secureStorage.setItem('requestLimit', 1);
    jest.advanceTimersByTime(600_000);
    await httpService.post('sendsms2');
    jest.setSystemTime(Date.now() - 3_600_000);
    jest.advanceTimersByTime(200_000);
    await expect(httpService.post('sendsms2')).rejects.toMatchObject({ status: 150 });
    jest.advanceTimersByTime(200_000);
    await httpService.post('sendsms2');
    jest.advanceTimersByTime(600_000);
  });

  test('three are sent within five minutes, whatever service sends them, and one more after that', async () => {
    await secureStorage.setItem('rateLimitInterval', 5);
    await secureStorage.setItem('requestLimit', 3);
    await secureStorage.setItem('requestLimitExceededMessaged', 'Wait');
    const other = new BaseAPI().httpService;

    await httpService.post('sendsms2');
    jest.advanceTimersByTime(60_000);
    const rush = [other.post('validatesms2'), httpService.post('sendsms2'), other.post('sendsms2')];
    const results = await Promise.allSettled(rush);
    expect(results.map(({ status }) => status)).toEqual(['fulfilled', 'fulfilled', 'rejected']);
    expect(results[2]).toMatchObject({ reason: { status: 150, message: 'Wait' } });
    await httpService.post('update');
    expect(fetchMock).toHaveBeenCalledTimes(4);

    jest.advanceTimersByTime(239_999);
    await expect(httpService.post('sendsms2')).rejects.toMatchObject({ status: 150 });
    jest.advanceTimersByTime(1);
    await httpService.post('sendsms2');
    await expect(httpService.post('sendsms2')).rejects.toMatchObject({ status: 150 });
  });
});
