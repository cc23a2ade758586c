import type { Screens, Workers } from '../../state/register';
import {
  placeholderResetSlice,
  placeholderScreen,
  placeholderSlice,
  placeholderWorker,
} from '../placeholders';
import { accountsListScreen } from './accountsListScreen';
import { cardsListScreen } from './cardsListScreen';

export const slices = {
  accountsListScreen,
  cardsListScreen,
  cardAccountLimitsScreen: placeholderSlice,
  card: placeholderResetSlice,
  aocLimits: placeholderSlice,
  account: placeholderResetSlice,
};

export const workers = {
  aocLimits: placeholderWorker,
  card: placeholderWorker,
  account: placeholderWorker,
  dashboard2: placeholderWorker,
} satisfies Workers;

export const screens = {
  cardAccountLimits: placeholderScreen('cardAccountLimits'),
  changeAccName: placeholderScreen('changeAccName'),
  accountInfo: placeholderScreen('accountInfo'),
  AccountsListScreen: placeholderScreen('AccountsListScreen'),
  CardListScreen: placeholderScreen('CardListScreen'),
  accountList: placeholderScreen('accountList'),
  cardListScreen: placeholderScreen('cardListScreen'),
} satisfies Screens;
