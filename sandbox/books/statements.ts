import { ORDER_TYPE } from '@/bank/orderFilters';
import { accountStatementTypes, cardStatementTypes } from '@/bank/statementTypeTables';
import type { Bank } from '../bank';
import { periodOf } from '../dates';
import { ibanOf, isIban } from '../numbers';
import { type CustomerQuestion, refuse } from '../subject';
import { type Account, accounts, ownAccount } from './accounts';
import { book } from './book';
import { type Card, ownCard } from './cards';
import { namesOf } from './people';
import { type Transaction, transactions } from './transactions';

/** A transaction as one of its two accounts sees it. */
export type Entry = Transaction & { account: string; isDebit: boolean; balance: number };

const INSTANT = {
  serviceKey: 'InstantPaymentStatement',
  NameFA: 'صورت حساب پرداخت لحظه‌ای',
  NameEN: 'Instant Payment Statement',
};

const accountCodes = { current: 'G', deposit: 'S', savings: 'N', loan: 'LO', bonus: 'BN' };
const cardCodes: Record<string, string> = { debit: '11', gift: '22', loan: '70' };

export function typesOf(source: Account | Card) {
  if ('account' in source) return cardStatementTypes.filter(({ Code }) => Code === cardCodes[source.kind]);
  const listed = accountStatementTypes.filter(({ TypeString }) => TypeString === accountCodes[source.kind]);
  return listed.some(({ serviceKey }) => serviceKey === 'PayaReport') ? [...listed, INSTANT] : listed;
}

/** The services whose transactions a statement holds, by a word in its key. Total and loan statements hold all. */
const selections: [kind: RegExp, services: RegExp][] = [
  [/Bill/, /Bill/],
  [/Subcidy/, /Subsidy/],
  [/TransferMoney/, /TransferMoney|InstantPayment/],
  [/Paya/, /Paya/],
  [/Satna/, /Satna/],
  [/Voucher/, /Voucher|TopUp/],
  [/InstantPayment/, /InstantPayment/],
];

/** Name and IBAN of one side of a transaction; empty where the bank doesn't know them. */
export function sideOf(bank: Bank, { party, ...transaction }: Transaction, side: 'from' | 'to') {
  const account = accounts(bank).find(({ number }) => number === transaction[side]);
  if (account) return { name: namesOf(bank, account.holder).fullName, iban: ibanOf(account.number) };
  return { name: party?.name ?? '', iban: party && isIban(party.number) ? `IR${party.number}` : '' };
}

export const bankCodeOf = (iban: string) => Number(iban.slice(4, 7));

/** Every order has arrived: it is sent to the branch, or to the other bank. */
export const stateOf = ({ service, isDebit }: Entry) =>
  /Paya/.test(service) ? (isDebit ? 31 : 11) : isDebit ? 11 : 21;

/** For each username, how many transactions there were when a statement was last asked for anew. */
const counted = book('statementTransactions', (): Record<string, number> => ({}));

/** With the first page (`clearCache`) a statement is settled: its further pages, chart and file hold no later payment. */
function entriesOf({ bank, user, sent }: CustomerQuestion, account: string) {
  const counts = counted(bank);
  if (sent.flag('clearCache')) counts[user.username] = transactions(bank).length;
  let balance = 0;
  return transactions(bank)
    .slice(0, counts[user.username])
    .filter(({ from, to }) => from === account || to === account)
    .map((transaction): Entry => {
      const isDebit = transaction.from === account;
      balance += Number(transaction.amount) * (isDebit ? -1 : 1);
      return { ...transaction, account, isDebit, balance };
    });
}

/** All pages of the statement that is asked for, the oldest entry first. */
export function statementOf(question: CustomerQuestion): Entry[] {
  const { bank, sent } = question;
  const isIt = ({ number }: { number: string }) => number === sent.text('pan');
  const source = sent.flag('isAccountInvoice') ? ownAccount(question, isIt) : ownCard(question, isIt);
  const kind = sent.text('transactionType');
  if (!typesOf(source).some(({ serviceKey }) => serviceKey === kind))
    refuse('این حساب یا کارت چنین صورتحسابی ندارد.', 'This account or card has no such statement.');

  const services = selections.find(([key]) => key.test(kind))?.[1];
  const isInPeriod = periodOf(sent.text('startDate'), sent.text('endDate'));
  const [orderType, bankId, stateId, count] = ['orderType', 'bankId', 'stateId', 'count'].map(sent.number);
  const messageId = sent.text('IPMessageId');
  const otherBank = (entry: Entry) => bankCodeOf(sideOf(bank, entry, entry.isDebit ? 'to' : 'from').iban);

  const found = entriesOf(question, 'account' in source ? source.account : source.number).filter(
    (entry) =>
      (!services || services.test(entry.service)) &&
      // A card's total statement is its account's; the others hold what went by the card.
      (!services ||
        !('account' in source) ||
        (entry.isDebit ? entry.card === source.number : !!entry.card)) &&
      isInPeriod(entry.at) &&
      sent.flag(entry.isDebit ? 'showDebit' : 'showCredit') &&
      (!orderType || entry.isDebit === (orderType === ORDER_TYPE.outgoing)) &&
      (!bankId || otherBank(entry) === bankId) &&
      (!stateId || stateOf(entry) === stateId) &&
      (!messageId || String(entry.id) === messageId),
  );
  return count > 0 ? found.slice(-count) : found;
}
