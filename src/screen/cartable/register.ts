/*
 * Declares what the cartable adds to the app: its state slices, a worker for the notification
 * count and its screens. Screens and the worker's saga sit behind dynamic imports, so their
 * modules load when first asked for.
 */
import type { Screens, Workers } from '@/state/register';
import { workflowReducer, workflowTypes } from '@/state/slices/workflow';
import { lazyWorker, watchLatest } from '@/state/workers';
import { cartable } from './cartableSlice';

/**
 * `useCartable` reads its lists from `state.cartable`, so that key can't be renamed here alone.
 */
export const slices = {
  cartable,
  workflow: workflowReducer,
};

const getNotification = lazyWorker(() => import('@/state/slices/notificationCountSagas'), 'getNotification');

export const workers = {
  *workflow() {
    yield watchLatest(workflowTypes.SAGAS_GET_NOTIFICATION_COUNT, getNotification);
  },
} satisfies Workers;

/**
 * These keys are the route names passed to `navigate`, as in `useCartable`, so a rename has to
 * reach those calls too. `satisfies` checks the shape yet keeps the exact keys in the type.
 */
export const screens = {
  cartableScreen: () => import('./list/Cartable'),
  cartableDetail: () => import('./item/CartableDetail'),
  chequeCartableDetail: () => import('./cheque/ChequeCartableDetail'),
  cartableConfirm: () => import('./decision/ConfirmScreen'),
  batchDetails: () => import('./item/BatchDetailsScreen'),
  workflow: () => import('./item/Workflow'),
  cartableReceipt: () => import('./receipt/CartableReceiptScreen'),
  chequeCartableReceipt: () => import('./receipt/ChequeCartableReceiptScreen'),
  chequeSign: () => import('./cheque/ChequeCartableSign'),
} satisfies Screens;
