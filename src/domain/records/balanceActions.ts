import { SET_ACCOUNT_BALANCE, SET_CARD_BALANCE } from '@/state/actionTypes';

/** `balance` is the signed amount that has moved. */
export type BalanceChange = { accountNumber: string; balance: string };

/** A payment has moved `change` rials, such as "-50000", to or from this number. */
export const balanceMoved = (kind: 'account' | 'card', accountNumber: string, change: string) => ({
  type: kind === 'card' ? SET_CARD_BALANCE : SET_ACCOUNT_BALANCE,
  payload: { accountNumber, balance: change } satisfies BalanceChange,
});

export const BALANCES_OUTDATED = 'RECORDS/BALANCES_OUTDATED';

/**
 * After an operation: whatever shows balances hides them. Of accounts and cards only these numbers, since the
 * others have been brought up to date.
 */
export const balancesOutdated = (numbers: string[]) => ({ type: BALANCES_OUTDATED, payload: numbers });

export const BALANCES_DROPPED = 'RECORDS/BALANCES_DROPPED';

/** A press on "Update" asks for these accounts or cards anew: the list comes without the balances that were on show. */
export const balancesDropped = (items: { number: string }[]) => ({
  type: BALANCES_DROPPED,
  payload: items.map(({ number }) => number),
});
