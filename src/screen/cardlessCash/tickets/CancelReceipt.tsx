/*
 * Asks for the card's PIN and cancels the ticket that came in the route's parameters. The PIN hook
 * gets the ticket's card and amount; once it reports the PIN complete, the page is ready to send
 * the cancellation.
 */
import type { CardlessTicket } from '@/api/answers/cardlessCash';
import { Confirmation } from '@/domain/operation/Confirmation';
import { CardPinFields } from '@/domain/pin/CardPinFields';
import { useCardPin } from '@/domain/pin/useCardPin';
import { useTranslation } from '@/i18n';
import { useAppDispatch } from '@/state/hooks';
import type { PageProps } from '@/state/navigation';
import { cancelCardless } from './cardLessCashListActions';
import { cancellationRows } from './ticketRows';

/** Takes back a ticket whose cash nobody has taken. */
export default function CancelReceipt({ route }: PageProps<'cancelReceipt', { data: CardlessTicket }>) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const ticket = route.params?.data;
  // Runs even when there is no ticket, hence the optional reads: returning before this hook would
  // break the order that React relies on.
  const pin = useCardPin({
    card: ticket?.cardNumber,
    service: 'CardlessCashCancelation',
    amount: ticket?.ticketAmount,
  });
  if (!ticket) return null;

  return (
    <Confirmation
      title={t('CardLessCash.cardlessCashReceiptCancellation')}
      leaveIcon="close"
      rows={cancellationRows(ticket)}
      agreement={t('CardLessCash.IAgreeToCancelThisReceipt')}
      isReady={pin.isComplete}
      send={() => dispatch(cancelCardless(ticket, pin.cardInfo.pin2))}
      onUnknown={null}
    >
      <CardPinFields {...pin.fields} />
    </Confirmation>
  );
}
