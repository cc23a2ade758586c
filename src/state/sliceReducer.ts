import { createReduxConstant } from './createReduxConstant';

export const RESET_FACTORY = createReduxConstant('ROOT')('RESET_FACTORY');

export type Action<Payload = unknown> = { type: string; payload?: Payload };

/** What an action changes: the named field takes the payload, or a function tells the fields to replace. */
// biome-ignore lint/suspicious/noExplicitAny: each handler names the payload of its own action
type Handlers<State> = Record<string, keyof State | ((state: State, payload: any) => Partial<State>)>;

/**
 * A slice whose actions each replace some of its fields. Slices that belong to the customer take
 * `resets`: at logout their initial fields return, and fields beside those keep their values.
 */
export function sliceReducer<State extends object>(
  initialState: State,
  handlers: Handlers<State>,
  { resets = false } = {},
) {
  return (state: State = initialState, { type, payload }: Action): State => {
    if (Object.hasOwn(handlers, type)) {
      const handler = handlers[type];
      return {
        ...state,
        ...(typeof handler === 'function' ? handler(state, payload) : { [handler]: payload }),
      };
    }
    return resets && type === RESET_FACTORY ? { ...state, ...initialState } : state;
  };
}
