import { accountSlice } from './accountSlice';
import { aocLimits } from './aocLimitsSlice';
import { cardSlice } from './cardSlice';
import { accountsListScreen } from './lists/accountsListScreenSlice';
import { cardsListScreen } from './lists/cardsListScreenSlice';

export const slices = {
  accountsListScreen,
  cardsListScreen,
  card: cardSlice.reducer,
  aocLimits,
  account: accountSlice.reducer,
};

export { workers } from './workers';
