/*
 * Offers the account opening's reducer under the state key `openAccount`.
 */
import { openAccountReducer } from './openAccountSlice';

export const slices = { openAccount: openAccountReducer };
