import { cardReplicaReducer, cardReplicaTypes } from '../../state/cardReplica';
import type { Screens, Workers } from '../../state/register';
import { RESET_FACTORY } from '../../state/sliceReducer';
import { lazyWorker, stoppedBy, watchLatest } from '../../state/workers';
import { placeholderScreen, placeholderSlice } from '../placeholders';

export const slices = {
  accountToCard: placeholderSlice,
  cardReplica: cardReplicaReducer,
};

export const workers = {
  *cardReplica() {
    yield watchLatest(
      cardReplicaTypes.SAGAS_HANDLE_REPLICA_REASONS,
      stoppedBy(
        [RESET_FACTORY],
        lazyWorker(() => import('./cardReplicaSagas'), 'fetchReplicaReasons'),
      ),
    );
  },
} satisfies Workers;

export const screens = {
  blockCard: placeholderScreen('blockCard'),
  renewAndReplicaConfirm: placeholderScreen('renewAndReplicaConfirm'),
  renewAndReplica: placeholderScreen('renewAndReplica'),
  cardInfo: placeholderScreen('cardInfo'),
  changeAccPassword: placeholderScreen('changeAccPassword'),
  accountToCardList: placeholderScreen('accountToCardList'),
  addableAccountList: placeholderScreen('addableAccountList'),
  setAsDefaultAccount: placeholderScreen('setAsDefaultAccount'),
  removeAccountFromCard: placeholderScreen('removeAccountFromCard'),
  addAccountToCard: placeholderScreen('addAccountToCard'),
} satisfies Screens;
