import type { CardlessTicket } from '@/api/answers/cardlessCash';
import type { ReceiptRow } from '@/api/answers/transfers';
import { dayOf, writeDay } from '@/bank/calendar';
import { calendarOf } from '@/bank/periods';
import { stringsI18n } from '@/i18n';

const identityRows = (ticket: CardlessTicket): ReceiptRow[] => [
  { label: stringsI18n.t('CardLessCash.cardNumber'), value: ticket.cardNumber, type: 'CardPan' },
  { label: stringsI18n.t('CardLessCash.mobileNumber'), value: ticket.phoneNumber },
  { label: stringsI18n.t('CardLessCash.traceNumber'), value: ticket.traceNumber },
];

/** A date that can't be read is left out. */
function issueDay({ transactionDate }: CardlessTicket) {
  const at = Date.parse(transactionDate);
  return Number.isNaN(at) ? '' : writeDay(dayOf(new Date(at), calendarOf(stringsI18n.locale)));
}

export const detailRows = (ticket: CardlessTicket): ReceiptRow[] => [
  ...identityRows(ticket),
  { label: stringsI18n.t('CardLessCash.transactionDate'), value: issueDay(ticket) },
  { label: stringsI18n.t('CardLessCash.ticketStatusDesc'), value: ticket.ticketStatusDesc },
  { label: stringsI18n.t('CardLessCash.amountReceipt'), value: ticket.ticketAmount, type: 'Amount' },
  { label: stringsI18n.t('CardLessCash.remainingAmount'), value: ticket.remainingAmount, type: 'Amount' },
];

export const cancellationRows = (ticket: CardlessTicket): ReceiptRow[] => [
  ...identityRows(ticket),
  { label: stringsI18n.t('CardLessCash.amount'), value: ticket.ticketAmount, type: 'Amount' },
];
