/*
 * Runs operations through `withFreshBalances` against the simulated bank and checks what the store
 * then holds for the newer and the older pages. Most tests start from `reveal`, which puts
 * outdated balances on show, then hold back an answer to see the state in between and release it
 * to see the end. The last group asks for balances directly, to check which of several overlapping
 * answers counts.
 */
import type { Outcome } from '@/domain/operation/perform';
import { accounts } from '@/sandbox/books/accounts';
import { cards } from '@/sandbox/books/cards';
import { balanceOf, move } from '@/sandbox/books/transactions';
import { bank, hold, login, settle, store } from '@/screen/testing';
import { selectUserAccounts, selectUserCards } from '@/state/selectors';
import { balanceMoved } from './balanceActions';
import { cardActions } from './cardSlice';
import { withFreshBalances } from './freshBalances';
import { getAccountList, getBalance, setAccountsList } from './lists/accountsListActions';
import { getCardsList } from './lists/cardsListActions';
import { hasService } from './records';

const ASK = 'Account/GetBalance';
/**
 * Stands for an outdated balance, so it has to differ from what the bank would tell.
 */
const OLD = 7;

/** The balances of both accounts on the newer pages, then on the older ones, and that of the card. */
const shown = () => {
  // Gives five figures in a fixed order: two accounts of the newer pages, the same two of the
  // older ones, then the card. The tests pick them by position.
  const { account, card } = store.getState();
  const accounts = [...account.accounts, ...selectUserAccounts(store.getState())];
  return [...accounts, ...card.userCards].map(({ balance }) => balance);
};

/** Something else has moved money since the balances were revealed: each is found out by a figure of its own. */
async function reveal() {
  await login('direct');
  // One request serves both generations: `getAccountList` fills the newer slice itself, and its
  // result has to be handed on for the older list.
  store.dispatch(setAccountsList(await store.dispatch(getAccountList())));
  store.dispatch(cardActions.setUserCards([], { sagas: true }));
  await settle();
  await store.dispatch(getBalance(111));
  const [truth] = shown();
  const { accounts } = store.getState().account;
  // Shifts the true balance to `OLD`: with 1000 at the bank the change is "-993", which leaves 7.
  // The bank's own books stay as they were, so a later answer brings back 1000.
  store.dispatch(balanceMoved('account', accounts[0].number, String(OLD - Number(truth))));
  store.dispatch(cardActions.updateCardBalanceById(store.getState().card.userCards[0].id, OLD));
  expect(shown()).toEqual([OLD, null, OLD, null, OLD]);
  return { truth, number: accounts[0].number };
}

/**
 * `onDone` runs inside the operation, after the balances on show have been noted and before they
 * are compared, as a real operation would change them.
 */
const end = (how: Outcome['end'], onDone = () => {}) =>
  store.dispatch(
    withFreshBalances(async () => {
      onDone();
      return { end: how };
    }),
  );

test.each(['done', 'waiting', 'unknown', 'refused', 'failed'] as const)(
  'an operation that is %s hides what is on show until the bank tells it anew',
  async (how) => {
    const { truth } = await reveal();
    // Must be in place before `end`, which sends the question for the account's balance without
    // waiting for the answer.
    const answer = hold(ASK);
    await end(how);
    // The card is left out: only the account's answer is held, so the card may already have its
    // new balance.
    expect(shown().slice(0, 4)).toEqual([null, null, null, null]);
    await answer.release();
    expect(shown()).toEqual([truth, null, truth, null, truth]);
  },
);

test('a balance that the operation has moved itself stays meanwhile, but not without an answer', async () => {
  const { number } = await reveal();
  const answer = hold(ASK);
  await end('done', () => void store.dispatch(balanceMoved('account', number, '-2')));
  // 7 - 2 = 5 differs from what was noted before the operation, so it counts as brought up to date
  // and isn't hidden.
  expect(shown().slice(0, 4)).toEqual([5, null, 5, null]);
  // The failed question stores `null`, so even the 5 goes: no balance stays that the bank hasn't
  // confirmed.
  await answer.lose();
  expect(shown().slice(0, 4)).toEqual([null, null, null, null]);
});

test.each(['refused', 'unknown'] as const)(
  'when it is %s the accounts of both generations know that a PIN was switched meanwhile',
  async (how) => {
    await reveal();
    const types = () =>
      [store.getState().account.accounts[0], selectUserAccounts(store.getState())[0]].map(
        ({ passwordType }) => passwordType,
      );
    const [before] = types();
    // Changed at the bank only; the store can learn of it solely by loading the accounts again.
    for (const account of accounts(bank)) account.passwordType = before === 3 ? 2 : 3;
    // A finished operation asks for balances but not for the lists, so the old type is still
    // there. This shows that the change below comes from the reload.
    await end('done');
    await settle();
    expect(types()).toEqual([before, before]);
    await end(how);
    await settle();
    expect(types()).not.toContain(before);
  },
);

test.each(['before', 'after'] as const)(
  'after a refusal the cards of both generations know that one was blocked elsewhere, also if an older list comes %s',
  async (moment) => {
    await reveal();
    const offers = () =>
      [store.getState().card.userCards[0], selectUserCards(store.getState())[0]].map(
        (card) => card && hasService(card, 'Card_TopUp'),
      );
    const older = hold('CardList/GetCards');
    const loading = store.dispatch(getCardsList());
    // The older question has to reach the bank before the cards are blocked, so that its answer
    // still tells of them as usable.
    await older.asked();
    if (moment === 'before') await older.release();
    for (const card of cards(bank)) card.isBlocked = true;
    await end('refused');
    await settle();
    // Here the outdated list arrives after the reloaded one and must not put the blocked card's
    // services back.
    if (moment === 'after') await older.release();
    await loading;
    expect(offers()).toEqual([false, false]);
  },
);

describe('an answer about a balance', () => {
  /** Somebody else takes a rial from the account. */
  const take = (from: string) =>
    void move(bank, { from, to: 'elsewhere', amount: 1n, service: '', title: { fa: '', en: '' } });

  // The numbers are the order in which the two answers are released.
  test.each([
    [0, 1],
    [1, 0],
  ])('gives way to that of a later question: %i comes before %i', async (...order) => {
    const { truth, number } = await reveal();
    const answers = [hold(ASK), hold(ASK)];
    const first = store.dispatch(getBalance(111));
    await answers[0].asked();
    // Falls between the two questions, so their answers differ by a rial: with 1000 at first, the
    // later one says 999, and both callers must get that.
    take(number);
    const second = store.dispatch(getBalance(111));
    for (const turn of order) await answers[turn].release();
    expect(await Promise.all([first, second])).toEqual([Number(truth) - 1, Number(truth) - 1]);
    expect(shown()[0]).toBe(Number(truth) - 1);
  });

  test('that was asked for before the end of an operation is asked again, also if none was on show', async () => {
    await reveal();
    // The second account has no balance on show, so the end of the operation doesn't ask for it;
    // only the question that is already under way can bring the new figure.
    const { id, number } = store.getState().account.accounts[1];
    const truth = Number(balanceOf(bank, number));
    const before = hold(ASK);
    const told = store.dispatch(getBalance(id));
    await before.asked();
    // The end of the operation forgets the pending question. When its answer comes, `latestAnswer`
    // finds nothing under that name and asks once more, which gives the balance less one rial.
    await end('done', () => take(number));
    await before.release();
    expect(await told).toBe(truth - 1);
    expect(shown()[1]).toBe(truth - 1);
  });
});
