/*
 * Turns category presses into a selection and the selection into the frames to show, comparing ids
 * as strings.
 */
import type { GiftCardCategory, GiftCardFrame } from '../giftSlice';

/** The id of the entry that selects all the others. */
export const ALL = '0';

export function toggleCategory(selection: string[], id: string, categories: GiftCardCategory[]) {
  // Pressing this entry again selects everything again; it doesn't clear.
  if (id === ALL) return [ALL, ...categories.map((category) => String(category.id))];
  // ALL goes with any single change, as the selection is no longer known to be complete.
  const others = selection.filter((one) => one !== id && one !== ALL);
  return selection.includes(id) ? others : [...others, id];
}

/**
 * An empty selection hides nothing but disabled frames.
 */
export const framesOf = (selection: string[], frames: GiftCardFrame[]) =>
  frames.filter(
    ({ isEnable, imageProfileSubCategoryId }) =>
      isEnable !== false && (!selection.length || selection.includes(String(imageProfileSubCategoryId))),
  );
