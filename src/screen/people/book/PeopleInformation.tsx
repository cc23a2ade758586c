/*
 * Lists the destinations of the person whose id the store holds as selected, and starts adding,
 * editing and deleting them. Since the person is looked up in the phone's book, changes made by
 * the actions appear here without being passed along. Editing hands the current values to the form
 * page through the route.
 */
import { asText } from '@/bank/digits';
import { DestinationsPage } from '@/domain/people/book/DestinationsPage';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { useReloadInDoubt } from '@/state/inDoubt';
import type { PageProps } from '@/state/navigation';
import { entriesOf } from './bookKinds';
import { deleteDestination, findSelectedAnew } from './peopleBookActions';
import { selectSelectedPeople } from './peopleInformationSlice';
import { useDeletion } from './useBookChange';

const kinds = ['account', 'card', 'iban', 'etc'] as const;

/** The destinations of the selected person. */
export default function PeopleInformation({ navigation }: PageProps<'peopleInformationList'>) {
  const person = useAppSelector(selectSelectedPeople);
  const dispatch = useAppDispatch();
  const deletion = useDeletion('PeopleInfo.doYouConfirmToDeleteDestination');
  const peopleId = person?.id;

  // The selected person may be gone after the reload, and then this page has nothing to show. The
  // focus check is needed because the reload takes time: by then another page may be in front, and
  // goBack must not close that one.
  useReloadInDoubt(async () => {
    if (!(await dispatch(findSelectedAnew())) && navigation.isFocused()) navigation.goBack();
  });

  return (
    <DestinationsPage
      person={person}
      kinds={kinds}
      entriesOf={(kind) => entriesOf(person, kind)}
      onAdd={(type) => navigation.navigate('addPeopleBankItem', { type, peopleId, isAdd: true })}
      onEdit={(type, { id, number, name, isLoan }) =>
        navigation.navigate('addPeopleBankItem', {
          id,
          peopleId,
          type,
          isAdd: false,
          defaultNumber: number,
          defaultName: name,
          isLoan,
        })
      }
      onDelete={(kind, { id, name, number }) =>
        person && deletion.ask(asText(name || number), deleteDestination(kind, id, person.id))
      }
    >
      {deletion.dialogs}
    </DestinationsPage>
  );
}
