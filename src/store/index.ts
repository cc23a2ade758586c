import { applyMiddleware, legacy_createStore as createStore, type Middleware } from 'redux';
import createSagaMiddleware from 'redux-saga';
import { type ThunkDispatch, thunk } from 'redux-thunk';
import type { Action } from '../state/sliceReducer';
import { muteStoppedWorkers } from '../state/workers';
import { appReducer } from './appReducer';
import { deafThunks } from './deafThunks';
import { createPersistor, isRestoring } from './persistor';
import type { RootState } from './rootReducer';
import { root } from './rootWorker';

/** The effect workers listen from the first action on. The first page appears without any. */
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

/** The one store of the app, with a persistor that begins at once to restore what the last start kept. */
export const createAppStore = () => ({ store, persistor: createPersistor(store) });
