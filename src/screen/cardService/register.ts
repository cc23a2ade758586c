/*
 * Registers the card service pages, all on `placeholderScreen`, with two slices and one worker.
 * The worker joins the action type from the replica slice to a saga that is loaded on demand.
 */
import type { Screens, Workers } from '../../state/register';
import { cardReplicaReducer, cardReplicaTypes } from '../../state/slices/cardReplica';
import { lazyWorker, untilLogout, watchLatest } from '../../state/workers';
import { placeholderScreen, placeholderSlice } from '../placeholders';

export const slices = {
  accountToCard: placeholderSlice,
  cardReplica: cardReplicaReducer,
};

export const workers = {
  *cardReplica() {
    // The import is wrapped in a function, so registering does not load the sagas. The export is
    // named by a string, so renaming `fetchReplicaReasons` means changing it here too.
    yield watchLatest(
      cardReplicaTypes.SAGAS_HANDLE_REPLICA_REASONS,
      untilLogout(lazyWorker(() => import('./cardReplicaSagas'), 'fetchReplicaReasons')),
    );
  },
} satisfies Workers;

export const screens = {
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
