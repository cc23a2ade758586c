/*
 * Runs the payment of an order: gets the fee, adds it to the amount, opens the sheet and sends the
 * request with the card and its PIN. A receipt leads on to the confirmation page, an unknown
 * outcome to the list.
 */
import { useEffect, useState } from 'react';
import { useOnOpen } from '@/commons/helpers/useOnOpen';
import { useAsking } from '@/commons/ktv/useAsking';
import { useSelectedCard } from '@/domain/counter/useSelectedCard';
import { useSending } from '@/domain/operation/useSending';
import { useCardPin } from '@/domain/pin/useCardPin';
import { useTranslation } from '@/i18n';
import { toastService } from '@/platform/toastService';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { useAppNavigation } from '@/state/navigation';
import type { Finished } from '../design/design';
import { emptySourceCard, getFee, type Mode, sendRequest } from '../giftCardActions';

/** The card that pays: the one in view at the counter, else the one that the customer has picked. */
function usePayer(atCounter: boolean) {
  // Both sources are read on every render, as hooks must be, and the choice comes after. Only the
  // counter's card brings a saved expiry date.
  const { cardNumber, expYear, expMonth } = useSelectedCard();
  const picked = useAppSelector(({ CardiTransfer }) => CardiTransfer.selectedCardSource.number);
  return atCounter
    ? { card: cardNumber, atCounter, savedExpiry: { year: expYear, month: expMonth } }
    : { card: picked };
}

export function usePayment(type: Mode | undefined, body: Finished) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const [fee, setFee] = useState<number>();
  const [isSheetOpen, setSheetOpen] = useState(false);
  const feeRequest = useAsking();
  // An amount of 500000 and a fee of 9000 give 509000. `Number` makes this a sum even if the
  // amount arrives as text.
  const total = fee === undefined ? undefined : Number(body.amount) + fee;
  const payer = usePayer(type === 'VC');
  const pin = useCardPin({ ...payer, service: 'GiftCardRequest', amount: total, asksCvv2: false });

  // Runs on opening, and again from `confirm` while the fee is missing, so the same button repeats
  // a failed request.
  const askFee = () => feeRequest.run(async () => setFee(await getFee(type)));
  useOnOpen(askFee);
  useEffect(() => () => dispatch(emptySourceCard(type)), [dispatch, type]);

  function closeSheet() {
    pin.clear();
    setSheetOpen(false);
  }

  // The bank is sent the total with the fee, while the confirmation page gets `body.amount`, the
  // worth of the card itself.
  const sending = useSending({
    send: () =>
      dispatch(
        sendRequest(type, { ...body, amount: Number(total), cardInfo: { ...pin.cardInfo, oTPPassword: '' } }),
      ),
    onReceipt() {
      toastService.show(t('GiftCard.success'), 1000, 'success', 'tick');
      closeSheet();
      dispatch(emptySourceCard(type));
      navigation.navigate('giftCardConfirm', { type, amount: body.amount });
    },
    onUnknown() {
      closeSheet();
      // Where the customer finds out whether the card was made. Its filled steps close.
      navigation.navigate('giftCardList', { type });
    },
  });

  return {
    fee,
    total,
    feeRequest,
    card: payer.card,
    pin,
    sending,
    isSheetOpen,
    /** Without the fee the total would be wrong. */
    confirm: () => (total === undefined ? askFee() : setSheetOpen(true)),
    // Only the customer's closing is refused while held. `onReceipt` and `onUnknown` call the
    // inner function, which closes regardless.
    closeSheet: () => sending.isHeld || closeSheet(),
    pickCard() {
      // The sheet would lie above the picker too.
      setSheetOpen(false);
      // The sheet was hidden without `closeSheet`, so the PIN is not cleared on this way out; the
      // picker's callback shows it again.
      navigation.navigate('selectSourceCard', { onAction: () => setSheetOpen(true) });
    },
  };
}
