import { asText, convertNumberToEnglish, holds, type Told } from '@/bank/digits';

/** What is said of a person in the bank's book and in the counter's alike. */
export type Person = { name: string; family: string; mobileNumber?: string; email?: string };

export const fullName = ({ name, family }: Partial<Person>) => [name, family].filter(Boolean).join(' ');

/** Digits of either kind find each other; letter case counts. */
export const searchBy =
  <Item>(textsOf: (item: Item) => Told[]) =>
  <Found extends Item>(items: Found[], term: string) => {
    const wanted = convertNumberToEnglish(term);
    return items.filter((item) =>
      textsOf(item).some((text) => holds(convertNumberToEnglish(asText(text)), wanted)),
    );
  };

export const searchPeople = searchBy((person: Person) => [
  fullName(person),
  person.mobileNumber,
  person.email,
]);
