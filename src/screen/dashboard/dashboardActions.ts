import { preLoginApi } from '../../api/preLoginApi';
import type { Envelope } from '../../api/rows';
import type { NewCard } from '../../domain/counter/dashboardSlice';
import { stringsI18n } from '../../i18n';
import {
  ADD_CARD_TO_DASHBOARD,
  DELETE_CARD,
  FIX_CARD_NAME,
  GET_PUBLIC_SERVICES_FAILURE,
  GET_PUBLIC_SERVICES_LOADING,
  GET_PUBLIC_SERVICES_SUCCESS,
  HIDE_CARD_SERVICES_ERROR_MODAL,
  SELECT_DASHBOARD_CARD,
} from '../../state/actionTypes';
import type { AppThunk } from '../../store';
import { defaultCardName, hasTypedName } from './cardNames';

/** Takes the place of a saved card with the same number, and comes into view. */
export const addCard = (card: NewCard) => ({ type: ADD_CARD_TO_DASHBOARD, payload: card });

export const deleteCard = (cardNumber: string) => ({ type: DELETE_CARD, payload: cardNumber });

export const selectCard = (position: number) => ({ type: SELECT_DASHBOARD_CARD, payload: position });

export const hideCardServicesModal = () => ({ type: HIDE_CARD_SERVICES_ERROR_MODAL });

/** Puts default names into the current language. An untouched list needs no enciphering and storing anew. */
export const fixCardList = (): AppThunk => (dispatch, getState) => {
  const names = getState()
    .dashboard.cardList.filter(
      (card) => !hasTypedName(card) && card.cardName !== defaultCardName(card.cardNumber),
    )
    .map(({ cardNumber }) => [cardNumber, defaultCardName(cardNumber)]);
  if (names.length) dispatch({ type: FIX_CARD_NAME, payload: Object.fromEntries(names) });
};

/** Loads what the counter offers for which cards. It never fails. */
export const getPublicServices = (): AppThunk<Promise<void>> => async (dispatch) => {
  dispatch({ type: GET_PUBLIC_SERVICES_LOADING });
  const answer = await preLoginApi.getPublicServices().then(
    ({ data }): unknown => data,
    () => undefined,
  );
  if (Array.isArray(answer)) return void dispatch({ type: GET_PUBLIC_SERVICES_SUCCESS, payload: answer });
  const reason = (answer as Envelope | undefined)?.message || stringsI18n.t('main.connectionError');
  dispatch({ type: GET_PUBLIC_SERVICES_FAILURE, payload: reason });
};
