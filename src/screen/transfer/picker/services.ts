/*
 * Groups the picker's calls to bankApi into one that fetches the destinations, three that add one
 * and three that remove one. Each function hands back what bankApi returns, so waiting for it and
 * dealing with a failure is left to the caller.
 */
import { bankApi } from '@/api/bankApi';
import type { Id } from '@/api/rows';

/**
 * Removal<'cardId'> needs both cardId and destinationPersonId, so an object made for removing an
 * account doesn't fit a card.
 */
type Removal<Field extends string> = { destinationPersonId: Id } & Record<Field, Id>;
type Addition = { number: string; name: string; nameFamily: string };
type AocAddition = { isLoan: boolean; id: null } & Addition & { flag: 1 };

export const PickerServiceProvider = {
  /** The customer's own accounts and cards come too, with the id -1. */
  fetchDestinations: () => bankApi.getDestinationsWithOwn(),
};

export const DestinationServiceProvider = {
  addDestinationAccount: (account: AocAddition) => bankApi.addDestinationAccount(account),
  addDestinationCard: (card: AocAddition) => bankApi.addDestinationCard(card),
  addDestinationIban: (iban: Addition) => bankApi.addDestinationIban(iban),
};

/** Misspelt like the bank's own path. */
export const DestiantionServiceProvider = {
  removeDestinationAccount: ({ accountId, destinationPersonId }: Removal<'accountId'>) =>
    bankApi.deleteDesAccount(accountId, destinationPersonId),
  removeDestinationCard: ({ cardId, destinationPersonId }: Removal<'cardId'>) =>
    bankApi.deleteDesCard(cardId, destinationPersonId),
  removeDestinationIban: ({ ibanId, destinationPersonId }: Removal<'ibanId'>) =>
    bankApi.deleteDesIban(ibanId, destinationPersonId),
};
