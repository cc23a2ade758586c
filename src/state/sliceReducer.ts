import { ends, type Lifetime } from './lifetime';

export type Action<Payload = unknown> = { type: string; payload?: Payload };

/** Any value. Not `unknown`: a handler that destructures it would get fields of type `any`. */
type Unnamed = NonNullable<unknown> | null | undefined;

/** A method's type: only that lets a handler declare its payload's type, and without it the payload is of no use. */
type Handler<State> = { handle(state: State, payload: Unnamed): Partial<State> }['handle'];

/** By action type: the field that takes the payload, or a function that returns the changed fields. */
type Handlers<State> = Record<string, keyof State | Handler<State>>;

type Options<State> = {
  /** When the initial state returns. Thunks end with the profile, and so do sagas unless they say otherwise. */
  lasts: Lifetime;
  /** The fields that stay even then, and so after a logout. Never a flag, a failure, a selection or a PIN. */
  keeps?: NoInfer<keyof State>[];
};

/** Makes a slice's reducer. */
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
