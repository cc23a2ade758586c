import type { Screens, Workers } from '../../state/register';
import { placeholderScreen, placeholderSlice } from '../placeholders';
import { cardLessCash } from './cardLessCashSlice';
import { newCardLessCash } from './newCardLessCashSlice';

export const slices = {
  cardLessCash,
  newCardLessCash,
  peopleInfo: placeholderSlice,
};

export const workers = {} satisfies Workers;

export const screens = {
  cancelReceipt: placeholderScreen,
  peopleInfoList: placeholderScreen,
  cardLessCashReceipt: placeholderScreen,
  cardLessCash: placeholderScreen,
  cardlessCashCardPicker: placeholderScreen,
  cardLessCashConfirmScreen: placeholderScreen,
  newCardlessCash: placeholderScreen,
} satisfies Screens;
