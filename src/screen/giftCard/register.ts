import type { Screens, Workers } from '../../state/register';
import { placeholderScreen, placeholderSlice } from '../placeholders';

export const slices = {
  gift: placeholderSlice,
};

export const workers = {} satisfies Workers;

export const screens = {
  giftCardConfirm: placeholderScreen('giftCardConfirm'),
  giftCardChoosingFrame: placeholderScreen('giftCardChoosingFrame'),
  giftCardChoosingText: placeholderScreen('giftCardChoosingText'),
  giftCardChoosingPrice: placeholderScreen('giftCardChoosingPrice'),
  giftCardPayment: placeholderScreen('giftCardPayment'),
  giftCardPassword: placeholderScreen('giftCardPassword'),
  giftCardColorAndFont: placeholderScreen('giftCardColorAndFont'),
  giftCardBeforeSend: placeholderScreen('giftCardBeforeSend'),
  giftCardList: placeholderScreen('giftCardList'),
} satisfies Screens;
