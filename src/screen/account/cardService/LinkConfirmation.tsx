/*
 * Asks for the second PIN of the card selected in the store, then dispatches a change to its
 * linked accounts. The page that uses it gives the texts, the rows and a function that builds the
 * operation from the card's data and PIN.
 */
import type { ReceiptRow } from '@/api/answers/transfers';
import type { CardInfo } from '@/api/requests';
import { Confirmation } from '@/domain/operation/Confirmation';
import type { Outcome } from '@/domain/operation/perform';
import { CardPinFields } from '@/domain/pin/CardPinFields';
import { useCardPin } from '@/domain/pin/useCardPin';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import type { AppThunk } from '@/store';
import { cardRow } from './cardOperations';

type Props = {
  title: string;
  /** They follow the card's number. */
  rows: ReceiptRow[];
  agreement: string;
  /**
   * It is a function and not a ready thunk, because the card's data is complete only after the PIN
   * is typed.
   */
  change: (cardInfo: CardInfo) => AppThunk<Promise<Outcome>>;
};

/** A change of the selected card's accounts, allowed by its second PIN. */
export function LinkConfirmation({ rows, change, ...texts }: Props) {
  const dispatch = useAppDispatch();
  // The card comes from the store and not from the route, so selectCard has to run before this
  // page opens.
  const card = useAppSelector((state) => state.accountToCard.selectedCard?.number);
  const pin = useCardPin({ card, service: 'CardAuthorize' });

  return (
    <Confirmation
      {...texts}
      leaveIcon="close"
      rows={[cardRow(card), ...rows]}
      isReady={pin.isComplete}
      send={() => dispatch(change(pin.cardInfo))}
      onUnknown={null}
    >
      <CardPinFields {...pin.fields} />
    </Confirmation>
  );
}
