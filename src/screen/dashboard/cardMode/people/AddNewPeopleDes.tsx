/*
 * Shows the person form, empty or filled from the route, and saves the result to the counter's
 * book. An edit is laid over the stored person by id; a new person is added and also handed to the
 * caller, if it asked for one.
 */
import { PersonForm } from '@/domain/people/book/PersonForm';
import { personOf, usePersonFields } from '@/domain/people/book/usePersonFields';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import type { PageProps } from '@/state/navigation';
import {
  addContactDestination,
  type CounterPerson,
  editOrAddDesPeople,
  newPersonIn,
  selectCounterPeople,
} from './dashboardPeopleSlice';

type Props = PageProps<
  'dashboardAddPeopleToDestinationList',
  { isEdit: boolean; peopleInfo: CounterPerson; onSelect: (person: CounterPerson) => void }
>;

/** Adds a person to the counter's book, or edits one. */
export default function AddNewPeopleDes({ navigation, route }: Props) {
  const { isEdit, peopleInfo, onSelect } = route.params ?? {};
  const dispatch = useAppDispatch();
  const people = useAppSelector(selectCounterPeople);
  const edited = isEdit ? peopleInfo : undefined;
  const fields = usePersonFields(edited);

  function save() {
    // The page takes presses while it slides away.
    if (!navigation.isFocused()) return;
    const person = personOf(fields.contact);
    // Going back comes before onSelect, because the picker ignores a choice while its own page is
    // not in focus.
    navigation.goBack();
    if (edited) dispatch(editOrAddDesPeople({ id: edited.id, ...person }));
    else {
      dispatch(addContactDestination(person));
      // The reducer makes its person with the same function from the same list, so the ids agree:
      // with 1 and 3 in the book, both get 4.
      onSelect?.(newPersonIn(people, person));
    }
  }

  return <PersonForm fields={fields} onSave={save} />;
}
