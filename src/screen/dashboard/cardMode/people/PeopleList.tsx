/*
 * Shows everyone in the counter's book, with a menu on each row to edit or delete. Choosing a
 * person records the selection in the store and opens their destinations; adding and editing share
 * one form page, told apart by the route's isEdit. A deletion waits in local state until the
 * question is answered.
 */
import { useState } from 'react';
import { PeoplePage } from '@/domain/people/book/PeoplePage';
import { fullName } from '@/domain/people/book/persons';
import { DeleteQuestion, RowMenu } from '@/domain/people/book/rowActions';
import { useTranslation } from '@/i18n';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import type { PageProps } from '@/state/navigation';
import {
  type CounterPerson,
  deleteDesPeopleItem,
  selectCounterPeople,
  selectPeople,
} from './dashboardPeopleSlice';

/** The counter's people book. */
export default function PeopleList({ navigation }: PageProps<'dashboardPeopleList'>) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const people = useAppSelector(selectCounterPeople);
  const [pending, setPending] = useState<CounterPerson>();

  function open(person: CounterPerson) {
    // The selection must be stored along with the navigation, because the destinations page gets
    // no params and finds its person through the store.
    dispatch(selectPeople(person));
    navigation.navigate('dashboardPeopleDestination');
  }

  function remove() {
    // People are removed by id, so another person of the same name stays in the book.
    if (pending) dispatch(deleteDesPeopleItem(pending.id));
    setPending(undefined);
  }

  return (
    <PeoplePage
      people={people}
      hint={t('PeopleInfo.toReviewDestinationsChooseYourPeople')}
      onChoose={open}
      onAdd={() => navigation.navigate('dashboardAddPeopleToDestinationList')}
      menuOf={(peopleInfo) => (
        <RowMenu
          onEdit={() =>
            navigation.navigate('dashboardAddPeopleToDestinationList', { isEdit: true, peopleInfo })
          }
          onDelete={() => setPending(peopleInfo)}
        />
      )}
    >
      <DeleteQuestion name={pending && fullName(pending)} onYes={remove} onNo={() => setPending(undefined)} />
    </PeoplePage>
  );
}
