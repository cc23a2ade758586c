import { isAction, type Middleware } from 'redux';
import { ends } from '@/state/lifetime';

type Dispatch = (action: unknown) => unknown;
type Thunk = (dispatch: Dispatch, getState: () => unknown) => unknown;

const isThunk = (action: unknown): action is Thunk => typeof action === 'function';
const isEnding = (action: unknown) => isAction(action) && ends('profile', action.type);

/** The result of a thunk that isn't started, since it would ask the bank in another customer's name. */
function unstarted() {
  const failure = Promise.reject(new Error('The profile that this was meant for has been left'));
  failure.catch(() => {});
  return failure;
}

/**
 * After a logout or a profile switch, whatever an older thunk dispatches is dropped, unless that thunk made the switch
 * itself. It runs on to its end, so its caller still gets the result, but it stores nothing and starts no other thunk.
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
