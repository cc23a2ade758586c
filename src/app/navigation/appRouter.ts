import type { NavigationAction, NavigationState, Router } from '@react-navigation/native';

type Opening = { name: string; params?: object };

/**
 * How every navigator of the app answers a request: a page that is open already is returned to instead of
 * being opened twice, a tab that is opened without parameters keeps those it had, and whoever takes a reset
 * comes to the front, so that after a logout nothing stays on top of the login page. Each opening brings
 * parameters of its own, by which a page can tell it from a way back.
 */
export const appRouter = <State extends NavigationState, Action extends NavigationAction>(
  original: Router<State, Action>,
): Partial<Router<State, Action>> => ({
  getStateForAction(state, action, options) {
    if (action.type !== 'NAVIGATE') return original.getStateForAction(state, action, options);
    const { name, params } = action.payload as Opening;
    const tab = original.type === 'stack' ? undefined : state.routes.find((route) => route.name === name);
    const payload = { ...action.payload, params: params ?? tab?.params ?? {}, pop: true };
    return original.getStateForAction(state, { ...action, payload }, options);
  },
  shouldActionChangeFocus: (action) => action.type === 'RESET' || original.shouldActionChangeFocus(action),
});
