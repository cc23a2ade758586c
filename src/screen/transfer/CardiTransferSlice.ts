/*
 * Holds the card that pays, the destination chosen for it and the saved destination cards. A
 * choice goes into the field that is named beside its action.
 */
import { type OwnEntries, replaceEntries, type SavedEntry } from '../../domain/pickers/savedEntries';
import type { ChosenDestination } from '../../domain/pickers/selections';
import type { CardModel } from '../../domain/records/records';
import { GET_CARD_DIST_LIST_SUCCESS, SELECT_CARD_DIST, SELECT_CARD_SOURCE } from '../../state/actionTypes';
import { sliceReducer } from '../../state/sliceReducer';

const initialState = {
  selectedCardSource: {} as Partial<CardModel>,
  selectedCardDist: {} as Partial<ChosenDestination>,
  /** The cards that customers have saved as destinations. */
  cardsList: [] as SavedEntry[],
};

export const CardiTransfer = sliceReducer(
  initialState,
  {
    [SELECT_CARD_SOURCE]: 'selectedCardSource',
    [SELECT_CARD_DIST]: 'selectedCardDist',
    // The list that is already there goes in too, because a loaded list belongs to one owner's
    // uuid and not to the whole field.
    [GET_CARD_DIST_LIST_SUCCESS]: ({ cardsList }, own: OwnEntries) => ({
      cardsList: replaceEntries(cardsList, own),
    }),
  },
  { lasts: 'profile', keeps: ['cardsList'] },
);
