/*
 * Exposes the branches slice and the picker, imported on demand.
 */
import type { Screens } from '@/state/register';
import { branches } from './branchesSlice';

export const slices = { branches };

export const screens = {
  branchesList: () => import('./BranchesList'),
} satisfies Screens;
