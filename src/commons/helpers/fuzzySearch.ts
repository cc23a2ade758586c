import { convertNumberToEnglish } from '@/bank/digits';

const plain = (value: unknown) => convertNumberToEnglish(String(value ?? '')).toLowerCase();

/** How many letters of the term have to be changed, added or left out until it stands in the text. */
function countErrors(term: string, text: string) {
  if (text.includes(term)) return 0;
  // For each beginning of the term: the errors of its best match that ends at the current letter.
  const errors = Array.from({ length: term.length + 1 }, (_, length) => length);
  let fewest = term.length;
  for (const letter of text) {
    let diagonal = errors[0];
    for (let length = 1; length <= term.length; length++) {
      const above = errors[length];
      const replaced = diagonal + (term[length - 1] === letter ? 0 : 1);
      errors[length] = Math.min(replaced, above + 1, errors[length - 1] + 1);
      diagonal = above;
    }
    fewest = Math.min(fewest, errors[term.length]);
  }
  return fewest;
}

/** A field, or a path to one such as "parent.name". A list on the way stands for each of its members. */
export type SearchField<Item> = keyof Item | `${keyof Item & string}.${string}`;

const valuesAt = (item: unknown, field: PropertyKey) =>
  String(field)
    .split('.')
    .reduce<unknown[]>((values, name) => values.flatMap((value) => Object(value)[name] ?? []), [item]);

/**
 * The items that hold the term in one of the fields, best match first. The threshold is the share of the term
 * that may differ: 0 wants it as it stands, 1 takes anything. Persian and ASCII digits are the same.
 */
export function fuzzySearch<Item>(
  items: readonly Item[],
  term: string,
  fields: readonly SearchField<Item>[],
  threshold: number,
): Item[] {
  const wanted = plain(term);
  const errorsOf = (item: Item) =>
    fields.flatMap((field) => valuesAt(item, field)).map((value) => countErrors(wanted, plain(value)));
  return items
    .map((item) => ({ item, errors: Math.min(wanted.length, ...errorsOf(item)) }))
    .filter(({ errors }) => errors <= threshold * wanted.length)
    .sort((one, other) => one.errors - other.errors)
    .map(({ item }) => item);
}
