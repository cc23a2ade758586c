import type { ReceiptRow } from '@/api/answers/transfers';
import { operate } from '@/domain/operation/operate';
import { hasReceipt, type Order, type Receipted } from '@/domain/operation/perform';
import type { TextKey } from '@/i18n';
import { logFault } from '@/platform/faultLog';
import { DASHBOARD_ADD_TO_TRANSACTION_LIST } from '@/state/actionTypes';
import { useAppDispatch } from '@/state/hooks';
import type { LocalTransaction } from '../history/dashboardReprintSlice';
import { jalaliMoment } from '../history/jalaliMoment';
import { type CounterAnswer, dateRow, errorRows, referenceRow } from './receiptRows';

/** A request of the counter. Every answer, a refusal too, ends on a receipt that the phone makes. */
type CounterOrder<Said extends CounterAnswer> = Pick<
  Order<Said>,
  'type' | 'name' | 'send' | 'describe' | 'acceptedText'
> & {
  /** In place of the counter's own. */
  unknownText?: TextKey;
  /** `answer.isSuccessful && row(…)` is a row of a success only. */
  rows: (answer: Said) => (ReceiptRow | false)[];
};

export type CounterPayment<Said extends CounterAnswer> = CounterOrder<Said> & {
  /** The receipt's type in the history. */
  historyType: string;
  /** Whether a refusal enters the history too. */
  remembersRefusal?: boolean;
  /** What the history shall say where the answer doesn't. */
  entry?: (answer: Said) => { name?: string; dateTime?: string };
};

/** What the bank has accepted stays accepted, whatever else its answer holds. */
function rowsOf<Said extends CounterAnswer>({ rows }: CounterOrder<Said>, answer: Said) {
  try {
    return rows(answer);
  } catch (fault) {
    logFault(fault);
    return [dateRow(answer), referenceRow(answer), ...errorRows(answer)];
  }
}

/** Sends the order and stores its receipt. The history hears nothing of it. */
export const operateAtCounter = <Said extends CounterAnswer>(order: CounterOrder<Said>) =>
  operate({
    unknownText: 'common.counterUnknown',
    ...order,
    refusalHasReceipt: () => true,
    ownRows: (answer) =>
      rowsOf(order, answer).filter((row): row is ReceiptRow => row !== false && Boolean(row.value)),
  });

function entryOf<Said extends CounterAnswer>(
  payment: CounterPayment<Said>,
  { answer, receiptDetails }: Receipted<Said>,
): LocalTransaction {
  const { name = answer.transactionTypeString, dateTime = answer.dateTime } = payment.entry?.(answer) ?? {};
  const executionDate = jalaliMoment(dateTime);
  return {
    transactionType: { name: name ?? '', id: answer.transactionType ?? 0 },
    retrievalReferenceNumber: answer.transactionId,
    dateTime: dateTime || executionDate,
    executionDate,
    receiptDetails: { ...receiptDetails, type: payment.historyType },
  };
}

/** The one way in which the counter pays: once, with a receipt and an entry in the history. */
export function useCounterPayment() {
  const dispatch = useAppDispatch();
  return async <Said extends CounterAnswer>(payment: CounterPayment<Said>) => {
    const outcome = await dispatch(operateAtCounter(payment));
    // Not in the thunk, which goes deaf at a logout: a voucher that is paid after the counter has closed must be found.
    if (hasReceipt(outcome) && (outcome.answer.isSuccessful || payment.remembersRefusal))
      dispatch({ type: DASHBOARD_ADD_TO_TRANSACTION_LIST, payload: entryOf(payment, outcome) });
    return outcome;
  };
}
