import type { Screens, Workers } from '../../state/register';
import { placeholderScreen } from '../placeholders';
import { branches } from './branchesSlice';

export const slices = {
  branches,
};

export const workers = {} satisfies Workers;

export const screens = {
  branchsScreen: placeholderScreen,
} satisfies Screens;
