/*
 * Keeps the bank's gift card offer, the customer's orders and the card ordered last. The actions
 * in giftCardActions fill it, and the pages read it through selectors. A handler returns just the
 * fields it changes.
 */
import type { GiftCardOrder, GiftCardResult, GiftCardSpecification } from '@/api/answers/giftCards';
import {
  GIFT_ADD_TEXT,
  GIFT_GET_ORDERS_FAILURE,
  GIFT_GET_ORDERS_LOADING,
  GIFT_GET_ORDERS_SUCCESSFUL,
  GIFT_GET_SPECIFICATIONS_SUCCESSFUL,
  GIFT_SEND_REQUEST_SUCCESSFUL,
} from '@/state/actionTypes';
import { sliceReducer } from '@/state/sliceReducer';

/**
 * Taken from the answer's type, so a change there reaches the pages at compile time.
 */
export type GiftCardFrame = GiftCardSpecification['images'][number];
export type GiftCardCategory = GiftCardSpecification['imageCategories'][number];
type GiftCardAmount = GiftCardSpecification['amounts'][number];
type GiftCardText = GiftCardSpecification['texts'][number];
type GiftCardOrderResult = Partial<GiftCardResult['result']>;

const initialState = {
  images: [] as GiftCardFrame[],
  imageCategories: [] as GiftCardCategory[],
  amounts: [] as GiftCardAmount[],
  /** The customer's own ones stand in front, until the bank's are loaded again. */
  texts: [] as GiftCardText[],
  giftCards: [] as GiftCardOrder[],
  /** These two tell of the orders' load, which other pages than the list start too. */
  loading: false,
  serverError: '',
  /** The card that was ordered last. */
  result: {} as GiftCardOrderResult,
};

export const gift = sliceReducer(
  initialState,
  {
    // A list that is missing or null keeps its old value, while an empty one replaces it: amounts:
    // [] leaves no amounts.
    [GIFT_GET_SPECIFICATIONS_SUCCESSFUL]: (before, offer: Partial<GiftCardSpecification>) => ({
      images: offer.images ?? before.images,
      imageCategories: offer.imageCategories ?? before.imageCategories,
      amounts: offer.amounts ?? before.amounts,
      texts: offer.texts ?? before.texts,
    }),
    // Empties the orders first, so a failed load can't leave outdated ones on show.
    [GIFT_GET_ORDERS_LOADING]: () => ({ giftCards: [], loading: true, serverError: '' }),
    [GIFT_GET_ORDERS_SUCCESSFUL]: (_, { giftCards }: { giftCards: GiftCardOrder[] }) => ({
      giftCards,
      loading: false,
      serverError: '',
    }),
    // Leaves giftCards alone, as the loading step has already emptied it.
    [GIFT_GET_ORDERS_FAILURE]: (_, serverError: string) => ({ serverError, loading: false }),
    // The new text goes in front and carries no id. Adding the same text twice gives two entries.
    [GIFT_ADD_TEXT]: ({ texts }, text: string) => ({ texts: [{ text }, ...texts] }),
    [GIFT_SEND_REQUEST_SUCCESSFUL]: 'result',
  },
  { lasts: 'profile' },
);
