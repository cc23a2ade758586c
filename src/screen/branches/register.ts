import type { Screens, Workers } from '@/state/register';

export const slices = {};

export const workers = {} satisfies Workers;

export const screens = {
  branchsScreen: () => import('./BranchsScreen'),
} satisfies Screens;
