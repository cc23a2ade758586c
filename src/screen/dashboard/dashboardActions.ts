import { preLoginApi } from '@/api/preLoginApi';
import type { Envelope } from '@/api/rows';
import type { NewCard } from '@/domain/counter/dashboardSlice';
import {
  ADD_CARD_TO_DASHBOARD,
  DELETE_CARD,
  FIX_CARD_NAME,
  GET_PUBLIC_SERVICES_FAILURE,
  GET_PUBLIC_SERVICES_LOADING,
  GET_PUBLIC_SERVICES_SUCCESS,
  SELECT_DASHBOARD_CARD,
} from '@/state/actionTypes';
import { attempt, shortReasonOf } from '@/state/askBank';
import type { AppThunk } from '@/store';
import { defaultCardName, hasTypedName } from './cardNames';

/** Takes the place of a saved card with the same number, and comes into view. */
export const addCard = (card: NewCard) => ({ type: ADD_CARD_TO_DASHBOARD, payload: card });

export const deleteCard = (cardNumber: string) => ({ type: DELETE_CARD, payload: cardNumber });

export const selectCard = (position: number) => ({ type: SELECT_DASHBOARD_CARD, payload: position });

/** Puts default names into the current language. An untouched list needs no enciphering and storing anew. */
export const fixCardList = (): AppThunk => (dispatch, getState) => {
  const names = getState()
    .dashboard.cardList.filter(
      (card) => !hasTypedName(card) && card.cardName !== defaultCardName(card.cardNumber),
    )
    .map(({ cardNumber }) => [cardNumber, defaultCardName(cardNumber)]);
  if (names.length) dispatch({ type: FIX_CARD_NAME, payload: Object.fromEntries(names) });
};

/** Loads what the counter offers for which cards. */
export const getPublicServices = () =>
  attempt(
    [GET_PUBLIC_SERVICES_LOADING, GET_PUBLIC_SERVICES_SUCCESS, GET_PUBLIC_SERVICES_FAILURE],
    async (): Promise<{ data: Envelope & { list: unknown[] | null } }> => {
      const answer: { data: unknown } = await preLoginApi.getPublicServices();
      // A yes is the bare list.
      const list = Array.isArray(answer.data) && answer.data;
      return { data: list ? { isSuccessful: true, list } : { ...(answer.data as Envelope), list: null } };
    },
    ({ list }) => list,
    shortReasonOf,
  );
