/*
 * Starts lazily loaded sagas in response to transfer-money actions, and gives up on an answer once
 * the destination it was asked for has changed. The root saga forks a loop that compares the
 * picker's destination key with the last one and puts a change action. Workers wrapped in `until`
 * race their request against such changes, and the requests themselves are reached through a
 * dynamic import.
 */
import { fork, put, race, take } from 'redux-saga/effects';
import {
  transferMoneyActions as actions,
  transferMoneyTypes as types,
} from '@/domain/operation/transferMoney/transferMoneySlice';
import { whileLoading } from '@/domain/operation/transferMoney/whileLoading';
import { pickerActionTypes } from '@/domain/pickers/pickerSlice';
import { BOOK_CHANGES } from '@/domain/pickers/savedEntries';
import { TRANSFER_BEGUN } from '@/state/actionTypes';
import type { Action } from '@/state/sliceReducer';
import { lazyWorker, read, watchFirst, watchLatest } from '@/state/workers';

const lazily = (name: keyof typeof import('./transferMoneySagas')) =>
  lazyWorker(() => import('./transferMoneySagas'), name);

/** An answer belongs to its question: the saga stops as soon as one of these actions takes that away. */
const until = (stoppers: string[], worker: (action: Action) => Iterable<unknown>) =>
  function* run(action: Action) {
    // The take comes first, so it is already listening when the worker starts. Whichever side ends
    // first wins, and redux-saga cancels the other.
    yield race([take([types.DESTINATION_CHANGED, ...stoppers]), worker(action)]);
  };

/** Tells when the picker holds another destination, whoever has chosen or cleared it. */
function* followDestination() {
  const { SET_SELECTED_TRANSFER_DESTINATION, CLEAR_SELECTED_TRANSFER_DESTINATION, LOCAL_RESET } =
    pickerActionTypes;
  let former = '';
  while (true) {
    yield take([
      SET_SELECTED_TRANSFER_DESTINATION,
      CLEAR_SELECTED_TRANSFER_DESTINATION,
      LOCAL_RESET,
      TRANSFER_BEGUN,
      ...BOOK_CHANGES,
    ]);
    const { key } = yield* read(({ picker }) => picker.selectedTransferDestination);
    // An empty key is told each time, even after another empty one; a filled key only when it
    // differs. Keys 'a', 'a', '' give two puts: one for the first 'a' and one for ''.
    if (!key || key !== former) yield put(actions.destinationChanged(key));
    former = key;
  }
}

function* loadConfigOnce(action: Action) {
  const configs = yield* read(({ transferMoney }) => transferMoney.configs);
  // Null, undefined and {} all count as not loaded.
  if (Object.keys(configs ?? {}).length) return;
  // Who could pay without them goes on while they are asked for again.
  yield* whileLoading(configs ? 'smartPage' : 'rules', lazily('fetchConfig'))(action);
}

function* inquire(action: Action) {
  yield put(actions.setInquiry({ data: {} }));
  yield* until([], lazily('fetchInquiry'))(action);
}

const confirm = until(
  [
    types.SET_CONFIRM_TRANSACTION,
    pickerActionTypes.SET_SELECTED_TRANSFER_SOURCE,
    pickerActionTypes.CLEAR_SELECTED_TRANSFER_SOURCE,
  ],
  lazily('fetchConfirmTransaction'),
);

export function* networkListeners() {
  // Forked, because the loop never returns and a blocking call would keep the watchers below from
  // starting.
  yield fork(followDestination);
  yield watchFirst(types.SAGAS_SET_CONFIGS, loadConfigOnce, { lasts: 'login' });
  yield watchLatest(types.SAGAS_SET_MIN_MAX_VALUES, lazily('fetchMinAndMaxValues'), { lasts: 'login' });
  yield watchLatest(types.SAGAS_SET_INQUIRY, whileLoading('inquiry', inquire));
  yield watchLatest(
    types.SAGAS_SET_LOAN_STATUS,
    whileLoading('amount', until([], lazily('fetchLoanStatus'))),
  );
  yield watchLatest(types.SAGAS_SET_CONFIRM_TRANSACTION, whileLoading('smartPage', confirm));
}
