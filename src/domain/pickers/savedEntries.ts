import type { DestinationPerson, PickerItem, PickerPerson } from '@/api/answers/destinations';
import type { Id } from '@/api/rows';
import { destinationGroups } from '@/bank/contacts';
import { getNumber } from '@/bank/digits';
import {
  ADD_OR_EDIT_DES_PEOPLE_SUCCESS,
  DELETE_DES_CARD_SUCCESS,
  DELETE_DESTINATION_SUCCESSFUL,
  GET_PEOPLE_INFO_LIST_SUCCESS,
} from '@/state/actionTypes';
import type { Owned } from '@/state/selectors';

/** An account, card or IBAN of the older pickers. `name` is the owner's, followed by the bank's. */
export type SavedEntry = PickerItem & Owned & { name: string; owner: Omit<PickerPerson, 'items'> };

/** What takes the place of one customer's entries in a list. */
export type OwnEntries<Entry = SavedEntry> = Owned & { entries: Entry[] };

type WithId = { id?: Id };

/** The bank gives own accounts and cards the id -1; in the older lists, it gives it to their owner. */
export const isOwnEntry = ({ id, owner }: WithId & { owner?: WithId }) => [id, owner?.id].includes(-1);

export const replaceEntries = <Entry extends Owned>(all: Entry[], { uuid, entries }: OwnEntries<Entry>) => [
  ...entries,
  ...all.filter((entry) => entry.uuid !== uuid),
];

/** A saved entry, or what a form has chosen: that bears no `uuid`, and no owner's id if it was typed. */
type Entry = Partial<Owned> & { number?: string; owner?: WithId };
type IsGone = (entry: Entry) => boolean;

/**
 * What tells that saved destinations were deleted or corrected, here or on another phone. Whoever changes a saved payee
 * also sends `bookChanged`.
 */
export const BOOK_CHANGES = [
  DELETE_DES_CARD_SUCCESS,
  DELETE_DESTINATION_SUCCESSFUL,
  ADD_OR_EDIT_DES_PEOPLE_SUCCESS,
  GET_PEOPLE_INFO_LIST_SUCCESS,
];

/**
 * A slice's handlers for these changes: a former number must neither be offered nor stay chosen until the next load.
 * `groups` are the lists of the people book that the slice draws on.
 */
export function withoutGone<State>(
  without: (state: State, isGone: IsGone) => Partial<State>,
  groups: readonly (typeof destinationGroups)[number][] = destinationGroups,
) {
  const isLostBy =
    (people: DestinationPerson[]): IsGone =>
    ({ owner, number }) => {
      const owners = people.filter(({ id }) => id === owner?.id);
      const entries = owners.flatMap((person) => groups.flatMap((group) => person[group] ?? []));
      return owners.length > 0 && !entries.some((entry) => getNumber(entry.number) === getNumber(number));
    };
  return {
    [DELETE_DES_CARD_SUCCESS]: (state: State, gone: Entry) =>
      without(
        state,
        ({ uuid = gone.uuid, owner, number }) =>
          owner?.id !== undefined && uuid === gone.uuid && number === gone.number,
      ),
    [DELETE_DESTINATION_SUCCESSFUL]: (state: State, personId: number) =>
      without(state, ({ owner }) => owner?.id === personId),
    [ADD_OR_EDIT_DES_PEOPLE_SUCCESS]: (state: State, person: DestinationPerson) =>
      without(state, isLostBy([person])),
    [GET_PEOPLE_INFO_LIST_SUCCESS]: (state: State, people: DestinationPerson[]) =>
      without(state, isLostBy(people)),
  };
}
