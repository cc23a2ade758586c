import type { Screens, Workers } from '../../state/register';
import { placeholderScreen } from '../placeholders';

export const slices = {};

export const workers = {} satisfies Workers;

export const screens = {
  branchsScreen: placeholderScreen,
} satisfies Screens;
