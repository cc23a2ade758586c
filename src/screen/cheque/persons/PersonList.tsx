import type { ListedPerson } from '../digitalChequeSlice';
import { CreateNewPersonButton } from './CreateNewPersonButton';
import { CreatePersonForm } from './CreatePersonForm';
import { PersonItem } from './PersonItem';
import type { PersonForm } from './usePersonForm';

type Props = {
  persons: ListedPerson[];
  form: PersonForm;
  addTitle: string;
  onAdd: (person: ListedPerson) => void;
  /** The page decides what goes, and whether it asks first. */
  onDelete: (person: ListedPerson) => void;
};

/** The receivers or guarantors entered so far, and the form for the next one. */
export function PersonList({ persons, form, addTitle, onAdd, onDelete }: Props) {
  function add() {
    const person = form.take();
    if (person) onAdd(person);
  }

  return (
    <>
      {persons.map((person) => (
        <PersonItem key={person.id} person={person} onDelete={() => onDelete(person)} />
      ))}
      <CreatePersonForm {...form.fields} />
      <CreateNewPersonButton title={addTitle} disabled={!form.isComplete || form.isAsking} onPress={add} />
    </>
  );
}
