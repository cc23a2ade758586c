import { isCardInUserCards } from '@/bank/cardNumberUtils';
import type { RootState } from '@/store';

/** Liquidity management: the reason that only a transfer to oneself can have. */
export const OWN_REASON_CODE = 'LMAP';

/** By the bank's word (`isMine`), or because the customer's accounts or cards have that number. */
export const isOwnDestination = (
  { account, card }: Pick<RootState, 'account' | 'card'>,
  { number, isMine }: { number?: string; isMine?: boolean },
) =>
  isMine === true ||
  account.accounts.some((own) => own.number === number) ||
  isCardInUserCards(number, card.userCards);

/** The same of the destination chosen in the picker. */
export function selectIsDestinationMine(state: RootState) {
  const { key, entity, isMine } = state.picker.selectedTransferDestination;
  return isOwnDestination(state, { number: entity?.number || key, isMine });
}
