import { applyMiddleware, legacy_createStore as createStore, type Middleware } from 'redux';
import createSagaMiddleware from 'redux-saga';
import { type ThunkDispatch, thunk } from 'redux-thunk';
import type { Action } from '../state/sliceReducer';
import { muteStoppedWorkers } from '../state/workers';
import { deafThunks } from './deafThunks';
import { createPersistor, restorable } from './persistor';
import { type RootState, rootReducer } from './rootReducer';
import { root } from './rootWorker';

const sagaMiddleware = createSagaMiddleware({ effectMiddlewares: [muteStoppedWorkers] });
export const appMiddleware = [sagaMiddleware, deafThunks, thunk] as const;

/** The effect workers listen from the first action on. The first page appears without any. */
const wakeWorkers: Middleware = () => {
  let areAwake = false;
  return (next) => (action) => {
    if (!areAwake) {
      areAwake = true;
      sagaMiddleware.run(root);
    }
    return next(action);
  };
};

const store = createStore(restorable(rootReducer), undefined, applyMiddleware(wakeWorkers, ...appMiddleware));

export type { RootState };
export type AppDispatch = ThunkDispatch<RootState, undefined, Action>;
export type AppThunk<Result = void> = (dispatch: AppDispatch, getState: () => RootState) => Result;

/** The one store of the app, with a persistor that begins at once to restore what the last start kept. */
export const createAppStore = () => ({ store, persistor: createPersistor(store) });
