/*
 * Defines the actions and the state slice for reordering cards and accounts. `updatePriority`
 * starts the worker with its payload, and the worker reports back through `setLoading`, the only
 * action that this reducer stores.
 */
import type { DisplayItem } from '@/api/answers/display';
import { actionCreator } from '@/state/actionCreator';
import { createReduxConstant } from '@/state/createReduxConstant';
import { sliceReducer } from '@/state/sliceReducer';

const name = createReduxConstant('CARD_ACCOUNT_MANAGEMENT');

export const managementTypes = {
  SET_LOADING: name('SET_LOADING'),
  SAGAS_UPDATE_PRIORITY: name('SAGAS_UPDATE_PRIORITY'),
};

/**
 * Carries a callback, so it is meant for the worker and stays out of the state.
 */
export type PriorityUpdate = {
  type: DisplayItem['type'];
  sourceId: number;
  /** The item whose place the source takes. */
  destinationId: number;
  /** Takes the new order back. */
  onFailure: () => void;
};

export const managementActions = {
  setLoading: actionCreator<boolean>(managementTypes.SET_LOADING),
  updatePriority: actionCreator<PriorityUpdate>(managementTypes.SAGAS_UPDATE_PRIORITY),
};

export const cardAccountManagement = sliceReducer(
  { loading: false },
  { [managementTypes.SET_LOADING]: 'loading' },
  { lasts: 'profile' },
);
