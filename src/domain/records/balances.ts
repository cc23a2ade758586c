import { accountActions } from './accountSlice';
import { cardActions } from './cardSlice';
import { AccountServiceProvider, CardServiceProvider } from './services';

/** How a balance is asked for, and where it is kept. */
export const balances = {
  account: {
    ask: AccountServiceProvider.updateAccountBalanceById,
    keep: accountActions.updateAccountBalanceById,
  },
  card: { ask: CardServiceProvider.updateCardBalanceById, keep: cardActions.updateCardBalanceById },
};
