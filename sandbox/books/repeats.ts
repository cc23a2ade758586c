import type { RepeatTransfer } from '../../src/api/answers/transfers';
import type { CustomerQuestion } from '../subject';
import { book, newId } from './book';

/** The transfers that customers asked to be offered again. */
export const repeats = book('repeats', (): (RepeatTransfer & { holder: number; service: string })[] => []);

export function keepForRepeat(
  { bank, holder, sent }: CustomerQuestion,
  service: string,
  transfer: Pick<RepeatTransfer, 'source' | 'destination' | 'destinationOwner' | 'panId' | 'panType'>,
) {
  const amount = sent.text('amount');
  repeats(bank).push({
    ...transfer,
    amount,
    paymentId: sent.text('paymentId'),
    id: newId(bank),
    holder,
    service,
  });
}
