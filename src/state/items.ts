import type { Id } from '../api/rows';

// What the slices of both generations do alike.

/** Ids come as numbers from the bank and as texts from a page's parameters. */
export const sameId = (one: Id, other: Id) => String(one) === String(other);

/** A balance after a signed amount has moved. One that isn't known stays unknown: the amount says nothing of it. */
export const moved = (balance: number | null | undefined, amount: string | number) =>
  balance === null || balance === undefined ? null : Number(balance) + Number(amount);
