/*
 * Loads the customer's cards and stores one answer in two forms: as records in the newer card
 * slice and as older items in the older pages' list. The other actions come from `listActions`,
 * bound to the cards' field names and balances.
 */
import { answerOrThrow, failInItsWords, messageOf } from '@/state/askBank';
import { selectUUID } from '@/state/selectors';
import type { AppThunk } from '@/store';
import { balances } from '../balances';
import { cardActions } from '../cardSlice';
import { type ListedCard, toListCard, withKnownBalances } from '../records';
import { CardServiceProvider } from '../services';
import { cardListing } from './cardsListScreenSlice';
import { listActions } from './listActions';

export const {
  setList: setCardsList,
  filterList: filterCardList,
  getBalance,
} = listActions<ListedCard>(cardListing, balances.card);

/** Loads the cards for the pages of both generations, and gives them in the older form. */
export const getCardsList = (): AppThunk<Promise<ListedCard[]>> => async (dispatch, getState) => {
  // Read before the request, so the items keep the owner they were asked for. `setCardsList` drops
  // them if another customer is current by then.
  const uuid = selectUUID(getState());
  const { cardList } = await answerOrThrow(
    () => CardServiceProvider.getUserCards(uuid).catch(failInItsWords),
    messageOf,
  );
  // Reads the state after the wait, so a balance that came in meanwhile is seen too. An answer
  // without `cardList` counts as an empty list.
  const cards = withKnownBalances(cardList ?? [], getState().card.userCards);
  const items = cards.map((card) => toListCard(card, uuid));
  dispatch(cardActions.setUserCards(cards));
  dispatch(setCardsList(items, uuid));
  return items;
};
