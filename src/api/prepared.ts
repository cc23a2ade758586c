import type { HttpResponse } from './http';

const DEPARTURE = Symbol('departure');

/** `onTurnedAway`: the bank no longer knows the login, and so has done nothing. Called before the logout. */
type Departure<Said> = (onTurnedAway: () => void) => Promise<HttpResponse<Said>>;

/** What a row that is marked `once` gives in place of an answer. Nothing has gone out yet. */
export type Prepared<Said> = { [DEPARTURE]: Departure<Said> };

export const prepare = <Said>(departure: Departure<Said>): Prepared<Said> => ({ [DEPARTURE]: departure });

export const isPrepared = (made: object): made is Prepared<unknown> => DEPARTURE in made;

/** Sends it. The linter keeps this for `perform`, so that no way leads round the road for money. */
export const release = <Said>(prepared: Prepared<Said>, onTurnedAway = () => {}) =>
  prepared[DEPARTURE](onTurnedAway);
