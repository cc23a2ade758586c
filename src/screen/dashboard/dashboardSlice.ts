import { ADD_CARD_TO_DASHBOARD, DELETE_CARD } from '../../state/actionTypes';
import { sliceReducer } from '../../state/sliceReducer';

/** A card that the customer keeps in the counter. Neither a CVV2 nor a PIN is ever part of it. */
export type SavedCard = {
  id: number;
  cardNumber: string;
  cardName: string;
  owner: string;
  expMonth: string;
  expYear: string;
};

const initialState = { cardList: [] as SavedCard[] };

const without = (cards: SavedCard[], cardNumber: string) =>
  cards.filter((card) => card.cardNumber !== cardNumber);

export const dashboard = sliceReducer(
  initialState,
  {
    [ADD_CARD_TO_DASHBOARD]: ({ cardList }, card: Omit<SavedCard, 'id'>) => {
      const others = without(cardList, card.cardNumber);
      return { cardList: [...others, { ...card, id: Math.max(0, ...others.map(({ id }) => id)) + 1 }] };
    },
    [DELETE_CARD]: ({ cardList }, cardNumber: string) => ({ cardList: without(cardList, cardNumber) }),
  },
  { lasts: 'login', keeps: ['cardList'] },
);
