import type { Receipt } from '@/api/answers/transfers';
import type { Answer, Envelope } from '@/api/rows';
import { TransferMoneyServiceProvider } from '@/api/TransferMoneyServiceProvider';
import type { AppDispatch, AppThunk } from '@/store';
import { hasReceipt, type Order, type Outcome, perform, type Verdict } from '../perform';
import { transferMoneyActions } from './transferMoneySlice';

type Sequel<Said> = {
  /** The money has only set out: the receipt warns that it is no final deposit. */
  payaOrSatnaWatermark?: boolean;
  /** What changes on the phone once the operation is in force: a balance, a list. */
  onDone?: (dispatch: AppDispatch, answer: Said) => void;
};

const hasErrorCode = ({ errorCode }: Partial<Envelope> = {}) => !['', '0'].includes(String(errorCode ?? ''));

/** The service that the answer names has the receipt. Without one there is nobody to ask. */
const readNamedReceipt = ({ transactionTypeString, transactionId, workflowId, hasWorkflow }: Verdict) =>
  transactionTypeString
    ? TransferMoneyServiceProvider.fetchReceipt({
        transactionTypeString,
        txId: transactionId ?? null,
        workflowId: workflowId ?? null,
        hasWorkflow: Boolean(hasWorkflow),
      })
    : Promise.reject(new Error('The bank has named no service for the receipt'));

/**
 * As `operate`, for what ends on "TransactionResultModal": it stores the receipt and its success flag, and
 * gives the outcome. It never fails. Unless the order says otherwise, the receipt is read from the service
 * that the answer names, and a refusal is told by its `extendedMessage`.
 */
export const operateWithResult =
  <Said extends Verdict>(
    { readReceipt = readNamedReceipt, ...order }: Order<Said>,
    { payaOrSatnaWatermark = false, onDone }: Sequel<Said> = {},
  ): AppThunk<Promise<Outcome<Said>>> =>
  async (dispatch) => {
    dispatch(transferMoneyActions.transactionReceipt({ data: {} }));
    let told: Answer<Receipt> | undefined;
    const outcome = await perform<Said>({
      refusalText: ({ extendedMessage }) => extendedMessage,
      ...order,
      readReceipt: async (answer) => {
        const response = await readReceipt(answer);
        told = response.data;
        return response;
      },
    });
    if (!hasReceipt(outcome)) return outcome;

    const { answer, end, batchDetails, receiptDetails } = outcome;
    const { receipt: keyValues, description, workflowDescription } = receiptDetails;
    // The code of a receipt that couldn't be read says nothing of the operation.
    const isToldAsFailed = told?.keyValues === keyValues && hasErrorCode(told);
    const isSuccessful = end === 'waiting' || (end === 'done' && !hasErrorCode(answer) && !isToldAsFailed);
    // The flag first: whoever sees the receipt draws it at once.
    dispatch(transferMoneyActions.setTransactionReceiptStatus(isSuccessful));
    dispatch(
      transferMoneyActions.transactionReceipt({
        data: {
          keyValues,
          description,
          workflowDescription,
          batchDetails,
          payaOrSatnaWatermark,
        },
      }),
    );
    if (end === 'done') onDone?.(dispatch, answer);
    return outcome;
  };
