import { combineReducers, type Reducer } from 'redux';
import * as counter from '@/domain/counter/register';
import * as login from '@/screen/login/register';
import * as core from '@/state/core';
import type { Action } from '@/state/sliceReducer';
import { isRestoring, restorable } from './persistor';
import { type RootState, rootReducer } from './rootReducer';

/** Only the slices that the login page reads or the persistor restores. */
const firstReducer = restorable(
  combineReducers({ ...core.slices, ...login.slices, ...counter.slices }) as Reducer as Reducer<RootState>,
);

let initialState: RootState | undefined;

/** The other slices are made when one of them is read, which runs the other features' code. */
const withOthers = (first: RootState) =>
  new Proxy(first, {
    get(_, slice: keyof RootState) {
      if (slice in first) return first[slice];
      initialState ??= rootReducer(undefined, { type: 'INIT' });
      return initialState[slice];
    },
  });

/** The root reducer. To show the login page sooner, most features' code runs only at the first action. */
export const appReducer: Reducer<RootState, Action> = (state, action) =>
  !state || isRestoring(action) ? withOthers(firstReducer(state, action)) : rootReducer(state, action);
