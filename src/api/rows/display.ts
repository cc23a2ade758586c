/*
 * Reads the display list, switches single cards and accounts on or off, and changes their order.
 * Switching names a card by `pan` and an account by its number.
 */
import type { DisplayItems } from '../answers/display';
import { get, LANG, post } from '../rows';

/** Which cards and accounts the bank lists, and in which order. */
export const displayRows = {
  getCardAccountDisplay: () => get<DisplayItems>('CardAccountDisplay/List'),
  showCard: (pan: string) => post('CardAccountDisplay/CardEnable', { pan }),
  hideCard: (pan: string) => post('CardAccountDisplay/CardDisable', { pan }),
  showAccount: (accountNumber: string) => post('CardAccountDisplay/AccountEnable', { accountNumber }),
  hideAccount: (accountNumber: string) => post('CardAccountDisplay/AccountDisable', { accountNumber }),
  // A move takes the numeric ids of two cards, not the `pan` that `showCard` and `hideCard` take.
  updateCardsPriority: (move: { sourceUserCardId: number; destinationUserCardId: number }) =>
    post('CardList/UpdatePriority', move, LANG),
  updateAccountsPriority: (move: { sourceUserAccountId: number; destinationUserAccountId: number }) =>
    post('AccountList/UpdatePriority', move, LANG),
};
