import type { Screens, Workers } from '../../state/register';
import { placeholderScreen, placeholderSlice, placeholderWorker } from '../placeholders';
import { voucherRep } from './voucherRepSlice';

export const slices = {
  Bills: placeholderSlice,
  voucherRep,
  voucherTopUp: placeholderSlice,
  dashboardBill: placeholderSlice,
};

export const workers = {
  dashboardBill: placeholderWorker,
} satisfies Workers;

export const screens = {
  billPayment: placeholderScreen,
  billConfirm: placeholderScreen,
  savedBills: placeholderScreen,
  voucher: placeholderScreen,
  voucherConfirm: placeholderScreen,
} satisfies Screens;
