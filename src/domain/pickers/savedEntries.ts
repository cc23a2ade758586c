import type { PickerItem, PickerPerson } from '../../api/answers/destinations';
import type { Owned } from '../../state/selectors';

/** An account, card or IBAN of the older pickers. `name` is the owner's, followed by the bank's. */
export type SavedEntry = PickerItem & Owned & { name: string; owner: Omit<PickerPerson, 'items'> };

/** What takes the place of one customer's entries in a list. */
export type OwnEntries<Entry = SavedEntry> = Owned & { entries: Entry[] };

/** The person under whom the bank lists the customer's own accounts and cards. */
const SELF = -1;

export const isOwnEntry = ({ owner }: { owner?: Partial<PickerPerson> }) => owner?.id === SELF;

export const replaceEntries = <Entry extends Owned>(all: Entry[], { uuid, entries }: OwnEntries<Entry>) => [
  ...entries,
  ...all.filter((entry) => entry.uuid !== uuid),
];
