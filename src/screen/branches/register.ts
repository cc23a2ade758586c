import type { Screens, Workers } from '../../state/register';
import { placeholderScreen, placeholderSlice } from '../placeholders';

export const slices = {
  branches: placeholderSlice,
};

export const workers = {} satisfies Workers;

export const screens = {
  branchsScreen: placeholderScreen('branchsScreen'),
} satisfies Screens;
