/*
 * Builds the labelled rows that describe a cardless ticket: a full list for its details and a
 * shorter one for its cancellation. Both begin with the same identity rows and then add their own.
 * Labels are looked up while the rows are built, so rows made before a change of language keep
 * their old texts.
 */
import type { CardlessTicket } from '@/api/answers/cardlessCash';
import type { ReceiptRow } from '@/api/answers/transfers';
import { dayOf, writeDay } from '@/bank/calendar';
import { readMoment } from '@/bank/dates';
import { calendarOf } from '@/bank/periods';
import { resourcesI18n } from '@/i18n';

const identityRows = (ticket: CardlessTicket): ReceiptRow[] => [
  { label: resourcesI18n.t('CardLessCash.cardNumber'), value: ticket.cardNumber, type: 'CardPan' },
  { label: resourcesI18n.t('CardLessCash.mobileNumber'), value: ticket.phoneNumber },
  { label: resourcesI18n.t('CardLessCash.traceNumber'), value: ticket.traceNumber },
];

/** A date that can't be read is left out. */
function issueDay({ transactionDate }: CardlessTicket) {
  const date = readMoment(transactionDate);
  // The calendar follows the current language. An unreadable date gives an empty value, so what is
  // left out is the day and not the row.
  return date ? writeDay(dayOf(date, calendarOf(resourcesI18n.language))) : '';
}

export const detailRows = (ticket: CardlessTicket): ReceiptRow[] => [
  ...identityRows(ticket),
  { label: resourcesI18n.t('CardLessCash.transactionDate'), value: issueDay(ticket) },
  { label: resourcesI18n.t('CardLessCash.ticketStatusDesc'), value: ticket.ticketStatusDesc },
  { label: resourcesI18n.t('CardLessCash.amountReceipt'), value: ticket.ticketAmount, type: 'Amount' },
  { label: resourcesI18n.t('CardLessCash.remainingAmount'), value: ticket.remainingAmount, type: 'Amount' },
];

/**
 * Shows the ticket's own amount, without its date, status or remaining amount.
 */
export const cancellationRows = (ticket: CardlessTicket): ReceiptRow[] => [
  ...identityRows(ticket),
  { label: resourcesI18n.t('CardLessCash.amount'), value: ticket.ticketAmount, type: 'Amount' },
];
