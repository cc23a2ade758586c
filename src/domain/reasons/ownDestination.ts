import { isCardInUserCards } from '../../bank/cardNumberUtils';
import type { RootState } from '../../store';

/** Liquidity management: the reason that only a transfer to oneself can have. */
export const OWN_REASON_CODE = 'LMAP';

/** Whether the destination chosen in the picker is the customer's own. */
export function selectIsDestinationMine({ picker, account, card }: RootState) {
  const { type, key, entity, isMine } = picker.selectedTransferDestination;
  if (type === 'card') return isCardInUserCards(entity?.number || key, card.userCards);
  return isMine === true || account.accounts.some(({ number }) => number === entity?.number);
}
