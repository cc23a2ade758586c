import { applyMiddleware, legacy_createStore as createStore, type Middleware } from 'redux';
import createSagaMiddleware from 'redux-saga';
import { type ThunkDispatch, thunk } from 'redux-thunk';
import type { Action } from '@/state/sliceReducer';
import { muteStoppedWorkers } from '@/state/workers';
import { appReducer } from './appReducer';
import { deafThunks } from './deafThunks';
import { createPersistor, isRestoring } from './persistor';
import type { RootState } from './rootReducer';
import { root } from './rootWorker';

/** Starts the sagas at the first action: the login page needs none, and appears sooner without them. */
const effectWorkers: Middleware = (api) => (next) => {
  let toWorkers: typeof next | undefined;
  return (action) => {
    if (isRestoring(action)) return next(action);
    if (!toWorkers) {
      const sagaMiddleware = createSagaMiddleware({ effectMiddlewares: [muteStoppedWorkers] });
      toWorkers = sagaMiddleware(api)(next);
      sagaMiddleware.run(root);
    }
    return toWorkers(action);
  };
};

export const appMiddleware = [effectWorkers, deafThunks, thunk] as const;

const store = createStore(appReducer, undefined, applyMiddleware(...appMiddleware));

export type { RootState };
export type AppDispatch = ThunkDispatch<RootState, undefined, Action>;
export type AppThunk<Result = void> = (dispatch: AppDispatch, getState: () => RootState) => Result;

/** The app's only store, with a persistor that at once begins to restore what the last start saved. */
export const createAppStore = () => ({ store, persistor: createPersistor(store) });
