import { combineReducers, type Reducer } from 'redux';
import * as counter from '../domain/counter/register';
import * as login from '../screen/login/register';
import * as core from '../state/core';
import type { Action } from '../state/sliceReducer';
import { isRestoring, restorable } from './persistor';
import { type RootState, rootReducer } from './rootReducer';

/** Only the slices that the login page reads and the persistor brings back. */
const firstReducer = restorable(
  combineReducers({ ...core.slices, ...login.slices, ...counter.slices }) as Reducer as Reducer<RootState>,
);

let initialState: RootState | undefined;

/** Whoever reads another slice finds it all the same: the other features' code runs then. */
const withOthers = (first: RootState) =>
  new Proxy(first, {
    get(_, slice: keyof RootState) {
      if (slice in first) return first[slice];
      initialState ??= rootReducer(undefined, { type: 'INIT' });
      return initialState[slice];
    },
  });

/** The root reducer, but the first page appears before most features have run: they join at the first action. */
export const appReducer: Reducer<RootState, Action> = (state, action) =>
  !state || isRestoring(action) ? withOthers(firstReducer(state, action)) : rootReducer(state, action);
