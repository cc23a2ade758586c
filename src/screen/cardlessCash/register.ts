/*
 * Gathers the slices and pages of cardless cash under their names in the state and in the
 * navigation.
 */
import type { Screens } from '@/state/register';
import { newCardLessCash } from './issue/newCardLessCashSlice';
import { cardLessCash } from './tickets/cardLessCashSlice';

export const slices = {
  cardLessCash,
  newCardLessCash,
};

/**
 * Each page is a dynamic import, so its module loads when its function is first called.
 */
export const screens = {
  cancelReceipt: () => import('./tickets/CancelReceipt'),
  cardLessCashReceipt: () => import('./tickets/ReceiptInfo'),
  cardLessCash: () => import('./tickets/CardLessCashList'),
  cardlessCashCardPicker: () => import('./issue/CardlessCardPicker'),
  cardLessCashConfirmScreen: () => import('./issue/ConfirmScreen'),
  newCardlessCash: () => import('./issue/NewCardlessCash'),
} satisfies Screens;
