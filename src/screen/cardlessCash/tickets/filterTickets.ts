import type { CardlessTicket } from '@/api/answers/cardlessCash';
import { holds, type Told } from '@/bank/digits';
import type { Passes } from '@/commons/helpers/useFilter';
import { ALL } from '@/domain/records/lists/listActions';

/** All but the status are ASCII digits. */
export const noFilter = { card: '', mobile: '', status: '', amount: '' };

export type Criteria = typeof noFilter;

/** What a ticket doesn't tell can't speak against it. */
const mayHold = (told: Told, wanted: string) => !told || holds(told, wanted);

export const passes: Passes<CardlessTicket, Criteria> = (ticket, { card, mobile, status, amount }) =>
  mayHold(ticket.cardNumber, card) &&
  mayHold(ticket.phoneNumber, mobile) &&
  mayHold(ticket.ticketAmount, amount) &&
  (Object.values(ALL).includes(status) || mayHold(ticket.ticketStatusDesc, status));
