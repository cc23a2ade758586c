import type { Screens, Workers } from '@/state/register';
import { branches } from './branchesSlice';

export const slices = { branches };

export const workers = {} satisfies Workers;

export const screens = {
  branchesList: () => import('./BranchesList'),
} satisfies Screens;
