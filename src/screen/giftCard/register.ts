/*
 * Lists the state slice and the pages of the gift cards for registration. Each page sits behind a
 * function with a dynamic import, so it loads when called for, and its key is the name that
 * `navigate` takes.
 */
import type { Screens } from '@/state/register';
import { gift } from './giftSlice';

export const slices = { gift };

export const screens = {
  giftCardList: () => import('./list/GiftCard'),
  giftCardChoosingFrame: () => import('./design/GiftCardInsert'),
  giftCardChoosingText: () => import('./design/ChooseText'),
  giftCardColorAndFont: () => import('./design/ColorAndFont'),
  giftCardChoosingPrice: () => import('./design/ChoosePrice'),
  giftCardPassword: () => import('./order/Password'),
  giftCardPayment: () => import('./order/Payment'),
  giftCardConfirm: () => import('./send/ConfirmTransaction'),
  giftCardBeforeSend: () => import('./send/GiftCardBeforeSend'),
} satisfies Screens;
