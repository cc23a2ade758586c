/*
 * Registers the `peopleInfo` slice and a screen that is imported on demand.
 */
import type { Screens } from '@/state/register';
import { peopleInfo } from './peopleInfoSlice';

export const slices = { peopleInfo };

export const screens = {
  peopleInfoList: () => import('./PeopleInfoList'),
} satisfies Screens;
