import type { BinServices } from '@/api/answers/counter';
import {
  ADD_CARD_TO_DASHBOARD,
  DELETE_CARD,
  FIX_CARD_NAME,
  GET_PUBLIC_SERVICES_SUCCESS,
  SELECT_DASHBOARD_CARD,
} from '@/state/actionTypes';
import { PHONE_CHANGED_HANDS } from '@/state/lifetime';
import { sliceReducer } from '@/state/sliceReducer';
import type { RootState } from '@/store';

/** A card that the customer keeps in the counter. Neither a CVV2 nor a PIN is ever part of it. */
export type SavedCard = {
  id: number;
  cardNumber: string;
  cardName: string;
  owner: string;
  expMonth: string;
  expYear: string;
};

export type NewCard = Omit<SavedCard, 'id'>;

const initialState = {
  cardList: [] as SavedCard[],
  /** Which entry of the carousel is in view; the one after the last card adds a card. */
  position: 0,
  publicServices: [] as BinServices[],
};

const without = (cards: SavedCard[], cardNumber: string) =>
  cards.filter((card) => card.cardNumber !== cardNumber);

export const dashboard = sliceReducer(
  initialState,
  {
    [ADD_CARD_TO_DASHBOARD]: ({ cardList }, card: NewCard) => {
      const others = without(cardList, card.cardNumber);
      const id = Math.max(0, ...others.map((other) => other.id)) + 1;
      return { cardList: [...others, { ...card, id }], position: others.length };
    },
    [DELETE_CARD]: ({ cardList, position }, cardNumber: string) => ({
      cardList: without(cardList, cardNumber),
      position: without(cardList.slice(0, position), cardNumber).length,
    }),
    [SELECT_DASHBOARD_CARD]: 'position',
    [FIX_CARD_NAME]: ({ cardList }, names: Record<string, string>) => ({
      cardList: cardList.map((card) => ({ ...card, cardName: names[card.cardNumber] ?? card.cardName })),
    }),
    [GET_PUBLIC_SERVICES_SUCCESS]: 'publicServices',
    [PHONE_CHANGED_HANDS]: () => initialState,
  },
  { lasts: 'login', keeps: ['cardList', 'publicServices'] },
);

/** The card in view is the card that pays: there is no second record that could differ from it. */
export const selectSelectedCard = ({ dashboard }: RootState): SavedCard | undefined =>
  dashboard.cardList[dashboard.position];
