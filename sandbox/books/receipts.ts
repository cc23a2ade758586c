import type { Operation, ReceiptRow } from '../../src/api/answers/transfers';
import { dateText } from '../dates';
import { type CustomerQuestion, refuse, type Text } from '../subject';
import { book, newId } from './book';

type Row = Omit<ReceiptRow, 'label'> & { label: Text };

export type Receipt = {
  id: number;
  holder: number;
  service: string;
  at: string;
  title: Text;
  rows: Row[];
  /** The operation waits for another signature; nothing has happened yet. */
  isWaiting: boolean;
};

export const receipts = book('receipts', (): Receipt[] => []);

type Done = Pick<Receipt, 'title' | 'rows'> & {
  /** The first part of the receipt's path. */
  service: string;
  /** The bank's number for this kind of transaction. */
  type: number;
  /** The transaction in the books, where money has moved. */
  id?: number;
  isWaiting?: boolean;
  userAccountId?: number;
};

/** Keeps the receipt of an operation and gives the operation's answer. */
export function done(
  { bank, holder, lang }: CustomerQuestion,
  { type, userAccountId, ...details }: Done,
): Operation {
  const { service, isWaiting = false, id = newId(bank) } = details;
  const at = bank.now().toISOString();
  const { title, rows } = details;
  receipts(bank).push({ id, holder, service, at, title, rows, isWaiting });
  return {
    transactionId: isWaiting ? null : id,
    transactionType: type,
    transactionTypeString: service,
    batchId: null,
    isBatch: false,
    executionDate: dateText(at, lang),
    isCriticalError: false,
    hasWorkflow: isWaiting,
    workflowId: isWaiting ? id : null,
    workflowShouldBeEdited: false,
    userAccountId,
  };
}

export function findReceipt({ bank, holder }: CustomerQuestion, service: string, id: number) {
  const receipt = receipts(bank).find(
    (one) => one.id === id && one.holder === holder && one.service.toLowerCase() === service.toLowerCase(),
  );
  return receipt ?? refuse('رسیدی با این مشخصات یافت نشد.', 'There is no such receipt.');
}
