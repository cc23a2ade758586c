import { bankApi } from '@/api/bankApi';
import { answerOrThrow, failInItsWords, messageOf } from '@/state/askBank';
import { selectUUID } from '@/state/selectors';
import { cardActions } from '../cardSlice';
import { type ListedCard, toListCard, withoutBalance } from '../records';
import { cardListing } from './cardsListScreenSlice';
import { listActions, loadList } from './listActions';

export const {
  setList: setCardsList,
  filterList: filterCardList,
  getBalance,
} = listActions<ListedCard>(cardListing, {
  askBalance: bankApi.getBalanceCards,
  keepBalance: cardActions.updateCardBalanceById,
});

/** Loads the cards for the pages of both generations, and gives them in the older form. */
export const getCardsList = () =>
  loadList(cardActions, async (dispatch, getState): Promise<ListedCard[]> => {
    const uuid = selectUUID(getState());
    const { cardList } = await answerOrThrow(() => bankApi.getCardsList().catch(failInItsWords), messageOf);
    const cards = cardList ?? [];
    const items = cards.map((card) => toListCard(card, uuid));
    dispatch(cardActions.setUserCards(cards.map(withoutBalance)));
    dispatch(setCardsList(items, uuid));
    return items;
  });
