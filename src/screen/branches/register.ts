import type { Screens, Workers } from '../../state/register';
import { placeholderScreen } from '../placeholders';
import { branches } from './branches';

export const slices = {
  branches,
};

export const workers = {} satisfies Workers;

export const screens = {
  branchsScreen: placeholderScreen('branchsScreen'),
} satisfies Screens;
