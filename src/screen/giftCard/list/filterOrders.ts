/*
 * Narrows the orders to those that meet all criteria at once; a criterion left empty lets every
 * order through.
 */
import type { GiftCardOrder } from '@/api/answers/giftCards';
import { type Answered, asText, holds } from '@/bank/digits';
import type { GiftCardFrame } from '../giftSlice';
import { isSameId } from '../useOffer';

/** A line of a picker. The one for "all" has no key. */
export type Entry = { key?: string | number; title: string };

export type Criteria = { pan: string; text: string; amount?: Entry; occasion?: Entry; status?: Entry };

export const noCriteria: Criteria = { pan: '', text: '' };

/**
 * Keys are compared as text, so the key '2' finds the amount id 2.
 */
const fits = (entry: Entry | undefined, value: unknown) =>
  entry?.key === undefined || isSameId(entry.key, value);

export function filterOrders(orders: GiftCardOrder[], criteria: Criteria, frames: GiftCardFrame[]) {
  const { pan, text, amount, occasion, status } = criteria;
  // An order names only its frame, and the frame names the occasion. With picture 99 and no such
  // frame the result is undefined, so the order drops out once an occasion is chosen.
  const occasionOf = (order: Answered<GiftCardOrder>) =>
    frames.find(({ id }) => isSameId(id, order.giftCardProfileImageId))?.imageProfileSubCategoryId;
  return orders.filter(
    (order: Answered<GiftCardOrder>) =>
      holds(order.pan, pan) &&
      (!text || asText(order.giftCardProfileText) === text) &&
      fits(amount, order.giftCardProfileAmountId) &&
      fits(status, order.status) &&
      fits(occasion, occasionOf(order)),
  );
}
