import type { HttpResponse } from './http';

const DEPARTURE = Symbol('departure');

export type Watch = {
  /** The request is whole, and goes out now. What fails before has sent nothing. */
  onDeparture: () => void;
  /** The bank no longer knows the login, and so has done nothing. Called before the logout. */
  onTurnedAway: () => void;
};

type Departure<Said> = (watch?: Watch) => Promise<HttpResponse<Said>>;

/** What a row that is marked `once` gives in place of an answer. Nothing has gone out yet. */
export type Prepared<Said> = { [DEPARTURE]: Departure<Said> };

export const prepare = <Said>(departure: Departure<Said>): Prepared<Said> => ({ [DEPARTURE]: departure });

export const isPrepared = (made: object): made is Prepared<unknown> => DEPARTURE in made;

/** Sends it. The linter keeps this for `perform`, so that no way leads round the road for money. */
export const release = <Said>(prepared: Prepared<Said>, watch?: Watch) => prepared[DEPARTURE](watch);
