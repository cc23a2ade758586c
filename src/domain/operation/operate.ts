import type { Operation } from '@/api/answers/transfers';
import { bankApi } from '@/api/bankApi';
import type { ReceiptKind } from '@/api/rows/transfers';
import { SET_RECEIPTE } from '@/state/actionTypes';
import type { AppDispatch, AppThunk } from '@/store';
import { hasReceipt, type Order, type Outcome, perform, type Verdict } from './perform';

type Sequel<Said> = {
  /** The action that stores the receipt, where other slices are to hear of it too. */
  receiptAction?: string;
  /** What changes on the phone once the operation is in force: a balance, a list. */
  onDone?: (dispatch: AppDispatch, answer: Said) => void;
};

/** An order as a thunk: it stores the receipt, if there is one, and gives the outcome. It never fails. */
export const operate =
  <Said extends Verdict>(
    order: Order<Said>,
    { receiptAction = SET_RECEIPTE, onDone }: Sequel<Said> = {},
  ): AppThunk<Promise<Outcome<Said>>> =>
  async (dispatch) => {
    const outcome = await perform(order);
    if (!hasReceipt(outcome)) return outcome;
    dispatch({ type: receiptAction, payload: { receiptDetails: outcome.receiptDetails } });
    if (outcome.end === 'done') onDone?.(dispatch, outcome.answer);
    return outcome;
  };

/** Reads the receipt from the service that keeps those of this kind of operation: `receiptOf('blockCard')`. */
export const receiptOf =
  (kind: ReceiptKind) =>
  ({ hasWorkflow, batchId, transactionId, workflowId }: Operation) =>
    bankApi.getReceiptDetails(hasWorkflow, batchId, transactionId, workflowId, kind);
