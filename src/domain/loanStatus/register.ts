/*
 * Offers the loan slice and its modal, imported only when called for.
 */
import type { Screens } from '@/state/register';
import { loan2 } from './loan2Slice';

export const slices = { loan2 };

export const screens = {
  LoanStatusModal: () => import('./LoanStatusModal'),
} satisfies Screens;
