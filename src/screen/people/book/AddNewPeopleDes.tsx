/*
 * Shows one form for two jobs, which the route tells apart: with isEdit it changes the given
 * person, otherwise it adds a new one. The typed contact goes through useSaving to the matching
 * book action, and the busy flag and dialog come back into the form.
 */
import { PersonForm } from '@/domain/people/book/PersonForm';
import { personOf, usePersonFields } from '@/domain/people/book/usePersonFields';
import { useAppSelector } from '@/state/hooks';
import type { PageProps } from '@/state/navigation';
import { selectUserPeopleList } from '@/state/selectors';
import { addContactDestination, editOrAddDesPeople } from './peopleBookActions';
import type { PeopleDestination } from './peopleInformationSlice';
import { useSaving } from './useBookChange';

type Props = PageProps<'addNewPeopleDes', { isEdit: boolean; peopleInfo: PeopleDestination }>;

/** Adds a person to the bank's book, or edits one. */
export default function AddNewPeopleDes({ route }: Props) {
  const edited = route.params?.isEdit ? route.params.peopleInfo : undefined;
  const people = useAppSelector(selectUserPeopleList);
  // Only a new person is held against the book; an edit passes no people, so nobody is matched
  // with their own entry.
  const fields = usePersonFields(edited, edited ? [] : people);
  const { contact } = fields;
  const { confirm, isSending, dialog } = useSaving(() =>
    edited ? editOrAddDesPeople(edited, personOf(contact)) : addContactDestination(contact),
  );

  return (
    <PersonForm
      fields={fields}
      longestName={20}
      isReady={Boolean(contact.mobileNumber || contact.email)}
      isBusy={isSending}
      onSave={confirm}
    >
      {dialog}
    </PersonForm>
  );
}
