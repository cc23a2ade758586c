import type { Receipt } from '@/api/answers/transfers';
import { bankApi } from '@/api/bankApi';
import type { Id } from '@/api/rows';
import type { Owner } from '@/domain/cheques/OwnerCards';
import type { ReceiptDetails } from '@/domain/operation/perform';
import { SET_RECEIPTE } from '@/state/actionTypes';
import { askBank } from '@/state/askBank';
import type { AppThunk } from '@/store';
import { refusalText } from '../helpers';
import type { BatchRow } from '../item/BatchDetailItem';

/** Names the receipt of an item that has ended, or of one row of a batch. */
export type ReceiptKey = {
  transactionTypeString: string;
  workflowId: Id | null;
  transactionId?: Id | null;
  isBatch?: boolean;
  batchId?: Id | null;
};

const ERROR_LABELS = ['کد خطا', 'Error Code'];

/** The thunk stores the receipt and gives its batch rows. It fails with the bank's message. */
const receiptWith =
  <Row>(readRows: (batch: NonNullable<Receipt['batchDetails']>) => Row[]) =>
  (key: ReceiptKey): AppThunk<Promise<Row[] | undefined>> =>
  async (dispatch) => {
    const { transactionTypeString: service, transactionId, workflowId, isBatch = false, batchId } = key;
    const { said, refusal, failure } = await askBank(
      () =>
        bankApi.getDashboardReceipt(
          service,
          transactionId ?? null,
          workflowId ?? '',
          isBatch,
          batchId ?? null,
        ),
      refusalText,
    );
    // The receipt of a failed operation may come as a refusal that has rows.
    const data = said ?? refusal;
    if (!data?.keyValues) throw failure ?? refusalText(data);
    const { keyValues, description, workflowDescription, batchDetails } = data;

    const errorRow = keyValues.findLast(({ label }) => ERROR_LABELS.includes(label));
    const receiptDetails: ReceiptDetails = {
      type: 'transfer',
      hasWorkflow: false,
      workflowDescription,
      description,
      receipt: keyValues,
      isError: data.isSuccessful === false || (errorRow !== undefined && String(errorRow.value) !== '0'),
    };
    dispatch({ type: SET_RECEIPTE, payload: { receiptDetails } });
    return batchDetails?.rows ? readRows(batchDetails) : undefined;
  };

export const getReceipt = receiptWith<BatchRow>(({ headers, rows, transactions }) =>
  rows.map(({ values, isSuccessful }, place) => {
    const [dest, amount, transactionId] = [0, 1, 2].map((column) => ({
      value: values?.[column],
      label: headers?.[column] && `${headers[column].header ?? ''} : `,
      type: headers?.[column]?.type,
    }));
    const transaction = transactions?.[place];
    return { dest, amount, transactionId, transaction, isSuccess: isSuccessful, state: values?.[3] };
  }),
);

/** The batch rows of a Sayad cheque are its receivers. */
export const getPichakReceipt = receiptWith<Owner>(({ rows }) =>
  rows.map(({ values }) => {
    const [customerType, idCode, name] = values ?? [];
    return { customerType, idCode, name };
  }),
);
