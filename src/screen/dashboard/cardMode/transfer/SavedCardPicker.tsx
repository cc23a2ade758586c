/*
 * Lists the saved cards from the counter's book in a searchable page. A picked card goes to
 * onSelect and the page closes; a card entered on the add page comes back through the same
 * function. Deleting waits for a yes and then updates the owner in the store, from which the list
 * is derived again.
 */
import { useState } from 'react';
import { ModalMessage } from '@/commons/ktv/ModalMessage';
import { SearchPage } from '@/commons/ktv/SearchPage';
import { useTranslation } from '@/i18n';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { useAppNavigation } from '@/state/navigation';
import { editOrAddDesPeople, selectCounterPeople } from '../people/dashboardPeopleSlice';
import { CardItem } from './CardItem';
import { type ChosenCard, listNameOf, type SavedDestination, savedCardsOf, searchCards } from './savedCards';

export type PickerParams = { onSelect: (card: ChosenCard) => void };

type Props = Partial<PickerParams> & { title: string; isLoan?: boolean };

/** The cards or the loan cards of the counter's book: one is picked, deleted, or entered anew. */
export function SavedCardPicker({ title, isLoan = false, onSelect }: Props) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const cards = savedCardsOf(useAppSelector(selectCounterPeople), isLoan);
  // The card waiting for a yes or no. The dialog is visible exactly while this is set.
  const [toDelete, setToDelete] = useState<SavedDestination>();

  // Copies three fields by name, so a picked row doesn't carry its owner along to the form.
  function choose({ number, name, cardName }: ChosenCard) {
    // The page takes presses while it slides away.
    if (!navigation.isFocused()) return;
    onSelect?.({ number, name, cardName });
    navigation.goBack();
  }

  // Sends the owner's list without this number; every entry with the number goes, whatever its
  // name. The person stays, even with an empty list.
  function deleteItem({ owner, number }: SavedDestination) {
    const list = listNameOf(isLoan);
    dispatch(
      editOrAddDesPeople({ id: owner.id, [list]: owner[list].filter((card) => card.number !== number) }),
    );
    setToDelete(undefined);
  }

  // The empty text depends on the search term: one for a search that finds nothing, another for a
  // list with no cards at all.
  return (
    <SearchPage
      title={title}
      onBack={() => navigation.goBack()}
      items={cards}
      search={(items, term) => searchCards(items, term, isLoan)}
      delay={0}
      emptyText={(term) => t(term ? 'Loan.emptyFilterWarning' : 'Loan.emptyWarning')}
      renderItem={(card) => (
        <CardItem {...card} onPress={() => choose(card)} onDelete={() => setToDelete(card)} />
      )}
      onAdd={() => navigation.navigate('dashBoardAddNewDestCard', { isLoan, onSelect: choose })}
    >
      <ModalMessage
        type="confirm"
        isModalVisible={Boolean(toDelete)}
        message={t('Dashboard.doYouConfirmToDeleteCard')}
        onPressYes={() => toDelete && deleteItem(toDelete)}
        onPressNo={() => setToDelete(undefined)}
      />
    </SearchPage>
  );
}
