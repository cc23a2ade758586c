import { race, take } from 'redux-saga/effects';
import { pickerActionTypes } from '@/domain/pickers/pickerSlice';
import { PROFILE_SWITCHED } from '@/state/lifetime';
import type { Action } from '@/state/sliceReducer';
import { lazyWorker, watchEvery, watchLatest } from '@/state/workers';

const lazily = (name: keyof typeof import('./sagas')) => lazyWorker(() => import('./sagas'), name);

const loads: Record<string, ReturnType<typeof lazily>> = {
  [pickerActionTypes.SAGAS_SET_DESTINATION]: lazily('fetchDestinations'),
  [pickerActionTypes.SAGAS_BOOK_CHANGED]: lazily('renewDestinations'),
  [PROFILE_SWITCHED]: lazily('fetchNewDestination'),
};

/** Ends with its answer, or with the empty one by which the picker gives it up. */
function* inquire(action: Action) {
  yield race([take(pickerActionTypes.SET_INQUIRY_ITEM), lazily('getInquiry')(action)]);
}

export function* networkListeners() {
  // Together, so that an older book never comes after a newer one.
  yield watchLatest(
    ({ type }) => type in loads,
    (action: Action) => loads[action.type](action),
  );
  yield watchLatest(pickerActionTypes.SAGAS_GET_INQUIRY, inquire);
  // What was sent to the bank has to be heard out, even if the next one follows.
  yield watchEvery(pickerActionTypes.SAGAS_REMOVE_DESTINATION, lazily('removeDestination'));
  yield watchEvery(pickerActionTypes.SAGAS_SUBMIT_ADD_ITEM, lazily('submitAddItem'));
}
