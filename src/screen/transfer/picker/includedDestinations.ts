import type { Destination, DestinationPerson } from '@/api/answers/destinations';
import { destinationGroups, flatDestination } from '@/bank/contacts';
import { asText } from '@/bank/digits';
import { isOwnEntry } from '@/domain/pickers/savedEntries';
import { settings } from '@/platform/settings';

/** A saved destination with the person it belongs to. */
export type DestinationEntry = ReturnType<typeof flatDestination>['accountList'][number];

type Test = (entry: Destination) => boolean;
/** Which entries of each list a service may pay; none of a list that it doesn't name. */
type Rules = Partial<Record<(typeof destinationGroups)[number], Test>>;

const isOthers: Test = (entry) => !isOwnEntry(entry);
const always: Test = () => true;
/** The bare prefix: the ordinary cards under it are no exception here. */
const hasLoanPrefix: Test = ({ number }) =>
  settings.loanCardPrefixes.some((prefix) => asText(number).startsWith(prefix));

const includedDestinationTable: Record<string, Record<string, Rules> | undefined> = {
  account: {
    Self_Account_Transfer: {
      accountList: isOwnEntry,
      cardList: (entry) => isOwnEntry(entry) && hasLoanPrefix(entry),
    },
    Account_Transfer: { accountList: isOthers, loanAccountList: always, loanCardList: isOthers },
    Account_PayaTransfer: { ibanList: always },
    Account_ShetabTransfer: { ibanList: always },
  },
  card: {
    Card_Transfer: {
      cardList: isOwnEntry,
      loanCardList: isOthers,
      loanAccountList: always,
      accountList: (entry) => isOwnEntry(entry) && ['DE', 'LO'].includes(entry.accountTypeString ?? ''),
    },
    Card_ShetabTransfer: { cardList: (entry) => isOthers(entry) && !hasLoanPrefix(entry) },
  },
};

/** Bonus and welfare accounts take no transfers. */
const takesTransfers: Test = ({ accountTypeString }) => !['BN', 'NO', 'RF'].includes(accountTypeString ?? '');

/** Leaves each person the entries that one of the services may pay, each number once. */
const processIncludedServicesOnDestinationGroup = (groups: DestinationPerson[], services: Rules[]) =>
  groups.map((group) => {
    const narrowed = { ...group };
    for (const list of destinationGroups) {
      const admitted = (group[list] ?? []).filter((entry) => services.some((rules) => rules[list]?.(entry)));
      narrowed[list] = [...new Map(admitted.map((entry) => [entry.number, entry])).values()];
    }
    return narrowed;
  });

/** All saved destinations, by the tab that shows them. */
export function listDestinations(groups: DestinationPerson[]) {
  const { accountList, loanAccountList, cardList, loanCardList, ibanList } = flatDestination(groups);
  return {
    accounts: [...accountList, ...loanAccountList],
    cards: [...cardList, ...loanCardList],
    ibans: ibanList,
  };
}

type Source = {
  type: string | null;
  key: string;
  entity: { number: string; services?: { key: string }[] | null } | null;
};

/** Those that the source may pay. A service counts by being there, enabled or not. */
export function getFilteredDestinationsBySource(groups: DestinationPerson[], { type, key, entity }: Source) {
  const table = includedDestinationTable[type ?? ''];
  const services = (entity?.services ?? []).flatMap((service) => table?.[service.key] ?? []);
  const { accounts, cards, ibans } = listDestinations(
    processIncludedServicesOnDestinationGroup(groups, services),
  );
  const isPayable: Test = (entry) => entry.number !== key && takesTransfers(entry);
  return {
    accounts: accounts.filter(isPayable),
    cards: cards.filter(isPayable),
    ibans: ibans.filter(takesTransfers),
  };
}
