import type { ReceiptDetails } from '@/domain/operation/perform';
import { DASHBOARD_ADD_TO_TRANSACTION_LIST } from '@/state/actionTypes';
import { sliceReducer } from '@/state/sliceReducer';

export type LocalTransaction = {
  transactionType: { name: string; id: number };
  retrievalReferenceNumber?: number | null;
  /** As the bank wrote it, in the calendar of that moment's language. */
  dateTime: string;
  /** The same moment, always Jalali: "1403/02/15 09:30". */
  executionDate: string;
  receiptDetails: ReceiptDetails;
};

/** What the counter has paid since the app started, newest first. It holds voucher codes, and is never stored. */
export const dashboardReprint = sliceReducer(
  { list: [] as LocalTransaction[] },
  {
    [DASHBOARD_ADD_TO_TRANSACTION_LIST]: ({ list }, entry: LocalTransaction) => ({ list: [entry, ...list] }),
  },
  { lasts: 'owner' },
);
