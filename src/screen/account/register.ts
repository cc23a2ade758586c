import { accountSlice } from '../../state/account';
import { cardSlice } from '../../state/card';
import type { Screens } from '../../state/register';
import { accountsListScreen } from './accountsListScreen';
import { aocLimits } from './aocLimits';
import { cardAccountLimitsScreen } from './cardAccountLimitsScreen';
import { cardsListScreen } from './cardsListScreen';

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
  AccountsListScreen: () => import('./AccountListScreen'),
  CardListScreen: () => import('./CardListScreen'),
  accountList: () => import('./Accounts'),
  cardListScreen: () => import('./Card'),
} satisfies Screens;
