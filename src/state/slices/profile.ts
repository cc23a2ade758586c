import type { Profile } from '@/api/answers/profile';
import { type ActionOptions, actionCreator } from '../actionCreator';
import { createReduxConstant } from '../createReduxConstant';
import { PROFILE_SWITCHED } from '../lifetime';
import { sliceReducer } from '../sliceReducer';

const name = createReduxConstant('PROFILE');

export const profileTypes = {
  SET_USER_PROFILE: name('SET_USER_PROFILE'),
  SAGAS_SET_USER_PROFILE: name('SAGA_SET_USER_PROFILE'),
  SAGAS_RUN_PROFILE_SIDE_EFFECTS: PROFILE_SWITCHED,
  LOADING: name('LOADING'),
  GET_USER_PROFILE: name('GET_USER_PROFILE'),
  SAGAS_GET_USER_PROFILE: name('SAGA_GET_USER_PROFILE'),
  SET_CURRENT_CUSTOMER_PROFILE: name('SET_CURRENT_CUSTOMER_PROFILE'),
  SAGAS_SET_CURRENT_CUSTOMER_PROFILE: name('SAGA_SET_CURRENT_CUSTOMER_PROFILE'),
  CHANGE_PROFILE_STATE: name('CHANGE_PROFILE_STATE'),
};

/** The person or company for whom the customer acts. Until the bank has answered: no company. */
export type CurrentCustomer = Partial<Profile> & Pick<Profile, 'commercialCustomerId'>;

const initialState = {
  /** Who has logged in, as typed: it names the customer until the bank does. */
  loginName: '',
  /** All that the customer may act for. */
  customers: [] as Profile[],
  currentCustomer: { commercialCustomerId: null } as CurrentCustomer,
  loading: false,
  /** Whether the list of profiles is open under the toolbar. */
  showProfiles: false,
};

type State = typeof initialState;

export const profileActions = {
  /** Replaces these fields of the slice. */
  setUserProfile: actionCreator<Partial<State>>(
    profileTypes.SET_USER_PROFILE,
    profileTypes.SAGAS_SET_USER_PROFILE,
  ),
  setLoading: actionCreator<boolean>(profileTypes.LOADING),
  /** With `{ sagas: true }` the profiles are loaded from the bank. */
  getUserProfile: (_?: unknown, options?: ActionOptions) => ({
    type: options?.sagas ? profileTypes.SAGAS_GET_USER_PROFILE : profileTypes.GET_USER_PROFILE,
  }),
  /** With `{ sagas: true }` the whole app acts for this profile from now on. */
  setCurrentProfile: actionCreator<CurrentCustomer>(
    profileTypes.SET_CURRENT_CUSTOMER_PROFILE,
    profileTypes.SAGAS_SET_CURRENT_CUSTOMER_PROFILE,
  ),
  /** Ends the former profile's slices and sagas, and loads the data of the current one. */
  runProfileSideEffects: () => ({ type: profileTypes.SAGAS_RUN_PROFILE_SIDE_EFFECTS }),
  changeShowProfile: actionCreator<boolean>(profileTypes.CHANGE_PROFILE_STATE),
};

/** Drops empty fields: a refusal of the bank may have them all, with nothing in them. */
const givenOf = <Fields extends object>(fields: Fields) =>
  Object.fromEntries(Object.entries(fields).filter(([, value]) => value !== null && value !== undefined));

export const profileReducer = sliceReducer<State>(
  initialState,
  {
    [profileTypes.SET_USER_PROFILE]: (_, fields: Partial<State>) => givenOf(fields),
    [profileTypes.LOADING]: 'loading',
    [profileTypes.SET_CURRENT_CUSTOMER_PROFILE]: 'currentCustomer',
    [profileTypes.CHANGE_PROFILE_STATE]: 'showProfiles',
  },
  { lasts: 'login' },
);

/** The login page sets it. The first opening of the profile menu after that loads the profiles anew. */
export const profileMenu = { isThisFirstTimeShowProfile: false };
