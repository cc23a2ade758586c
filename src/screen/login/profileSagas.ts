import { put } from 'redux-saga/effects';
import { bankApi } from '@/api/bankApi';
import { type CurrentCustomer, profileActions } from '@/state/slices/profile';
import { workflowActions } from '@/state/slices/workflow';
import { ask, reportFault } from '@/state/workers';
import { secureStorage } from '@/storage';

type CustomerId = CurrentCustomer['commercialCustomerId'];

const ProfileServiceProvider = {
  getUserProfiles: async () => (await bankApi.getUserProfiles()).data,
};

/** For which company requests are sent, if for any. */
const getCId = async (): Promise<CustomerId> => (await secureStorage.getItem('cId')) || null;

/** Holds at once. That the phone may be slow or fail to keep it matters to no request. */
const setCId = (id: CustomerId) => {
  secureStorage.setItem('cId', id).catch(() => {});
};

/** Loads the customer's profiles. A profile that was chosen meanwhile stays the current one. */
export function* fetchUserProfile() {
  yield put(profileActions.setLoading(true));
  try {
    const before = yield* ask(getCId);
    const answer = yield* ask(ProfileServiceProvider.getUserProfiles);
    const { isSuccessful, message, extendedMessage, errorCode, currentCustomer, ...others } = answer;
    const cId = yield* ask(getCId);
    const company = currentCustomer?.commercialCustomerId;
    if (cId === before && company && company !== cId) setCId(company);
    yield put(profileActions.setUserProfile(cId === before ? { ...others, currentCustomer } : others));
  } catch (failure) {
    reportFault(failure);
  }
  yield put(profileActions.setLoading(false));
}

/** From here on the whole app acts for the chosen profile. */
export function* setCurrentCustomerAndGetDependedItems({
  payload,
}: ReturnType<typeof profileActions.setCurrentProfile>) {
  yield put(profileActions.setCurrentProfile(payload));
  setCId(payload.commercialCustomerId);
  yield put(profileActions.runProfileSideEffects());
  yield put(workflowActions.getNotificationCount(null, { sagas: true }));
}
