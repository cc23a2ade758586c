/*
 * Lists the selected person's destinations and leads to the editor for adding or changing one. The
 * person is read from the store by the selected id, so a saved change shows here without being
 * passed back. A deletion takes two steps: the row's action works out the person without the entry
 * and keeps that as pending, and only a yes to the question stores it.
 */
import { useState } from 'react';
import { asText } from '@/bank/digits';
import { DestinationsPage } from '@/domain/people/book/DestinationsPage';
import { withLoans } from '@/domain/people/book/kinds';
import { DeleteQuestion } from '@/domain/people/book/rowActions';
import { useTranslation } from '@/i18n';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import type { PageProps } from '@/state/navigation';
import { type CounterPerson, editOrAddDesPeople, selectSelectedPeople } from './dashboardPeopleSlice';
import { counterKinds, removeItemFormPeopleDes } from './dashboardPeopleUtils';

/** The cards and toll tags of the selected person. */
export default function PeopleInformation({ navigation }: PageProps<'dashboardPeopleDestination'>) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  // Undefined when nobody in the book has the selected id. The lists are then read as absent, and
  // a delete does nothing.
  const person = useAppSelector(selectSelectedPeople);
  /** What is to be deleted, and the person as that would leave them. */
  const [pending, setPending] = useState<{ name: string; left: CounterPerson }>();

  function remove() {
    // The whole remaining person is dispatched, and the reducer lays it over the stored one with
    // the same id.
    if (pending) dispatch(editOrAddDesPeople(pending.left));
    setPending(undefined);
  }

  // Cards come from two lists, ordinary and loan, but are shown as one kind. An entry's isLoan
  // therefore travels with it to the editor, which needs it to find the right list again. An entry
  // without a name is named by its number in the question.
  return (
    <DestinationsPage
      person={person}
      kinds={counterKinds}
      entriesOf={(kind) =>
        kind === 'card' ? withLoans(person?.cardList, person?.loanCardList) : withLoans(person?.etcList)
      }
      noResultText={t('PeopleInfo.noResultSearch')}
      onAdd={(type) => navigation.navigate('dashboardAddPeopleBankItem', { type, isAdd: true })}
      onEdit={(type, { number, name, isLoan }) =>
        navigation.navigate('dashboardAddPeopleBankItem', {
          type,
          isAdd: false,
          defaultNumber: number,
          defaultName: name,
          isLoan,
        })
      }
      onDelete={(kind, entry) =>
        person &&
        setPending({
          name: asText(entry.name || entry.number),
          left: removeItemFormPeopleDes(person, kind, entry),
        })
      }
    >
      <DeleteQuestion
        name={pending?.name}
        message="PeopleInfo.doYouConfirmToDeleteDestination"
        onYes={remove}
        onNo={() => setPending(undefined)}
      />
    </DestinationsPage>
  );
}
