/*
 * Joins `useAddContact` to the form: its dialog becomes the child, all the rest become props. The
 * route may come without `onSelect`, and then the person is only saved.
 */
import { PersonForm } from '@/domain/people/book/PersonForm';
import type { PageProps } from '@/state/navigation';
import type { ContactChoice } from './ContactDestinationsListScreen';
import { useAddContact } from './useAddContact';

/** Adds a person to the destination book. */
export default function AddContactDestinationList({
  route,
}: PageProps<'addContactDestinationList', Partial<ContactChoice>>) {
  const { dialog, ...form } = useAddContact(route.params?.onSelect);
  return <PersonForm {...form}>{dialog}</PersonForm>;
}
