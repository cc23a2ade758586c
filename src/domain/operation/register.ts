import type { Screens } from '../../state/register';
import { receipt } from './receipt/receiptSlice';

export const slices = { receipt };

export const screens = {
  receiptScreen: () => import('./receipt/ChequeReceiptScreen'),
} satisfies Screens;
