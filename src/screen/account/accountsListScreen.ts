/*
 * Declares the initial state for a list of accounts, its filtered form and their balances, all
 * empty, with no action handlers.
 */
import type { Balances, Owned } from '../../state/selectors';
import { sliceReducer } from '../../state/sliceReducer';

type ListedAccount = Owned & { number: string };

const initialState = {
  accountsList: [] as ListedAccount[],
  accountListFiltered: [] as ListedAccount[],
  accountBalances: {} as Balances,
};

export const accountsListScreen = sliceReducer(initialState, {});
