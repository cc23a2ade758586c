import type { Operation, ReceiptRow } from '../../src/api/answers/transfers';
import { dateText } from '../dates';
import { type CustomerQuestion, type Question, refuse, type Text } from '../subject';
import type { Account } from './accounts';
import { book, newId } from './book';
import { carryOut, type Deed, waiting } from './deeds';

type Row = Omit<ReceiptRow, 'label'> & { label: Text };

export type Receipt = {
  id: number;
  holder: number;
  service: string;
  /** The bank's number for this kind of transaction. */
  type: number;
  at: string;
  title: Text;
  rows: Row[];
  /** The operation waits for another signature; nothing has happened yet. */
  isWaiting: boolean;
};

export const receipts = book('receipts', (): Receipt[] => []);

type Done = Pick<Receipt, 'title' | 'rows' | 'type'> & {
  /** The first part of the receipt's path. */
  service: string;
  /** What the operation does to the books. */
  deed?: Deed;
  /** The accounts that it touches: if one of them is shared, the deed waits for the next signature. */
  accounts?: Account[];
  userAccountId?: number;
};

/** At the counter nobody has logged in: there the receipt belongs to the holder of the paying card. */
type Asker = Question & Pick<CustomerQuestion, 'holder'> & Partial<Pick<CustomerQuestion, 'user'>>;

/** Carries an operation out or lets it wait, keeps its receipt and gives its answer. */
export function done(
  { bank, holder, user, lang }: Asker,
  { service, type, title, rows, deed, accounts = [], userAccountId }: Done,
): Operation {
  const shared = accounts.find(({ isShared }) => isShared);
  const isWaiting = Boolean(deed && shared);
  const transaction = deed && !shared ? carryOut(bank, deed) : undefined;
  const id = transaction?.id ?? newId(bank);
  if (deed && shared)
    waiting(bank).push({ id, account: shared.number, initiator: user?.username ?? '', deed });
  const at = bank.now().toISOString();
  receipts(bank).push({ id, holder, service, type, at, title, rows, isWaiting });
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
