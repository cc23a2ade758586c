import { bank, hold, login, store } from '../testing';
import { getCardAccountLimits } from './getCardAccountLimits';

const state = () => store.getState().cardAccountLimitsScreen;
const ask = (number: string) => store.dispatch(getCardAccountLimits(number, 'Account_BillPayment', false));
const own = '1204418530';

beforeEach(() => login('direct'));

test('a failure leaves no limits of another account behind, and says why', async () => {
  await ask(own);
  expect(state().limits).toEqual({
    totalTransactionCountThreshold: 50,
    totalAllowedTransactionCount: 50,
    transactionAmountThreshold: 5_000_000_000,
    transactionTotalRemainedAmount: 5_000_000_000,
  });
  await expect(ask('1')).rejects.toMatchObject({ msg: 'getCardAccountLimits request failure' });
  expect(state()).toEqual({
    gerCardAccountLimitsLoading: false,
    limits: {},
    serverError: 'این حساب در فهرست حساب‌های شما نیست.',
  });
  bank.upsets.push({ kind: '500' });
  await expect(ask(own)).rejects.toThrow();
  expect(state().serverError).toBe('default');
});

test('only the latest call counts, whichever answer comes last', async () => {
  const answer = hold('Limits/GetAccountOrCardLimits');
  const earlier = ask(own);
  await answer.asked();
  await expect(ask('1')).rejects.toBeDefined();
  await answer.release();
  await earlier;
  expect(state().limits).toEqual({});
});
