import { bankApi } from '../../../api/bankApi';
import { refusal } from '../../../state/operations';
import { selectUUID } from '../../../state/selectors';
import type { AppThunk } from '../../../store';
import { cardActions } from '../cardSlice';
import { type ListedCard, toListCard, withoutBalance } from '../records';
import { cardListing } from './cardsListScreenSlice';
import { listActions } from './listActions';

export const {
  setList: setCardsList,
  filterList: filterCardList,
  getBalance,
} = listActions<ListedCard>(cardListing, {
  askBalance: bankApi.getBalanceCards,
  keepBalance: cardActions.updateCardBalanceById,
});

/** Loads the cards for the pages of both generations, and gives them in the older form. */
export const getCardsList = (): AppThunk<Promise<ListedCard[]>> => async (dispatch, getState) => {
  const uuid = selectUUID(getState());
  const response = await bankApi.getCardsList();
  if (!response.data.isSuccessful) throw refusal('getCardsList', response);
  const cardList = response.data.cardList ?? [];
  const items = cardList.map((card) => toListCard(card, uuid));
  dispatch(cardActions.setUserCards(cardList.map(withoutBalance)));
  dispatch(setCardsList(items, uuid));
  return items;
};
