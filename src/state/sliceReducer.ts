import { ends, type Lifetime } from './lifetime';

export type Action<Payload = unknown> = { type: string; payload?: Payload };

/** Any value at all. Not `unknown`, whose fields would be `any` to a handler that takes it apart. */
type Unnamed = NonNullable<unknown> | null | undefined;

/** Written as a method, so that a handler may name its payload's type. It can't use the payload otherwise. */
type Handler<State> = { handle(state: State, payload: Unnamed): Partial<State> }['handle'];

/** What an action changes: the named field takes the payload, or a function tells the fields to replace. */
type Handlers<State> = Record<string, keyof State | Handler<State>>;

type Options<State> = {
  /** At its end the initial state returns. Thunks, and workers unless they say otherwise, end with the profile. */
  lasts: Lifetime;
  /** What outlives that end, and so the logout too. Never a flag, a failure, a selection or a PIN. */
  keeps?: NoInfer<keyof State>[];
};

/** A slice whose actions each replace some of its fields. */
export function sliceReducer<State extends object>(
  initialState: State,
  handlers: Handlers<State>,
  { lasts, keeps = [] }: Options<State>,
) {
  const anew = (state: State): State => ({
    ...initialState,
    ...Object.fromEntries(keeps.map((field) => [field, state[field]])),
  });

  return (former: State = initialState, { type, payload }: Action): State => {
    const state = ends(lasts, type) ? anew(former) : former;
    if (Object.hasOwn(handlers, type)) {
      const handler = handlers[type];
      return {
        ...state,
        ...(typeof handler === 'function' ? handler(state, payload) : { [handler]: payload }),
      };
    }
    return state;
  };
}
