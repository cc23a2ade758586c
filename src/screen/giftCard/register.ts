import type { Screens, Workers } from '../../state/register';
import { placeholderScreen, placeholderSlice } from '../placeholders';

export const slices = {
  gift: placeholderSlice,
};

export const workers = {} satisfies Workers;

export const screens = {
  giftCardConfirm: placeholderScreen,
  giftCardChoosingFrame: placeholderScreen,
  giftCardChoosingText: placeholderScreen,
  giftCardChoosingPrice: placeholderScreen,
  giftCardPayment: placeholderScreen,
  giftCardPassword: placeholderScreen,
  giftCardColorAndFont: placeholderScreen,
  giftCardBeforeSend: placeholderScreen,
  giftCardList: placeholderScreen,
} satisfies Screens;
