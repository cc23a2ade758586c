import type { GiftCardOrderRequest } from '@/api/requests';
import type { Mode } from '../giftCardActions';

/** What each step of an order hands to the next: the choices made so far. */
export type Worded = Pick<GiftCardOrderRequest, 'giftCardProfileImageId' | 'giftCardProfileText'>;
export type Styled = Worded & Pick<GiftCardOrderRequest, 'color' | 'font'>;
/** `amount` is the gift alone here. */
export type Priced = Styled & Pick<GiftCardOrderRequest, 'amount' | 'giftCardProfileAmountId'>;
export type Finished = Priced & Pick<GiftCardOrderRequest, 'giftCardPin'>;

export type Step<Body> = { type: Mode; body: Body };
