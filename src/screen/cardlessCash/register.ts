import type { Screens, Workers } from '../../state/register';
import { placeholderScreen, placeholderSlice } from '../placeholders';
import { cardLessCash } from './cardLessCash';
import { newCardLessCash } from './newCardLessCash';

export const slices = {
  cardLessCash,
  newCardLessCash,
  peopleInfo: placeholderSlice,
};

export const workers = {} satisfies Workers;

export const screens = {
  cancelReceipt: placeholderScreen('cancelReceipt'),
  peopleInfoList: placeholderScreen('peopleInfoList'),
  cardLessCashReceipt: placeholderScreen('cardLessCashReceipt'),
  cardLessCash: placeholderScreen('cardLessCash'),
  cardlessCashCardPicker: placeholderScreen('cardlessCashCardPicker'),
  cardLessCashConfirmScreen: placeholderScreen('cardLessCashConfirmScreen'),
  newCardlessCash: placeholderScreen('newCardlessCash'),
} satisfies Screens;
