import type { PinStatus } from '@/commons/ktv/PinRequest';
import {
  DASHBOARD_HARIM_LOADING,
  DASHBOARD_HARIM_READY,
  DASHBOARD_HARIM_WAIT_REPEAT,
  HARIM_ACC_LOADING,
  HARIM_ACC_READY,
  HARIM_ACC_WAIT_REPEAT,
  HARIM_LOADING,
  HARIM_READY,
  HARIM_WAIT_REPEAT,
} from '@/state/actionTypes';
import { PROFILE_SWITCHED, RESET_FACTORY } from '@/state/lifetime';
import { sliceReducer } from '@/state/sliceReducer';

/** The action types of one kind of request for a PIN by SMS. */
export type Phases = { loading: string; accepted: string; ready: string };

export const ofCard: Phases = { loading: HARIM_LOADING, accepted: HARIM_WAIT_REPEAT, ready: HARIM_READY };

export const ofAccount: Phases = {
  loading: HARIM_ACC_LOADING,
  accepted: HARIM_ACC_WAIT_REPEAT,
  ready: HARIM_ACC_READY,
};

export const ofCounter: Phases = {
  loading: DASHBOARD_HARIM_LOADING,
  accepted: DASHBOARD_HARIM_WAIT_REPEAT,
  ready: DASHBOARD_HARIM_READY,
};

/** A slice with one status for each kind of request. */
function statusSlice<Field extends string>(kinds: Record<Field, Phases>) {
  type State = Record<Field, PinStatus>;
  const fields = Object.keys(kinds) as Field[];
  const each = (statusOf: (field: Field) => PinStatus) =>
    Object.fromEntries(fields.map((field) => [field, statusOf(field)])) as State;

  // A request that a logout or a profile switch cuts off never ends. A wait is the bank's, and goes on.
  const cutOff = (state: State) => each((field) => (state[field] === 'loading' ? 'init' : state[field]));
  const handlers: Record<string, (state: State) => State> = {
    [RESET_FACTORY]: cutOff,
    [PROFILE_SWITCHED]: cutOff,
  };
  for (const field of fields) {
    const { loading, accepted, ready } = kinds[field];
    handlers[loading] = (state) => ({ ...state, [field]: 'loading' });
    handlers[accepted] = (state) => ({ ...state, [field]: Date.now() });
    handlers[ready] = (state) => ({ ...state, [field]: 'init' });
  }
  const initialState = each(() => 'init');
  return sliceReducer(initialState, handlers, { lasts: 'app' });
}

export const harimReducer = statusSlice({ status: ofCard, status_acc: ofAccount });

export const dashboardHarimReducer = statusSlice({ status: ofCounter });
