import type { CardlessTicket } from '@/api/answers/cardlessCash';
import { ALL } from '@/domain/records/lists/listActions';

/** All but the status are ASCII digits. */
export const noFilter = { card: '', mobile: '', status: '', amount: '' };

export type Criteria = typeof noFilter;

/** What a ticket doesn't tell can't speak against it. */
const holds = (value: string | undefined, wanted: string) => !value || String(value).includes(wanted);

export const passes = (ticket: CardlessTicket, { card, mobile, status, amount }: Criteria) =>
  holds(ticket.cardNumber, card) &&
  holds(ticket.phoneNumber, mobile) &&
  holds(ticket.ticketAmount, amount) &&
  (Object.values(ALL).includes(status) || holds(ticket.ticketStatusDesc, status));
