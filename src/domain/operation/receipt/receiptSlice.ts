import {
  BLOCK_CHEQUE_SUCCESSFUL,
  BUY_VOUCHER_SUCCESSFUL,
  CANCEL_CARD_LESS_CASH_SUCCESSFUL,
  CONFIRM_CHEQUE_SUCCESSFUL,
  HAVALE_TRANSFER_SUCCESS,
  INTERNAL_TRANSFER_SUCCESS,
  PAY_LOAN_SUCCESS,
  REQUEST_CHEQUE_BOOK_SUCCESSFUL,
  SET_RECEIPTE,
} from '@/state/actionTypes';
import { sliceReducer } from '@/state/sliceReducer';
import type { ReceiptDetails } from '../perform';

/** Before the first operation. It claims neither success nor failure. */
export const noReceipt: ReceiptDetails = {
  type: 'cheque',
  hasWorkflow: true,
  receipt: [],
  description: '',
  workflowDescription: '',
  isError: false,
};

/** Other slices hear these too, and read the rest of the payload. */
const writers = [
  SET_RECEIPTE,
  BUY_VOUCHER_SUCCESSFUL,
  CANCEL_CARD_LESS_CASH_SUCCESSFUL,
  PAY_LOAN_SUCCESS,
  HAVALE_TRANSFER_SUCCESS,
  INTERNAL_TRANSFER_SUCCESS,
  BLOCK_CHEQUE_SUCCESSFUL,
  CONFIRM_CHEQUE_SUCCESSFUL,
  REQUEST_CHEQUE_BOOK_SUCCESSFUL,
];

type State = { receiptDetails: ReceiptDetails };

const replace = (_: State, { receiptDetails }: State) => ({ receiptDetails });

/** The receipt of the last operation. */
export const receipt = sliceReducer<State>(
  { receiptDetails: noReceipt },
  Object.fromEntries(writers.map((type) => [type, replace])),
  { lasts: 'profile' },
);
