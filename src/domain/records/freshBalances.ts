import type { Id } from '@/api/rows';
import type { Outcome } from '@/domain/operation/perform';
import { selectUserAccounts, selectUserCards } from '@/state/selectors';
import { reportFault } from '@/state/workers';
import type { AppThunk, RootState } from '@/store';
import { balancesOutdated } from './balanceActions';
import { balances } from './balances';
import { distrustAnswers } from './latestAnswer';
import { getBalance as askAccount } from './lists/accountsListActions';
import { getBalance as askCard, getCardsList } from './lists/cardsListActions';
import { getAccountSourceList } from './lists/getAccountSourceList';

type Listed = { id: Id; number: string; balance?: number | null };

// The pages of both generations. Their lists are told of each answer by `ask`.
const kinds = {
  account: {
    listed: (state: RootState): Listed[] => [...state.account.accounts, ...selectUserAccounts(state)],
    ask: askAccount,
  },
  card: {
    listed: (state: RootState): Listed[] => [...state.card.userCards, ...selectUserCards(state)],
    ask: askCard,
  },
};

const shownIn = (state: RootState) =>
  (['account', 'card'] as const).flatMap((kind) =>
    kinds[kind]
      .listed(state)
      .filter(({ balance }) => typeof balance === 'number')
      .map(({ id, number, balance }) => ({ kind, id, number, balance })),
  );

/** Loads again, unasked, the accounts and cards that the pages know, with what each of them offers. */
export const reloadRecords: AppThunk<void> = (dispatch, getState) => {
  const { account, card } = getState();
  if (account.accounts.length > 0) dispatch(getAccountSourceList()).catch(reportFault);
  if (card.userCards.length > 0) dispatch(getCardsList()).catch(reportFault);
};

/**
 * Sends an operation, and lets no balance on show outlive it: what the operation hasn't brought up to date itself
 * is hidden at once, and the bank is asked for all of them. A refusal may come from what has changed elsewhere,
 * such as the PIN of an account or a blocked card, and an unknown outcome may have changed it, so after these the
 * lists load again too. Nobody has asked for any of this, so a failure is not told.
 */
export const withFreshBalances =
  <Ended extends { end: Outcome['end'] }>(send: () => Promise<Ended>): AppThunk<Promise<Ended>> =>
  async (dispatch, getState) => {
    const before = shownIn(getState());
    const outcome = await send();
    const shown = shownIn(getState());
    const isOld = ({ number, balance }: Listed) =>
      before.some((former) => former.number === number && former.balance === balance);
    distrustAnswers();
    dispatch(balancesOutdated(shown.filter(isOld).map(({ number }) => number)));
    for (const { kind, id } of new Map(shown.map((one) => [`${one.kind} ${one.id}`, one])).values())
      dispatch(kinds[kind].ask(id)).catch(() => dispatch(balances[kind].keep(id, null)));
    if (outcome.end !== 'done') dispatch(reloadRecords);
    return outcome;
  };
