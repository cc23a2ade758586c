import type { CompanyDetails, PersonDetails } from '@/api/answers/profile';
import {
  CLEAR_DRAWER_DATA,
  GET_NOTIFICATION_COUNT,
  GET_PROFILES_DETAILS_FAILURE,
  GET_PROFILES_DETAILS_LOADING,
  GET_PROFILES_DETAILS_SUCCESS,
  SET_LOGIN_USERNAME,
} from '../actionTypes';
import { attempt, extendedMessageOrSilence } from '../askBank';
import { PROFILE_SWITCHED } from '../lifetime';
import { sliceReducer } from '../sliceReducer';

type State = {
  /** Unread messages. */
  notificationCount: number;
  profileDetails: Partial<PersonDetails & CompanyDetails>;
};

const initialState: State = {
  notificationCount: 0,
  profileDetails: {},
};

/** What the older pages know of the customer. */
export const drawerMenuReducer = sliceReducer(
  initialState,
  {
    [SET_LOGIN_USERNAME]: () => ({ notificationCount: 0 }),
    [GET_NOTIFICATION_COUNT]: 'notificationCount',
    [GET_PROFILES_DETAILS_LOADING]: () => ({ profileDetails: {} }),
    [GET_PROFILES_DETAILS_SUCCESS]: 'profileDetails',
    [CLEAR_DRAWER_DATA]: () => initialState,
    // Messages go to whoever has logged in; the details are a profile's.
    [PROFILE_SWITCHED]: ({ notificationCount }) => ({ ...initialState, notificationCount }),
  },
  { lasts: 'login' },
);

export const clearDrawerData = () => ({ type: CLEAR_DRAWER_DATA });

/** Gives the text of a failure; an empty one is not to be told. */
export const getProfileDetails = (kind: 'user' | 'company') =>
  attempt(
    [GET_PROFILES_DETAILS_LOADING, GET_PROFILES_DETAILS_SUCCESS, GET_PROFILES_DETAILS_FAILURE],
    async () => (await import('@/api/bankApi')).bankApi.getProfileDetails(kind),
    ({ isSuccessful, extendedMessage, ...details }) => details,
    extendedMessageOrSilence,
  );
