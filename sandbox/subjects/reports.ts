/*
 * Lists a customer's events and receipts, and the types by which each list can be narrowed. Both
 * lists pass through pageOf, which filters by period and type, sorts and cuts out a page, after
 * each has applied its own search. The types come from the entries themselves and not from a fixed
 * table, so a new service appears without a change here.
 */
import type { Events, Receipts, TransactionTypes } from '@/api/answers/reports';
import { type Event, eventsOf } from '../books/events';
import { receipts } from '../books/receipts';
import { dateText, periodOf } from '../dates';
import { type CustomerQuestion, subject } from '../subject';

type Entry = Pick<Event, 'id' | 'at' | 'type' | 'title'>;

/** The lists of events and of receipts. */
export const reports = subject((on) => {
  on.get<Events>('Event', (question) => {
    const { bank, holder, sent, lang } = question;
    // An empty term is part of every description, so it filters nothing.
    const term = sent.text('description').trim().toLowerCase();
    const events = eventsOf(bank, holder).filter(({ description }) =>
      description[lang].toLowerCase().includes(term),
    );
    const { page, totalCount } = pageOf(question, events);
    // The seconds are characters 17 and 18 of the ISO time: "2024-05-06T07:08:09" gives "09".
    const eventList = page.map(({ id, at, type, title, description }) => ({
      id,
      transactionType: title[lang],
      transactionTypeId: type,
      description: description[lang],
      // With seconds: the app orders events by this text.
      dateTime: `${dateText(at, lang)}:${at.slice(17, 19)}`,
      ip: '192.0.2.10',
    }));
    return { eventList, totalCount };
  });
  on.get<TransactionTypes>('event/GetTransactionTypes', (question) =>
    typesOf(question, eventsOf(question.bank, question.holder)),
  );

  on.get<Receipts>('Receipt', (question) => {
    const { sent, lang } = question;
    const reference = sent.text('retrievalReferenceNumber');
    // The reference is the receipt's id as text and must match in full, while events are found by
    // any part of the description.
    const found = endedReceipts(question).filter(({ id }) => !reference || String(id) === reference);
    return {
      receipts: pageOf(question, found).page.map(({ id, at, service, title }) => ({
        id,
        transactionType: title[lang],
        transactionTypeString: service,
        retrievalReferenceNumber: String(id),
        dateTime: dateText(at, lang),
      })),
    };
  });
  on.get<TransactionTypes>('Receipt/GetTransactionTypes', (question) =>
    typesOf(question, endedReceipts(question)),
  );
});

/** Of an operation that waits for signatures there is nothing to prove yet. */
const endedReceipts = ({ bank, holder }: CustomerQuestion) =>
  receipts(bank).filter((receipt) => receipt.holder === holder && !receipt.isWaiting);

/** What is asked for, the newest first. */
function pageOf<One extends Entry>({ sent }: CustomerQuestion, entries: One[]) {
  const isInPeriod = periodOf(sent.text('fromDate'), sent.text('toDate'));
  // A type of 0 means all types.
  const [asked, start] = [sent.number('transactionType'), sent.number('startIndex')];
  // The filter makes a new array, so the sort leaves the order of the books alone. Entries of the
  // same moment go by id, the higher first, which keeps pages steady between requests.
  const found = entries
    .filter(({ at, type }) => isInPeriod(at) && (!asked || type === asked))
    .sort((one, other) => Date.parse(other.at) - Date.parse(one.at) || other.id - one.id);
  // A start of 20 and a count of 10 give the 21st to the 30th entry. The total counts everything
  // found before the cut, so the app can tell whether more follows.
  return { page: found.slice(start, start + sent.number('count')), totalCount: found.length };
}

/** The types that the customer has met, each under the name of its first entry. */
function typesOf({ lang }: CustomerQuestion, entries: Entry[]): TransactionTypes {
  // An entry stays if it is the first with its type: types 1, 2, 1 leave the first two. Period,
  // search and page play no part, so the choices don't shrink with the list.
  const firsts = entries.filter((entry) => entry === entries.find(({ type }) => type === entry.type));
  return { transactionTypes: firsts.map(({ type, title }) => ({ id: type, name: title[lang] })) };
}
