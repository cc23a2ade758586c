import { applyMiddleware, legacy_createStore as createStore } from 'redux';
import createSagaMiddleware from 'redux-saga';
import { type ThunkDispatch, thunk } from 'redux-thunk';
import type { Action } from '../state/sliceReducer';
import { createPersistor, restorable } from './persistor';
import { type RootState, rootReducer } from './rootReducer';
import { root } from './rootWorker';

const sagaMiddleware = createSagaMiddleware();
export const appMiddleware = [sagaMiddleware, thunk] as const;

const store = createStore(restorable(rootReducer), undefined, applyMiddleware(...appMiddleware));
sagaMiddleware.run(root);

export type { RootState };
export type AppDispatch = ThunkDispatch<RootState, undefined, Action>;
export type AppThunk<Result = void> = (dispatch: AppDispatch, getState: () => RootState) => Result;

/** The one store of the app, with a persistor that begins at once to restore what the last start kept. */
export const createAppStore = () => ({ store, persistor: createPersistor(store) });
