/*
 * Tells which accounts are current and selects them from the store. The selector returns the same
 * array until the stored accounts change, so reading it again causes no needless render.
 */
import { createSelector } from 'reselect';
import type { AccountDto } from '@/domain/records/records';
import type { RootState } from '@/store';

/** Whether cheques are drawn on the account. */
export const isCurrent = ({ category }: AccountDto) =>
  category?.key === 'CurrentAccounts' || ['CurrentAccounts', 'G', 'GS'].includes(category?.typeString ?? '');

export const selectCurrentAccounts = createSelector(
  ({ account }: RootState) => account.accounts,
  (accounts) => accounts.filter(isCurrent),
);
