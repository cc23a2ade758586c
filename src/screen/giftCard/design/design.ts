import type { GiftCardOrder } from '../../../api/requests';
import type { Mode } from '../giftCardActions';

/** What each step of an order hands to the next: the choices made so far. */
export type Worded = Pick<GiftCardOrder, 'giftCardProfileImageId' | 'giftCardProfileText'>;
export type Styled = Worded & Pick<GiftCardOrder, 'color' | 'font'>;
/** `amount` is the gift alone here. */
export type Priced = Styled & Pick<GiftCardOrder, 'amount' | 'giftCardProfileAmountId'>;
export type Finished = Priced & Pick<GiftCardOrder, 'giftCardPin'>;

export type Step<Body> = { type: Mode; body: Body };
