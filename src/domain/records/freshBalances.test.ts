import type { Outcome } from '@/domain/operation/perform';
import { hold, login, settle, store } from '@/screen/testing';
import { selectUserAccounts } from '@/state/selectors';
import { balanceMoved } from './balanceActions';
import { cardActions } from './cardSlice';
import { withFreshBalances } from './freshBalances';
import { getAccountList, getBalance, setAccountsList } from './lists/accountsListActions';

const ASK = 'Account/GetBalance';
const OLD = 7;

/** The balances of both accounts on the newer pages, then on the older ones, and that of the card. */
const shown = () => {
  const { account, card } = store.getState();
  const accounts = [...account.accounts, ...selectUserAccounts(store.getState())];
  return [...accounts, ...card.userCards].map(({ balance }) => balance);
};

/** Something else has moved money since the balances were revealed: each is found out by a figure of its own. */
async function reveal() {
  await login('direct');
  store.dispatch(setAccountsList(await store.dispatch(getAccountList())));
  store.dispatch(cardActions.setUserCards([], { sagas: true }));
  await settle();
  await store.dispatch(getBalance(111));
  const [truth] = shown();
  const { accounts } = store.getState().account;
  store.dispatch(balanceMoved('account', accounts[0].number, String(OLD - Number(truth))));
  store.dispatch(cardActions.updateCardBalanceById(store.getState().card.userCards[0].id, OLD));
  expect(shown()).toEqual([OLD, null, OLD, null, OLD]);
  return { truth, number: accounts[0].number };
}

const end = (how: Outcome['end'], onDone = () => {}) =>
  store.dispatch(
    withFreshBalances(async () => {
      onDone();
      return { end: how };
    }),
  );

test.each(['done', 'waiting', 'unknown'] as const)(
  'an operation that is %s hides what is on show until the bank tells it anew',
  async (how) => {
    const { truth } = await reveal();
    const answer = hold(ASK);
    await end(how);
    expect(shown().slice(0, 4)).toEqual([null, null, null, null]);
    await answer.release();
    expect(shown()).toEqual([truth, null, truth, null, truth]);
  },
);

test('a balance that the operation has moved itself stays meanwhile, but not without an answer', async () => {
  const { number } = await reveal();
  const answer = hold(ASK);
  await end('done', () => void store.dispatch(balanceMoved('account', number, '-2')));
  expect(shown().slice(0, 4)).toEqual([5, null, 5, null]);
  await answer.lose();
  expect(shown().slice(0, 4)).toEqual([null, null, null, null]);
});

test.each(['refused', 'failed'] as const)('one that is %s leaves them alone', async (how) => {
  await reveal();
  await end(how);
  await settle();
  expect(shown()).toEqual([OLD, null, OLD, null, OLD]);
});
