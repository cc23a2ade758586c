/*
 * Merges the areas into one table. Later spreads win, so a name used in two areas keeps the later
 * area's steps.
 */
import type { Ways } from '../steps';
import { accounts } from './accounts';
import { cartable } from './cartable';
import { digitalCheques, paperCheques } from './cheques';
import { counter } from './counter';
import { payments } from './payments';
import { transfers } from './transfers';

export const ways: Ways = {
  ...accounts,
  ...transfers,
  ...payments,
  ...paperCheques,
  ...digitalCheques,
  ...cartable,
  ...counter,
};
