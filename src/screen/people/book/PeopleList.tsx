/*
 * Shows the phone's copy of the people book and leads to the pages that add, edit or open a
 * person. The list is loaded on opening and again from the footer, through the same load function.
 * Deletion asks first, naming the person, and then dispatches the action; both dialogs are drawn
 * inside the page.
 */
import { ListFooterComponent } from '@/commons/ktv/ListFooterComponent';
import { cardShadowStyle } from '@/commons/ui/theme';
import { useOpeningLoad } from '@/domain/asking/useOpeningLoad';
import { PeoplePage } from '@/domain/people/book/PeoplePage';
import { fullName } from '@/domain/people/book/persons';
import { RowMenu } from '@/domain/people/book/rowActions';
import { useTranslation } from '@/i18n';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import type { PageProps } from '@/state/navigation';
import { selectUserPeopleList } from '@/state/selectors';
import { deleteDesPeopleItem, getPeopleDesList, selectPeople } from './peopleBookActions';
import type { PeopleDestination } from './peopleInformationSlice';
import { useDeletion } from './useBookChange';

/** The people book that the bank keeps for the customer. */
export default function PeopleList({ navigation }: PageProps<'peopleList'>) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const people = useAppSelector(selectUserPeopleList);
  // Comes from the store, so it also covers reloads that a change has started, not just the one on
  // opening.
  const isLoading = useAppSelector((state) => state.peopleInformation.isLoading);
  const deletion = useDeletion();

  const { failure, load, dialog, ...opening } = useOpeningLoad(() => dispatch(getPeopleDesList()));

  // The store keeps only the person's id, and the next page finds the person by it. So the
  // selection goes first, or that page could open with the person chosen before.
  function open(person: PeopleDestination) {
    // The payload is the id alone, so later changes to the person reach the next page.
    dispatch(selectPeople(person));
    navigation.navigate('peopleInformationList');
  }

  return (
    <PeoplePage
      people={people}
      hint={t('PeopleInfo.toReviewDestinationsChooseYourPeople')}
      isLoading={isLoading || opening.isLoading}
      failure={failure}
      onChoose={open}
      onAdd={() => navigation.navigate('addNewPeopleDes')}
      menuOf={(peopleInfo) => (
        <RowMenu
          onEdit={() => navigation.navigate('addNewPeopleDes', { isEdit: true, peopleInfo })}
          onDelete={() => deletion.ask(fullName(peopleInfo), deleteDesPeopleItem(peopleInfo.id))}
        />
      )}
      footer={
        <ListFooterComponent
          text={t('PeopleInfo.updateList')}
          loading={isLoading}
          onPress={load}
          style={cardShadowStyle}
        />
      }
    >
      {deletion.dialogs}
      {dialog}
    </PeoplePage>
  );
}
