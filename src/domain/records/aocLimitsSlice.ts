import type { Limits } from '@/api/answers/accounts';
import type { Answer } from '@/api/rows';
import { type ActionOptions, actionCreator } from '@/state/actionCreator';
import { createReduxConstant } from '@/state/createReduxConstant';
import { sliceReducer } from '@/state/sliceReducer';

const name = createReduxConstant('DASHBOARD_AOC_LIMITS');
const loadingName = createReduxConstant('AOCLIMITS_LOADING');

export const aocLimitsActionTypes = {
  GET_AOC_LIMITS: name('GET_AOC_LIMITS'),
  SAGAS_GET_AOC_LIMITS: name('SAGA_GET_AOC_LIMITS'),
  SET_AOC_LIMITS: name('SET_AOC_LIMITS'),
  SAGAS_SET_AOC_LIMITS: name('SAGA_SET_AOC_LIMITS'),
  SET_AOC_LIMITS_LOADING: loadingName('SET_AOC_LIMITS_LOADING'),
  SAGAS_SET_AOC_LIMITS_LOADING: loadingName('SAGA_SET_AOC_LIMITS_LOADING'),
};

/** `serviceType` is the key of the service for which the limits are asked. */
export type LimitsQuestion = { aocNumber: string; serviceType: string; isCard: boolean };

/** The bank's whole answer; empty until there is one. */
type Stored = Answer<Limits> | [];

export const aocLimitsActions = {
  /** With `{ sagas: true }` the limits are loaded; nothing takes the plain action. */
  getAocLimits: actionCreator<LimitsQuestion>(
    aocLimitsActionTypes.GET_AOC_LIMITS,
    aocLimitsActionTypes.SAGAS_GET_AOC_LIMITS,
  ),
  setAocLimits: actionCreator<Stored>(
    aocLimitsActionTypes.SET_AOC_LIMITS,
    aocLimitsActionTypes.SAGAS_SET_AOC_LIMITS,
  ),
  setAocLimitsLoading: (payload: boolean, _options?: ActionOptions) => ({
    type: aocLimitsActionTypes.SET_AOC_LIMITS_LOADING,
    payload,
  }),
};

const initialState = { aocLimits: [] as Stored, aocLimitLoading: false };

export const aocLimits = sliceReducer(
  initialState,
  {
    // The saga's code may still be on its way, and the limits of another card or account would stand there.
    [aocLimitsActionTypes.SAGAS_GET_AOC_LIMITS]: () => ({ aocLimits: [] as Stored, aocLimitLoading: true }),
    [aocLimitsActionTypes.SET_AOC_LIMITS]: 'aocLimits',
    [aocLimitsActionTypes.SET_AOC_LIMITS_LOADING]: 'aocLimitLoading',
  },
  { lasts: 'profile' },
);
