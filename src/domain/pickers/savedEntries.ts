import type { PickerItem, PickerPerson } from '@/api/answers/destinations';
import type { Id } from '@/api/rows';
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
