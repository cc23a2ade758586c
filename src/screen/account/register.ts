/*
 * Gathers what the account pages add to the app: slices for the store, a worker for its sagas, and
 * pages by their route names. Slices are imported directly, while the sagas and pages stand behind
 * import() and load when first needed.
 */
import type { Screens, Workers } from '@/state/register';
import { lazyWorker, watchLatest } from '@/state/workers';
import { cardAccountLimitsScreen } from './cardAccountLimitsScreenSlice';
import { accountToCard } from './cardService/accountToCardSlice';
import { cardReplicaReducer, cardReplicaTypes } from './cardService/cardReplicaSlice';

export const slices = {
  cardAccountLimitsScreen,
  accountToCard,
  cardReplica: cardReplicaReducer,
};

export const workers = {
  *cardReplica() {
    // The action type comes from the slice, which is loaded anyway, so waiting for it doesn't pull
    // in the module of the sagas.
    yield watchLatest(
      cardReplicaTypes.SAGAS_HANDLE_REPLICA_REASONS,
      lazyWorker(() => import('./cardService/cardReplicaSagas'), 'fetchReplicaReasons'),
    );
  },
} satisfies Workers;

export const screens = {
  cardAccountLimits: () => import('./CardAccountLimitsScreen'),
  changeAccName: () => import('./RenamePage'),
  // Accounts and cards are renamed on the same page, under two routes.
  changeCardName: () => import('./RenamePage'),
  accountInfo: () => import('./AccountInfo'),
  AccountsListScreen: () => import('./lists/AccountListScreen'),
  CardListScreen: () => import('./lists/CardListScreen'),
  accountList: () => import('./Accounts'),
  // Differs from CardListScreen just by its first letter, yet opens another page.
  cardListScreen: () => import('./Card'),

  blockCard: () => import('./cardService/BlockCard'),
  renewAndReplicaConfirm: () => import('./cardService/RenewAndReplicaConfirm'),
  renewAndReplica: () => import('./cardService/RenewAndReplica'),
  cardInfo: () => import('./cardService/CardInfo'),
  changeAccPassword: () => import('./cardService/ChangeAccPassword'),
  accountToCardList: () => import('./cardService/AccountToCardList'),
  addableAccountList: () => import('./cardService/AddableAccountList'),
  setAsDefaultAccount: () => import('./cardService/SetAsDefaultAccount'),
  removeAccountFromCard: () => import('./cardService/RemoveAccount'),
  addAccountToCard: () => import('./cardService/AddAccountToCard'),
} satisfies Screens;
