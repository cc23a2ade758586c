import type { CompanyDetails, PersonDetails } from '../../api/answers/profile';
import type { HttpFailure } from '../../api/http';
import { secureStorage } from '../../storage';
import type { AppDispatch } from '../../store';
import {
  CLEAR_DRAWER_DATA,
  GET_NOTIFICATION_COUNT,
  GET_PROFILES_DETAILS_FAILURE,
  GET_PROFILES_DETAILS_HIDE_ERROR,
  GET_PROFILES_DETAILS_LOADING,
  GET_PROFILES_DETAILS_SUCCESS,
  SET_LOGIN_USERNAME,
} from '../actionTypes';
import { sliceReducer } from '../sliceReducer';

type State = {
  /** Unread messages. */
  notificationCount: number;
  profileDetails: Partial<PersonDetails & CompanyDetails>;
  getProfileDetailsLoading: boolean;
  /** The bank's text, or why there is none. */
  getProfileDetailsError: string | HttpFailure | null;
};

const initialState: State = {
  notificationCount: 0,
  profileDetails: {},
  getProfileDetailsLoading: false,
  getProfileDetailsError: null,
};

/** What the older pages know of the customer. */
export const drawerMenuReducer = sliceReducer(initialState, {
  [SET_LOGIN_USERNAME]: () => ({ notificationCount: 0 }),
  [GET_NOTIFICATION_COUNT]: 'notificationCount',
  [GET_PROFILES_DETAILS_LOADING]: () => ({ getProfileDetailsLoading: true }),
  [GET_PROFILES_DETAILS_SUCCESS]: (_, profileDetails) => ({
    profileDetails,
    getProfileDetailsLoading: false,
  }),
  [GET_PROFILES_DETAILS_FAILURE]: (_, getProfileDetailsError) => ({
    getProfileDetailsError,
    getProfileDetailsLoading: false,
  }),
  [GET_PROFILES_DETAILS_HIDE_ERROR]: () => ({ getProfileDetailsError: null }),
  [CLEAR_DRAWER_DATA]: () => initialState,
});

export const clearDrawerData = () => ({ type: CLEAR_DRAWER_DATA });
export const hideProfileErrorModal = () => ({ type: GET_PROFILES_DETAILS_HIDE_ERROR });

/** Changes with each login and with each choice of a profile. */
export const whoAsks = async () =>
  JSON.stringify([await secureStorage.getItem('guid'), await secureStorage.getItem('cId')]);

/** Fails with what is then in `getProfileDetailsError`. */
export const getProfileDetails = (kind: 'user' | 'company') => async (dispatch: AppDispatch) => {
  dispatch({ type: GET_PROFILES_DETAILS_LOADING });
  const asker = await whoAsks();
  const tell = async (type: string, payload: unknown) => {
    if (asker === (await whoAsks())) dispatch({ type, payload });
  };
  try {
    const { bankApi } = await import('../../api/bankApi');
    const { isSuccessful, extendedMessage, ...details } = (await bankApi.getProfileDetails(kind)).data;
    if (!isSuccessful) throw extendedMessage;
    await tell(GET_PROFILES_DETAILS_SUCCESS, details);
  } catch (reason) {
    await tell(GET_PROFILES_DETAILS_FAILURE, reason);
    throw reason;
  }
};
