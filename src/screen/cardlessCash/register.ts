import type { Screens, Workers } from '../../state/register';
import { placeholderScreen } from '../placeholders';
import { cardLessCash } from './cardLessCashSlice';
import { newCardLessCash } from './newCardLessCashSlice';

export const slices = {
  cardLessCash,
  newCardLessCash,
};

export const workers = {} satisfies Workers;

export const screens = {
  cancelReceipt: placeholderScreen,
  cardLessCashReceipt: placeholderScreen,
  cardLessCash: placeholderScreen,
  cardlessCashCardPicker: placeholderScreen,
  cardLessCashConfirmScreen: placeholderScreen,
  newCardlessCash: placeholderScreen,
} satisfies Screens;
