/*
 * Describes the cards list for the shared `ListScreen`: where its rows come from, how they are
 * loaded and filtered, and which services a card has. Opening, filtering and drawing the rows are
 * handled there.
 */
import { filterCardList, getBalance, getCardsList } from '@/domain/records/lists/cardsListActions';
import type { ListedCard } from '@/domain/records/records';
import type { PageProps } from '@/state/navigation';
import { selectUserCards, selectUserFilteredCards } from '@/state/selectors';
import { cardServices, DeletedFromCardOtherServices } from '../serviceTiles';
import { type List, ListScreen } from './ListScreen';

/**
 * With `alwaysLoads` off, opening the screen asks for a load only if the store has no cards, and
 * the accounts screen may have loaded them by then. The button under the list still fetches them
 * anew.
 */
const cards: List<ListedCard> = {
  kind: 'card',
  texts: {
    title: 'dashboard.pageTitles.card',
    update: 'CardsListScreen.updateList',
    empty: 'CardsListScreen.emptyWarning',
    emptyFilter: 'CardsListScreen.emptyFilterWarning',
  },
  selectItems: selectUserCards,
  selectFiltered: selectUserFilteredCards,
  selectBalanceLoading: ({ cardsListScreen }) => cardsListScreen.getBalanceLoading,
  load: getCardsList,
  alwaysLoads: false,
  filter: filterCardList,
  getBalance,
  services: cardServices,
  hiddenServices: [...DeletedFromCardOtherServices, 'ListOfCard_Accounts'],
};

export default function CardListScreen({ navigation }: PageProps<'CardListScreen'>) {
  return <ListScreen list={cards} navigation={navigation} />;
}
