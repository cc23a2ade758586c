import type { CompanyDetails, PersonDetails } from '../../api/answers/profile';
import type { HttpFailure } from '../../api/http';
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
import { PROFILE_SWITCHED } from '../lifetime';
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
export const drawerMenuReducer = sliceReducer(
  initialState,
  {
    [SET_LOGIN_USERNAME]: () => ({ notificationCount: 0 }),
    [GET_NOTIFICATION_COUNT]: 'notificationCount',
    [GET_PROFILES_DETAILS_LOADING]: () => ({ getProfileDetailsLoading: true }),
    [GET_PROFILES_DETAILS_SUCCESS]: (_, profileDetails: State['profileDetails']) => ({
      profileDetails,
      getProfileDetailsLoading: false,
    }),
    [GET_PROFILES_DETAILS_FAILURE]: (_, getProfileDetailsError: State['getProfileDetailsError']) => ({
      getProfileDetailsError,
      getProfileDetailsLoading: false,
    }),
    [GET_PROFILES_DETAILS_HIDE_ERROR]: () => ({ getProfileDetailsError: null }),
    [CLEAR_DRAWER_DATA]: () => initialState,
    // Messages go to whoever has logged in; the details are a profile's.
    [PROFILE_SWITCHED]: ({ notificationCount }) => ({ ...initialState, notificationCount }),
  },
  { lasts: 'login' },
);

export const clearDrawerData = () => ({ type: CLEAR_DRAWER_DATA });
export const hideProfileErrorModal = () => ({ type: GET_PROFILES_DETAILS_HIDE_ERROR });

/** Fails with what is then in `getProfileDetailsError`. */
export const getProfileDetails = (kind: 'user' | 'company') => async (dispatch: AppDispatch) => {
  dispatch({ type: GET_PROFILES_DETAILS_LOADING });
  try {
    const { bankApi } = await import('../../api/bankApi');
    const { isSuccessful, extendedMessage, ...details } = (await bankApi.getProfileDetails(kind)).data;
    if (!isSuccessful) throw extendedMessage;
    dispatch({ type: GET_PROFILES_DETAILS_SUCCESS, payload: details });
  } catch (reason) {
    dispatch({ type: GET_PROFILES_DETAILS_FAILURE, payload: reason });
    throw reason;
  }
};
