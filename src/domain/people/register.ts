import type { Screens, Workers } from '@/state/register';
import { peopleInfo } from './peopleInfoSlice';

export const slices = { peopleInfo };

export const workers = {} satisfies Workers;

export const screens = {
  peopleInfoList: () => import('./PeopleInfoList'),
} satisfies Screens;
