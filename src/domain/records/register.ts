/*
 * Gathers the slices and workers of accounts, cards, limits and balance ages, under the keys by
 * which the state is read, such as `state.account.accounts`.
 */
import { accountSlice } from './accountSlice';
import { aocLimits } from './aocLimitsSlice';
import { balanceAge } from './balanceAgeSlice';
import { cardSlice } from './cardSlice';
import { accountsListScreen } from './lists/accountsListScreenSlice';
import { cardsListScreen } from './lists/cardsListScreenSlice';

export const slices = {
  accountsListScreen,
  cardsListScreen,
  card: cardSlice.reducer,
  aocLimits,
  balanceAge,
  account: accountSlice.reducer,
};

export { workers } from './workers';
