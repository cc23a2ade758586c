/*
 * Tells the app which state, workers and pages the bill screens bring. Pages and the worker are
 * imported on demand.
 */
import type { Screens, Workers } from '@/state/register';
import { lazyWorker, watchLatest } from '@/state/workers';
import { Bills } from './bills/billsSlice';
import { dashboardBill, SAGAS_GET_PAY_AND_BILLID_FROM_MOBILE } from './bills/dashboardBillSlice';
import { voucherRep } from './voucher/voucherRepSlice';
import { voucherTopUp } from './voucher/voucherTopUpSlice';

export const slices = {
  Bills,
  voucherRep,
  voucherTopUp,
  dashboardBill,
};

export const workers = {
  // The worker is picked by its export name, given as text, so renaming it in the sagas module
  // means changing it here.
  *dashboardBill() {
    yield watchLatest(
      SAGAS_GET_PAY_AND_BILLID_FROM_MOBILE,
      lazyWorker(() => import('./bills/sagas'), 'getPayAndBillIdFromMobile'),
    );
  },
} satisfies Workers;

/**
 * These keys are the names that navigate takes, such as 'billConfirm'.
 */
export const screens = {
  billPayment: () => import('./bills/PayBill'),
  billConfirm: () => import('./bills/ConfirmBillPayment'),
  savedBills: () => import('./bills/SavedBills'),
  voucher: () => import('./voucher/Voucher'),
  voucherConfirm: () => import('./voucher/ConfirmScreen'),
} satisfies Screens;
