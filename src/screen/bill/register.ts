import type { Screens, Workers } from '../../state/register';
import {
  placeholderResetSlice,
  placeholderScreen,
  placeholderSlice,
  placeholderWorker,
} from '../placeholders';
import { voucherRep } from './voucherRep';

export const slices = {
  Bills: placeholderSlice,
  voucherRep,
  voucherTopUp: placeholderSlice,
  dashboardBill: placeholderResetSlice,
};

export const workers = {
  dashboardBill: placeholderWorker,
} satisfies Workers;

export const screens = {
  billPayment: placeholderScreen('billPayment'),
  billConfirm: placeholderScreen('billConfirm'),
  savedBills: placeholderScreen('savedBills'),
  voucher: placeholderScreen('voucher'),
  voucherConfirm: placeholderScreen('voucherConfirm'),
} satisfies Screens;
