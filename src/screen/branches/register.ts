/*
 * Registers the map page, whose module is imported on demand.
 */
import type { Screens } from '@/state/register';

export const slices = {};

export const screens = {
  branchsScreen: () => import('./BranchsScreen'),
} satisfies Screens;
