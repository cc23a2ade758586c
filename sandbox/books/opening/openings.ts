import { randomUUID } from 'node:crypto';
import type { NewAccount, NewCard } from '@/api/answers/openAccount';
import type { Bank } from '../../bank';
import { type Question, refuse } from '../../subject';
import { book } from '../book';
import { demoOpenings } from './demoOpenings';

/** How much a ticket proves; each includes those before it. */
export const PROOF = { details: 1, face: 2, identity: 3 };

export type Opening = {
  nationalCode: string;
  /** The oldest first. */
  tickets: { ticket: string; proof: number }[];
  /** The tracking code, and what the app keeps under it. */
  id?: string;
  record?: Record<string, unknown>;
  /** The central bank refuses the next request for the Shahab code. */
  isShahabLate?: boolean;
  paid?: { receipt: NewAccount; getCard: boolean };
  card?: NewCard;
};

export const openings = book('openings', demoOpenings);

export function newTicket(opening: Opening, proof: number) {
  const ticket = `opening-${randomUUID()}`;
  opening.tickets.push({ ticket, proof });
  return ticket;
}

export const isOpeningTicket = (ticket: string) => ticket.startsWith('opening-');

/**
 * The opening that the request's ticket names. A ticket is good until a later one is used, so a request whose
 * answer was lost can be sent again. `next` makes the ticket for the answer.
 */
export function openingIn({ bank, sent }: Question, needed: number) {
  const isSent = ({ ticket }: { ticket: string }) => ticket === sent.text('ticket');
  const opening =
    openings(bank).find(({ tickets }) => tickets.some(isSent)) ??
    refuse('اعتبار درخواست به پایان رسیده است. دوباره آغاز کنید.', 'The request has expired. Start again.');
  opening.tickets.splice(0, opening.tickets.findIndex(isSent));
  const [{ proof }] = opening.tickets;
  if (proof < needed) refuse('نخست احراز هویت را کامل کنید.', 'Please prove your identity first.');
  return { opening, next: (proved = 0) => newTicket(opening, Math.max(proof, proved)) };
}

export const trackedOpening = (bank: Bank, code: string, nationalCode: string) =>
  openings(bank).find((one) => one.id === code && one.nationalCode === nationalCode) ??
  refuse('درخواستی با این کد پیگیری و کد ملی یافت نشد.', 'No request has this tracking and national code.');
