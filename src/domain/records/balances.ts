/*
 * Pairs the question for a balance with the action that stores the answer, so that callers can
 * treat accounts and cards alike.
 */
import type { Id } from '@/api/rows';
import { accountActions } from './accountSlice';
import { cardActions } from './cardSlice';
import { latestAnswer } from './latestAnswer';
import { AccountServiceProvider, CardServiceProvider } from './services';

/** How a balance is asked for, and where it is kept. */
export const balances = {
  account: {
    // The kind is part of the name, so an account and a card with the same id never share an
    // answer.
    ask: (id: Id) => latestAnswer(`account ${id}`, () => AccountServiceProvider.updateAccountBalanceById(id)),
    keep: accountActions.updateAccountBalanceById,
  },
  card: {
    ask: (id: Id) => latestAnswer(`card ${id}`, () => CardServiceProvider.updateCardBalanceById(id)),
    keep: cardActions.updateCardBalanceById,
  },
};
