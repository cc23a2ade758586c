import type { Screens } from '../../state/register';
import { accountSlice } from '../../state/slices/account';
import { cardSlice } from '../../state/slices/card';
import { aocLimits } from './aocLimitsSlice';
import { cardAccountLimitsScreen } from './cardAccountLimitsScreenSlice';
import { accountsListScreen } from './lists/accountsListScreenSlice';
import { cardsListScreen } from './lists/cardsListScreenSlice';

export const slices = {
  accountsListScreen,
  cardsListScreen,
  cardAccountLimitsScreen,
  card: cardSlice.reducer,
  aocLimits,
  account: accountSlice.reducer,
};

export { workers } from './workers';

export const screens = {
  cardAccountLimits: () => import('./CardAccountLimitsScreen'),
  changeAccName: () => import('./RenamePage'),
  changeCardName: () => import('./RenamePage'),
  accountInfo: () => import('./AccountInfo'),
  AccountsListScreen: () => import('./lists/AccountListScreen'),
  CardListScreen: () => import('./lists/CardListScreen'),
  accountList: () => import('./Accounts'),
  cardListScreen: () => import('./Card'),
} satisfies Screens;
