/*
 * Hands over two slices and two pages by route name; a page's module is imported when its function
 * is called.
 */
import type { Screens } from '@/state/register';
import { receipt } from './receipt/receiptSlice';
import { transferMoney } from './transferMoney/transferMoneySlice';

export const slices = { transferMoney, receipt };

export const screens = {
  receiptScreen: () => import('./receipt/ChequeReceiptScreen'),
  TransactionResultModal: () => import('./receipt/TransactionResultModal'),
} satisfies Screens;
