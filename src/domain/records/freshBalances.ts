import type { Id } from '@/api/rows';
import type { Outcome } from '@/domain/operation/perform';
import { selectUserAccounts, selectUserCards } from '@/state/selectors';
import type { AppThunk, RootState } from '@/store';
import { balancesOutdated } from './balanceActions';
import { balances } from './balances';
import { getBalance as askAccount } from './lists/accountsListActions';
import { getBalance as askCard } from './lists/cardsListActions';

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

/**
 * Sends an operation, and lets no balance on show outlive it: what the operation hasn't brought up to date itself
 * is hidden at once, and the bank is asked for all of them, unless it has refused.
 */
export const withFreshBalances =
  <Ended extends { end: Outcome['end'] }>(send: () => Promise<Ended>): AppThunk<Promise<Ended>> =>
  async (dispatch, getState) => {
    const before = shownIn(getState());
    const outcome = await send();
    if (outcome.end === 'refused' || outcome.end === 'failed') return outcome;

    const shown = shownIn(getState());
    const isOld = ({ number, balance }: Listed) =>
      before.some((former) => former.number === number && former.balance === balance);
    dispatch(balancesOutdated(shown.filter(isOld).map(({ number }) => number)));
    // Nobody has asked for it, so a failure is not told.
    for (const { kind, id } of new Map(shown.map((one) => [`${one.kind} ${one.id}`, one])).values())
      dispatch(kinds[kind].ask(id)).catch(() => dispatch(balances[kind].keep(id, null)));
    return outcome;
  };
