import type { Destination, DestinationPerson } from '@/api/answers/destinations';

/** The lists of destinations that each person of the destination book has. */
export const destinationGroups = [
  'accountList',
  'loanAccountList',
  'cardList',
  'loanCardList',
  'ibanList',
  'etcList',
] as const;

type Contacts = DestinationPerson[] | null | undefined;
type Group = (typeof destinationGroups)[number];

/** The first entry that holds the value, and the last person with such an entry. */
export function getExistingItemInContacts(
  contacts: Contacts,
  value: unknown,
  list: Group,
  field: keyof Destination,
) {
  if (!value || !contacts) return null;
  const holds = (item: Destination) => item[field] === value;
  const holders = contacts.filter((contact) => contact[list]?.some(holds));
  if (!holders.length) return null;
  return {
    selectedContact: holders[holders.length - 1],
    selectedItem: holders[0][list].filter(holds).slice(0, 1),
  };
}

export const itemExistsInContacts = (...search: Parameters<typeof getExistingItemInContacts>) =>
  getExistingItemInContacts(...search) !== null;

/** Joins one list of all people. One that can't be read counts as empty, so that the others still show. */
function join(contacts: Contacts, list: Group) {
  try {
    return (contacts ?? []).flatMap(({ name, family, mobileNumber, id, email, [list]: items }) =>
      (items ?? []).map((item) => ({ ...item, parent: { name, family, mobileNumber, id, email } })),
    );
  } catch {
    return [];
  }
}

/** All destinations but the toll tags, by kind, each with the person it belongs to. */
export const flatDestination = (contacts: Contacts) => ({
  ibanList: join(contacts, 'ibanList'),
  accountList: join(contacts, 'accountList'),
  loanAccountList: join(contacts, 'loanAccountList'),
  cardList: join(contacts, 'cardList'),
  loanCardList: join(contacts, 'loanCardList'),
});
