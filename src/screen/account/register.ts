import { accountSlice } from '../../state/account';
import { cardSlice } from '../../state/card';
import type { Screens } from '../../state/register';
import { placeholderScreen } from '../placeholders';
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
  cardAccountLimits: placeholderScreen('cardAccountLimits'),
  changeAccName: placeholderScreen('changeAccName'),
  accountInfo: placeholderScreen('accountInfo'),
  AccountsListScreen: placeholderScreen('AccountsListScreen'),
  CardListScreen: placeholderScreen('CardListScreen'),
  accountList: placeholderScreen('accountList'),
  cardListScreen: placeholderScreen('cardListScreen'),
} satisfies Screens;
