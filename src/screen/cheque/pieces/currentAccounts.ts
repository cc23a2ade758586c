import { createSelector } from 'reselect';
import type { RootState } from '@/store';

/** The accounts on which cheques are drawn. */
export const selectCurrentAccounts = createSelector(
  ({ account }: RootState) => account.accounts,
  (accounts) =>
    accounts.filter(
      ({ category }) =>
        category?.key === 'CurrentAccounts' ||
        ['CurrentAccounts', 'G', 'GS'].includes(category?.typeString ?? ''),
    ),
);
