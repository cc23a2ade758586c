import { createSelector } from 'reselect';
import type { Cheque } from '@/api/answers/cheques';
import type { RootState } from '@/store';

export const GROUPS = ['notProcessed', 'notPassed', 'passed'] as const;
export type LeafGroup = (typeof GROUPS)[number];

export const groupTitles = {
  notProcessed: 'dashboard.cheque.notProccessedCheqesNumber',
  notPassed: 'dashboard.cheque.notPassedCheqesNumber',
  passed: 'dashboard.cheque.passedChequesNumber',
} as const;

const groupOf = ({ statusKey }: Cheque): LeafGroup =>
  statusKey === 'NP' ? 'notProcessed' : statusKey === 'PS' ? 'passed' : 'notPassed';

/** The leaves of the book that was opened last. */
export const selectLeafGroups = createSelector(
  ({ digitalCheque }: RootState) => digitalCheque.chequeSeriesList.answer,
  (leaves = []) => {
    const groups: Record<LeafGroup, Cheque[]> = { notProcessed: [], notPassed: [], passed: [] };
    for (const leaf of leaves) groups[groupOf(leaf)].push(leaf);
    return groups;
  },
);
