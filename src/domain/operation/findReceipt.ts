import type { Receipt, ReceiptRow } from '@/api/answers/transfers';
import { timeoutFlag } from '@/api/timeoutFlag';
import { resourcesI18n, type TextKey } from '@/i18n';
import { shortWordsOf } from '@/state/askBank';
import { soon } from '@/state/soon';
import { reportFault } from '@/state/workers';
import type { Order, Verdict } from './perform';
import { masked } from './receipt/receiptValues';

/** What the bank has said, or nothing where no readable answer came. */
export async function hear<Said>(ask: () => Promise<{ data: Said }>, onFailure?: (failure: unknown) => void) {
  try {
    const { data } = await ask();
    return typeof data === 'object' && data ? data : undefined;
  } catch (failure) {
    reportFault(failure);
    onFailure?.(failure);
    // The next dialog would speak of a time-out in place of the outcome.
    timeoutFlag.showtimeoutd = false;
    return undefined;
  }
}

export const whyRefused = <Said extends Verdict>({ refusalText }: Order<Said>, answer: Said) =>
  refusalText?.(answer) || shortWordsOf(answer);

/** When, and under which number: what a customer needs to ask the bank about an operation. */
function marksOf({ executionDate, transactionId }: Verdict): ReceiptRow[] {
  const { t } = resourcesI18n;
  return [
    { label: t('OpenAccount.dateAndTime'), value: executionDate ?? '' },
    { label: t('OpenAccount.requestNumber'), value: String(transactionId ?? '') },
  ];
}

/** The rows of a receipt that the phone makes: first what was done, and no card whole, since it is passed on. */
export function ownReceiptRows(name: TextKey, rows: ReceiptRow[]): ReceiptRow[] {
  const operation = resourcesI18n.t(name);
  return [
    { label: resourcesI18n.t('transferMoney.operationType'), value: operation },
    // Rows that a confirmation has shown may name the operation too.
    ...rows.filter(({ value }) => String(value ?? '') && value !== operation).map(masked),
  ];
}

/** The bank's receipt, else one made on the phone. A refusal whose receipt can't be read has none. */
export async function findReceipt<Said extends Verdict>(
  order: Order<Said>,
  answer: Said,
): Promise<Receipt | undefined> {
  const { readReceipt, ownRows, describe } = order;
  if (readReceipt) {
    const told = await soon(hear(() => readReceipt(answer)));
    // The rows of a refused operation may come in an answer that is itself a refusal.
    if (told?.keyValues?.length && (told.isSuccessful !== false || !answer.isSuccessful)) return told;
    if (!answer.isSuccessful) return undefined;
  }
  return {
    keyValues: ownReceiptRows(order.name, [
      ...(ownRows?.(answer) ?? []),
      ...(readReceipt ? marksOf(answer) : []),
    ]),
    description:
      describe?.(answer) ??
      (answer.isSuccessful
        ? answer.message || resourcesI18n.t('common.opSuccessful')
        : whyRefused(order, answer) || resourcesI18n.t('main.OPFailed')),
    workflowDescription: '',
  };
}
