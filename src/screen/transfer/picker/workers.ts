import { pickerActionTypes } from '@/domain/pickers/pickerSlice';
import { PROFILE_SWITCHED } from '@/state/lifetime';
import { lazyWorker, watchEvery, watchLatest } from '@/state/workers';

const lazily = (name: keyof typeof import('./sagas')) => lazyWorker(() => import('./sagas'), name);

export function* networkListeners() {
  yield watchLatest(pickerActionTypes.SAGAS_SET_DESTINATION, lazily('fetchDestinations'));
  yield watchLatest(PROFILE_SWITCHED, lazily('fetchNewDestination'));
  yield watchLatest(pickerActionTypes.SAGAS_GET_INQUIRY, lazily('getInquiry'));
  // What was sent to the bank has to be heard out, even if the next one follows.
  yield watchEvery(pickerActionTypes.SAGAS_REMOVE_DESTINATION, lazily('removeDestination'));
  yield watchEvery(pickerActionTypes.SAGAS_SUBMIT_ADD_ITEM, lazily('submitAddItem'));
}
