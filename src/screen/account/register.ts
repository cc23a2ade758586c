import type { Screens, Workers } from '../../state/register';
import { lazyWorker, watchLatest } from '../../state/workers';
import { placeholderScreen, placeholderSlice } from '../placeholders';
import { cardAccountLimitsScreen } from './cardAccountLimitsScreenSlice';
import { cardReplicaReducer, cardReplicaTypes } from './cardService/cardReplicaSlice';

export const slices = {
  cardAccountLimitsScreen,
  accountToCard: placeholderSlice,
  cardReplica: cardReplicaReducer,
};

export const workers = {
  *cardReplica() {
    yield watchLatest(
      cardReplicaTypes.SAGAS_HANDLE_REPLICA_REASONS,
      lazyWorker(() => import('./cardService/cardReplicaSagas'), 'fetchReplicaReasons'),
    );
  },
} satisfies Workers;

export const screens = {
  cardAccountLimits: () => import('./CardAccountLimitsScreen'),
  changeAccName: () => import('./RenamePage'),
  changeCardName: () => import('./RenamePage'),
  accountInfo: () => import('./AccountInfo'),
  AccountsListScreen: () => import('./lists/AccountListScreen'),
  CardListScreen: () => import('./lists/CardListScreen'),
  accountList: () => import('./Accounts'),
  cardListScreen: () => import('./Card'),

  blockCard: placeholderScreen,
  renewAndReplicaConfirm: placeholderScreen,
  renewAndReplica: placeholderScreen,
  cardInfo: placeholderScreen,
  changeAccPassword: placeholderScreen,
  accountToCardList: placeholderScreen,
  addableAccountList: placeholderScreen,
  setAsDefaultAccount: placeholderScreen,
  removeAccountFromCard: placeholderScreen,
  addAccountToCard: placeholderScreen,
} satisfies Screens;
