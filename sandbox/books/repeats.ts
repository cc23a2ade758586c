/*
 * Keeps the transfers that customers want offered again, and gathers every book made by repeatBook
 * in one list for deletion. The starting rows and those that keepForRepeat adds both go through
 * entryOf, which turns a source and a resolved recipient into the shared fields; id, service,
 * amount and payment id are added afterwards.
 */
import type { RepeatTransfer } from '@/api/answers/transfers';
import type { Bank } from '../bank';
import type { CustomerQuestion } from '../subject';
import { type Account, accounts, tokenFieldsOf } from './accounts';
import { book, newId } from './book';
import { type Card, cards } from './cards';
import { accountRecipient, cardRecipient, ibanRecipient, type Recipient } from './recipients';

type Entry = RepeatTransfer & { holder: number; service: string };

/**
 * The passwordType field tells an account from a card: a card gets panType 3 and no token fields.
 */
const entryOf = (bank: Bank, source: Account | Card, to: Recipient) => ({
  holder: source.holder,
  source: source.number,
  destination: to.number,
  destinationOwner: to.fullName,
  panId: source.id,
  panType: 'passwordType' in source ? source.passwordType : 3,
  ...('passwordType' in source && tokenFieldsOf(bank, source)),
});

const recipients = {
  AccountTransferMoney: accountRecipient,
  PayaTransferMoney: ibanRecipient,
  SatnaTransferMoney: ibanRecipient,
  CardTransferMoney: cardRecipient,
};

/**
 * Both must pass isIban, or ibanRecipient refuses while the book is being filled.
 */
const [PAYA_IBAN, SATNA_IBAN] = ['260120000000005519204471', '820540102680020817909002'];

const firstRows: [service: keyof typeof recipients, source: string, destination: string, amount: number][] = [
  ['AccountTransferMoney', '1234567890', '1300662108', 12_000_000],
  ['AccountTransferMoney', '3050091264', '1234567890', 2_000_000],
  ['PayaTransferMoney', '1234567890', PAYA_IBAN, 3_500_000],
  ['SatnaTransferMoney', '2010045873', SATNA_IBAN, 200_000_000],
  ['CardTransferMoney', '9900111234567896', '9900117233905185', 1_500_000],
  ['CardTransferMoney', '9900111234567896', '6104337812045597', 800_000],

  ['AccountTransferMoney', '1204418530', '1300662108', 12_000_000],
  ['PayaTransferMoney', '2017703946', PAYA_IBAN, 3_500_000],
  ['SatnaTransferMoney', '2017703946', SATNA_IBAN, 500_000_000],
  ['CardTransferMoney', '9900113109277460', '6104337812045597', 800_000],
];

/**
 * Ids follow the row's place, from 901 to 910, so a row put in the middle shifts the later ones. A
 * row whose source is in neither book is dropped, but an unknown destination account is refused.
 */
const firstEntries = (bank: Bank) =>
  firstRows.flatMap(([service, from, to, amount], place) =>
    [...accounts(bank), ...cards(bank)]
      .filter(({ number }) => number === from)
      .map((source) => ({
        ...entryOf(bank, source, recipients[service](bank, to)),
        id: 901 + place,
        service,
        amount: String(amount),
        paymentId: '',
      })),
  );

type Kept = { id: number; holder: number };

/** One request deletes from them all. */
export const repeatBooks: ((bank: Bank) => Kept[])[] = [];

/** A book of operations that customers asked to be offered again. Its ids are in no other such book. */
export function repeatBook<Record extends Kept>(name: string, first: (bank: Bank) => Record[]) {
  const records = book(name, first);
  // A book made with book directly would not be in this list, so a deletion that goes through it
  // would pass that book by.
  repeatBooks.push(records);
  return records;
}

export const repeats = repeatBook<Entry>('repeats', firstEntries);

/**
 * The holder comes from the source, not from the asker, and the amount stays the text that was
 * sent. Equal entries aren't looked for, so a second call adds a second one.
 */
export function keepForRepeat(
  { bank, sent }: Pick<CustomerQuestion, 'bank' | 'sent'>,
  service: string,
  source: Account | Card,
  to: Recipient,
) {
  const [amount, paymentId] = [sent.text('amount'), sent.text('paymentId')];
  repeats(bank).push({ ...entryOf(bank, source, to), id: newId(bank), service, amount, paymentId });
}
