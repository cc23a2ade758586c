import type { Operation, ReceiptRow } from '@/api/answers/transfers';
import { dateText } from '../dates';
import { type CustomerQuestion, type Question, refuse, type Text } from '../subject';
import type { Account } from './accounts';
import type { BatchRow } from './batches';
import { book, newId } from './book';
import { carryOut, type Deed, waiting } from './deeds';
import { pastReceipts } from './pastReceipts';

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
  /** Stands under the rows: the receivers of a cheque. */
  table?: { headers: Text[]; rows: (Text | string)[][] };
  /** The single payments, where it is a batch. */
  batch?: BatchRow[];
  /** The operation waits for another signature; nothing has happened yet. */
  isWaiting: boolean;
  /** Why it has failed. */
  failure?: Text;
};

export const receipts = book('receipts', pastReceipts);

/** Marks the receipt of a signed operation that the bank could not carry out. */
export const errorRow: Row = { label: { fa: 'کد خطا', en: 'Error Code' }, value: 51 };

/** How the operation stands, in one sentence. */
export function outcomeOf({ title: { fa, en }, isWaiting, failure }: Receipt): Text {
  if (failure) return { fa: `${fa} انجام نشد. ${failure.fa}`, en: `${en} failed. ${failure.en}` };
  return isWaiting
    ? {
        fa: `${fa} در کارپوشه منتظر امضای بعدی است.`,
        en: `${en} waits in the cartable for the next signature.`,
      }
    : { fa: `${fa} با موفقیت انجام شد.`, en: `${en} was successful.` };
}

type Done = Pick<Receipt, 'title' | 'rows' | 'table' | 'type'> & {
  /** The first part of the receipt's path. */
  service: string;
  /** What the operation does to the books. */
  deed?: Deed;
  /** The accounts that it touches: if one of them is shared, the deed waits for the next signature. */
  accounts?: Account[];
  userAccountId?: number;
};

/** At the counter nobody has logged in: there the receipt belongs to the holder of the paying card. */
export type Asker = Question & Pick<CustomerQuestion, 'holder'> & Partial<Pick<CustomerQuestion, 'user'>>;

/** Carries an operation out or lets it wait, keeps its receipt and gives its answer. */
export function done(
  { bank, holder, user, lang }: Asker,
  { service, type, title, rows, table, deed, accounts = [], userAccountId }: Done,
): Operation & { message: string } {
  const shared = accounts.find(({ isShared }) => isShared);
  const isWaiting = Boolean(deed && shared);
  const transaction = deed && !shared ? carryOut(bank, deed) : undefined;
  const id = transaction?.id ?? newId(bank);
  if (deed && shared)
    waiting(bank).push({ id, account: shared.number, initiator: user?.username ?? '', deed });
  const at = bank.now().toISOString();
  receipts(bank).push({ id, holder, service, type, at, title, rows, table, isWaiting });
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
    message: lang === 'en' ? 'The operation was successful.' : 'عملیات با موفقیت انجام شد.',
  };
}

export function findReceipt({ bank, holder }: CustomerQuestion, service: string | undefined, id: number) {
  const receipt = receipts(bank).find(
    (one) =>
      one.id === id &&
      one.holder === holder &&
      (!service || one.service.toLowerCase() === service.toLowerCase()),
  );
  return receipt ?? refuse('رسیدی با این مشخصات یافت نشد.', 'There is no such receipt.');
}
