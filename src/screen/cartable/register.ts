import type { Screens, Workers } from '../../state/register';
import {
  placeholderResetSlice,
  placeholderScreen,
  placeholderSlice,
  placeholderWorker,
} from '../placeholders';

export const slices = {
  cartable: placeholderSlice,
  workflow: placeholderResetSlice,
};

export const workers = {
  workflow: placeholderWorker,
} satisfies Workers;

export const screens = {
  cartableScreen: placeholderScreen('cartableScreen'),
  cartableDetail: placeholderScreen('cartableDetail'),
  chequeCartableDetail: placeholderScreen('chequeCartableDetail'),
  cartableConfirm: placeholderScreen('cartableConfirm'),
  batchDetails: placeholderScreen('batchDetails'),
  workflow: placeholderScreen('workflow'),
  chequeSign: placeholderScreen('chequeSign'),
} satisfies Screens;
