/*
 * Checks that the store keeps limits of the latest call only, both when a call fails after a
 * success and when an earlier answer comes last. The thunk gives back just the text of a failure,
 * so the limits are read from the store.
 */
import { resourcesI18n } from '@/i18n';
import { bank, hold, login, store } from '@/screen/testing';
import { getCardAccountLimits } from './getCardAccountLimits';

const state = () => store.getState().cardAccountLimitsScreen;
const ask = (number: string) => store.dispatch(getCardAccountLimits(number, 'Account_BillPayment', false));
const own = '1204418530';

beforeEach(() => login('direct'));

test('a failure leaves no limits of another account behind, and says why', async () => {
  await ask(own);
  expect(state().limits).toMatchObject({
    totalTransactionCountThreshold: 50,
    totalAllowedTransactionCount: 50,
    transactionAmountThreshold: 5_000_000_000,
    transactionTotalRemainedAmount: 5_000_000_000,
  });
  expect(await ask('1')).toBe('این حساب در فهرست حساب‌های شما نیست.');
  expect(state().limits).toEqual({});
  // This account was answered above, so the failure can only come from the upset queued here.
  bank.upsets.push({ kind: '500' });
  expect(await ask(own)).toBe(resourcesI18n.t('common.noInternet'));
});

test('only the latest call counts, whichever answer comes last', async () => {
  const answer = hold('Limits/GetAccountOrCardLimits');
  const earlier = ask(own);
  await answer.asked();
  expect(await ask('1')).toBeDefined();
  // The earlier call ends last. Its number no longer equals `latestCall`, so its limits must not
  // be stored.
  await answer.release();
  await earlier;
  expect(state().limits).toEqual({});
});
