/*
 * Draws one person of the book; a person without a mobile number or email is accepted too.
 */
import { PeopleDestItem } from '@/domain/people/book/PeopleDestItem';
import { fullName, type Person } from '@/domain/people/book/persons';

export const ContactDestinationsListItem = ({ item }: { item: Partial<Person> }) => (
  <PeopleDestItem name={fullName(item)} mobileNumber={item.mobileNumber} email={item.email} />
);
