/*
 * Keeps the source and destination chosen for a card transfer, and the saved destination cards.
 * The choices are dropped when a transfer begins or succeeds, while the saved cards stay and
 * change only as lists arrive or entries are gone.
 */
import type { CardModel } from '@/domain/records/records';
import {
  CARD_TRANSFER_SUCCESS,
  GET_CARD_DIST_LIST_SUCCESS,
  SELECT_CARD_DIST,
  SELECT_CARD_SOURCE,
  TRANSFER_BEGUN,
} from '@/state/actionTypes';
import { sliceReducer } from '@/state/sliceReducer';
import { type OwnEntries, replaceEntries, type SavedEntry, withoutGone } from './savedEntries';
import type { ChosenDestination } from './selections';

/**
 * Apart from the rest of the state, so that one object serves both as the start and as the reset.
 */
const nothingChosen = {
  selectedCardSource: {} as Partial<CardModel>,
  selectedCardDist: {} as Partial<ChosenDestination>,
};

const initialState = {
  ...nothingChosen,
  /** The cards that customers have saved as destinations. */
  cardsList: [] as SavedEntry[],
};

export const CardiTransfer = sliceReducer(
  initialState,
  {
    [SELECT_CARD_SOURCE]: 'selectedCardSource',
    [SELECT_CARD_DIST]: 'selectedCardDist',
    // Names only the two choices, so `cardsList` is left as it is.
    [CARD_TRANSFER_SUCCESS]: () => nothingChosen,
    [TRANSFER_BEGUN]: () => nothingChosen,
    [GET_CARD_DIST_LIST_SUCCESS]: ({ cardsList }, own: OwnEntries) => ({
      cardsList: replaceEntries(cardsList, own),
    }),
    ...withoutGone<typeof initialState>(({ cardsList }, isGone) => ({
      cardsList: cardsList.filter((entry) => !isGone(entry)),
    })),
  },
  { lasts: 'profile', keeps: ['cardsList'] },
);
