import { type Question, refuse } from '../subject';
import { book } from './book';

/** Whose phone holds an activation ticket. The journeys' phone is `demo`'s. */
export const phones = book('phones', (): Record<string, number> => ({ registered: 1 }));

/** The customer at the counter, where nobody logs in. */
export function phoneOwner({ bank, header }: Question) {
  const ticket = header('activationTicket');
  return Object.hasOwn(phones(bank), ticket)
    ? phones(bank)[ticket]
    : refuse('این تلفن فعال‌سازی نشده است.', "This phone isn't registered.");
}
