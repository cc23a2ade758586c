/*
 * Runs `askBank` and `answerOrThrow` against a mocked `fetch` that refuses, breaks or answers with
 * an error status, and compares the text meant for the customer. Both must agree on it: one
 * returns it as `failure`, the other throws it. The fault log is mocked too, to tell program
 * errors, which are reported, from refusals and lost connections, which aren't.
 */
import { preLoginApi } from '@/api/preLoginApi';
import { fetchMock } from '@/api/testing';
import { resourcesI18n } from '@/i18n';
import { logFault } from '@/platform/faultLog';
import { answerOrThrow, askBank, messageOf, shortReasonOf, wordsOf } from './askBank';

jest.mock('@/platform/faultLog', () => ({ logFault: jest.fn() }));

const { t } = resourcesI18n;
const ask = () => preLoginApi.getBankBranches();
/**
 * Builds a new `Response` for each call, since a body can be read only once and the table's cases
 * ask twice.
 */
const says = (body: unknown, status?: number) => () => Promise.resolve(Response.json(body, { status }));
const breaks = () => Promise.reject(new TypeError('Failed to fetch'));
const refusal = { isSuccessful: false, message: 'Short', extendedMessage: 'Long' };
/**
 * `reasonOf` turns this into the server error's text. `wordsOf` finds null, for which `textOf`
 * falls back to the lost connection's.
 */
const noWords = { isSuccessful: false, message: null, extendedMessage: '' };

beforeEach(() => jest.mocked(logFault).mockClear());

test.each([
  ['a refusal', says(refusal), undefined, 'Long'],
  ['a refusal in short words', says(refusal), shortReasonOf, 'Short'],
  ['a refusal without words', says(noWords), undefined, t('common.serverError')],
  ['a refusal that only words would explain', says(noWords), wordsOf, t('common.noInternet')],
  ['an error status', says({}, 500), undefined, t('common.noInternet')],
  ['an empty answer', says(null), messageOf, t('common.noInternet')],
  ['a lost connection', breaks, undefined, t('common.noInternet')],
])('%s is told, and is no fault of the program', async (_, bank, words, failure) => {
  fetchMock.mockImplementation(bank);
  expect(await askBank(ask, words)).toMatchObject({ failure });
  await expect(answerOrThrow(ask, words)).rejects.toBe(failure);
  expect(logFault).not.toHaveBeenCalled();
});

test('a fault of the program is reported, and not told as a lost connection', async () => {
  const fault = new TypeError('x is not a function');
  const heard = await askBank(() => {
    throw fault;
  });
  expect(heard).toEqual({ failure: t('main.OPFailed') });
  expect(logFault).toHaveBeenCalledWith(fault);
  // A body that can't be written is no lost connection either.
  const body: { self?: object } = {};
  body.self = body;
  expect(await askBank(() => preLoginApi.openAccountRegister(body))).toEqual({ failure: t('main.OPFailed') });
});
