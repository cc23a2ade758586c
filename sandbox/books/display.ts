import type { Bank } from '../bank';
import { book } from './book';

type Held = { id: number; holder: number };

/** Ids of cards and accounts. What has never been moved stands behind the others. */
export const display = book('display', () => ({ hidden: [] as number[], order: [] as number[] }));

/** The holder's cards or accounts in the order they were given, the hidden ones too. */
export function arranged<Item extends Held>(bank: Bank, items: Item[], holder: number) {
  const { order } = display(bank);
  const placeOf = ({ id }: Item) => (order.includes(id) ? order.indexOf(id) : order.length);
  return items.filter((item) => item.holder === holder).sort((one, other) => placeOf(one) - placeOf(other));
}

export const isShown = (bank: Bank, { id }: Held) => !display(bank).hidden.includes(id);

/** What the holder's lists show. */
export const listed = <Item extends Held>(bank: Bank, items: Item[], holder: number) =>
  arranged(bank, items, holder).filter((item) => isShown(bank, item));
