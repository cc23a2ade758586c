export const BALANCE_TOUCHED = 'RECORDS/BALANCE_TOUCHED';

/** `accountNumber` may be a card's. Without `withItself`, whoever tells of it sees to that record's own balance. */
export type Touch = { accountNumber: string; withItself?: boolean };

/** Money has left or reached a number. An account and the cards that draw on it show the same money. */
export const balanceTouched = (payload: Touch) => ({ type: BALANCE_TOUCHED, payload });
