import { isAction, type Middleware } from 'redux';
import { ends } from '../state/lifetime';

type Dispatch = (action: unknown) => unknown;
type Thunk = (dispatch: Dispatch, getState: () => unknown) => unknown;

const isThunk = (action: unknown): action is Thunk => typeof action === 'function';
const isEnding = (action: unknown) => isAction(action) && ends('profile', action.type);

/** It would ask the bank in another's name. Whoever waits for it hears so; nobody has to wait. */
function unstarted() {
  const failure = Promise.reject(new Error('The profile that this was meant for has been left'));
  failure.catch(() => {});
  return failure;
}

/**
 * A thunk's `dispatch` goes deaf at a logout or a profile switch, unless it raised that itself. The thunk
 * runs on to its end, so its caller still gets the result, but it stores nothing and starts no other thunk.
 */
export const deafThunks: Middleware = () => {
  let endings = 0;

  const guarded =
    (thunk: Thunk): Thunk =>
    (dispatch, getState) => {
      let known = endings;
      const ownDispatch: Dispatch = (action) => {
        if (known !== endings) return isThunk(action) ? unstarted() : action;
        if (isThunk(action)) return action(ownDispatch, getState);
        if (isEnding(action)) known += 1;
        return dispatch(action);
      };
      return thunk(ownDispatch, getState);
    };

  return (next) => (action) => {
    if (isEnding(action)) endings += 1;
    return next(isThunk(action) ? guarded(action) : action);
  };
};
