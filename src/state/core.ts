import { placeholderResetSlice, placeholderWorker } from '../screen/placeholders';
import type { Workers } from './register';

/** What belongs to the whole app and to no single feature. */
export const slices = {
  common: placeholderResetSlice,
  dashboard2: placeholderResetSlice,
  language: placeholderResetSlice,
};

export const workers = {
  bankBins: placeholderWorker,
  language: placeholderWorker,
} satisfies Workers;
