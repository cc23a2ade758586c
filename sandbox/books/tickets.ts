/*
 * Keeps the tickets for cardless cash and the two deeds that change them. An issue pays the
 * ticket's amount to the house and then records the ticket; a cancellation pays what is left of it
 * to a given account and voids it. A ticket's status is an index into the list of texts, so that
 * list, the two constants and the demo rows must keep the same numbering.
 */
import type { Text } from '../subject';
import { book, newId } from './book';
import { deed, makePayment } from './deeds';
import { house } from './house';
import { repeatBook } from './repeats';
import { transactions } from './transactions';

/** An order to pay cash to whoever knows its password. Until then its money lies with the house. */
export type Ticket = {
  /**
   * A cancellation finds the ticket by this. The demo's run from 610001 to 610007 for the first
   * card and from 610101 to 610107 for the second.
   */
  traceNumber: string;
  holder: number;
  card: string;
  mobile: string;
  at: string;
  amount: string;
  /**
   * Whole rials, as text. A cancellation pays back this, not `amount`.
   */
  remaining: string;
  /** Its place in `ticketStatuses`. */
  status: number;
  /** Anything but 0 marks an attempt that came to nothing. */
  actionCode: number;
};

export const TICKET_BOUNDS = {
  minAmount: '100000',
  maxAmount: '2000000',
  amountRatio: '100000',
  minPasswordLength: '6',
  maxPasswordLength: '12',
};

/**
 * A new text belongs at the end: put in earlier, it would change the meaning of the numbers that
 * tickets already hold.
 */
export const ticketStatuses: Text[] = [
  { fa: 'منقضی شده', en: 'Expired' },
  { fa: 'باطل شده', en: 'Voided' },
  { fa: 'کامل برداشت شده', en: 'Completely withdrawn' },
  { fa: 'قسمتی برداشت شده', en: 'Partly withdrawn' },
  { fa: 'برداشت نشده', en: 'Not taken' },
  { fa: 'رمز اشتباه وارد شده', en: 'Incorrect password' },
];
const VOIDED = 1;
export const NOT_TAKEN = 4;

export const ISSUE = { service: 'Cardless', title: { fa: 'صدور قبض برداشت بدون کارت', en: 'Cardless cash' } };
export const CANCELLATION = {
  service: 'CancelCardless',
  title: { fa: 'ابطال قبض برداشت بدون کارت', en: 'Cancellation of cardless cash' },
};

/**
 * The place in this list decides the holder: the first card belongs to holder 1, the second to
 * holder 2.
 */
const demoCards = ['9900111234567896', '9900113109277460'];

const firstRows: [
  daysAgo: number,
  status: number,
  mobile: string,
  amount: number,
  remaining: number,
  actionCode?: number,
][] = [
  [40, 0, '09121234567', 200_000, 200_000],
  [25, 1, '09351234567', 1_000_000, 0],
  [12, 2, '09121234567', 2_000_000, 0],
  [6, 5, '09197654321', 300_000, 300_000],
  [3, 3, '09351234567', 1_500_000, 500_000],
  [2, 4, '09197654321', 700_000, 700_000, 1],
  [1, 4, '09121234567', 500_000, 500_000],
];

/** The oldest first. */
export const tickets = book('tickets', (bank): Ticket[] =>
  demoCards.flatMap((card, person) =>
    firstRows.map(([daysAgo, status, mobile, amount, remaining, actionCode = 0], place) => ({
      traceNumber: String(610_001 + 100 * person + place),
      holder: person + 1,
      card,
      mobile,
      at: new Date(bank.now().getTime() - daysAgo * 86_400_000).toISOString(),
      amount: String(amount),
      remaining: String(remaining),
      status,
      actionCode,
    })),
  ),
);

/**
 * Two for a card, so the ids step by two: 1961 and 1962, then 1963 and 1964.
 */
export const keptTickets = repeatBook('keptTickets', () =>
  demoCards.flatMap((source, person) => [
    { id: 1961 + 2 * person, holder: person + 1, source, mobileNumber: '09121234567', amount: '500000' },
    { id: 1962 + 2 * person, holder: person + 1, source, mobileNumber: '09351234567', amount: '1000000' },
  ]),
);

export const ticketIssue = deed('ticketIssue', (bank, { ticket, from }: { ticket: Ticket; from: string }) => {
  const paid = makePayment(bank, {
    ...ISSUE,
    from,
    to: house.tickets,
    amount: ticket.amount,
    card: ticket.card,
  });
  // Comes after the payment: if that throws, no ticket is left without money behind it.
  tickets(bank).push(ticket);
  return paid;
});

export const ticketCancellation = deed(
  'ticketCancellation',
  (bank, { traceNumber, to }: { traceNumber: string; to: string }) => {
    const ticket = tickets(bank).find((one) => one.traceNumber === traceNumber);
    // An unknown number changes nothing and gives no transaction back.
    if (!ticket) return;
    // Not by `move`: the house knows neither a lack of funds nor a daily limit.
    const refund = {
      ...CANCELLATION,
      id: newId(bank),
      at: bank.now().toISOString(),
      from: house.tickets,
      to,
      amount: ticket.remaining,
      card: ticket.card,
    };
    transactions(bank).push(refund);
    // The refund above has taken its amount already. Of a ticket for 1,500,000 with 500,000 left,
    // it pays 500,000, and only then does the rest become 0.
    Object.assign(ticket, { status: VOIDED, remaining: '0' });
    return refund;
  },
);
