import type { RenewalReasons } from '@/api/answers/cards';
import { actionCreator } from '@/state/actionCreator';
import { createReduxConstant } from '@/state/createReduxConstant';
import { sliceReducer } from '@/state/sliceReducer';

const name = createReduxConstant('DASHBOARD_CARD_REPLICA');

export const cardReplicaTypes = {
  HANDLE_REPLICA_REASONS: name('HANDLE_REPLICA_REASONS'),
  SAGAS_HANDLE_REPLICA_REASONS: name('SAGA_HANDLE_REPLICA_REASONS'),
  SET_LOADING: name('SET_LOADING'),
};

type Reasons = RenewalReasons['replicaReasons'];

export const cardReplicaActions = {
  /** With `{ sagas: true }` the reasons for replacing a card are loaded, whatever is given. */
  handleReplicaReasons: actionCreator<Reasons>(
    cardReplicaTypes.HANDLE_REPLICA_REASONS,
    cardReplicaTypes.SAGAS_HANDLE_REPLICA_REASONS,
  ),
  setLoading: actionCreator<boolean>(cardReplicaTypes.SET_LOADING),
};

/** The bank's reasons are the same for every customer: they outlive a logout. */
export const cardReplicaReducer = sliceReducer(
  { loading: false, reasons: [] as Reasons },
  { [cardReplicaTypes.HANDLE_REPLICA_REASONS]: 'reasons', [cardReplicaTypes.SET_LOADING]: 'loading' },
  { lasts: 'profile', keeps: ['reasons'] },
);
