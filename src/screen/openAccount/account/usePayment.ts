/*
 * Runs the payment for an opening, from the costs to the receipt. The sheet's confirm starts
 * sending, which wraps the payment in noted so that an unanswered one is remembered on the phone.
 * Once it is paid, saveOutcome has to reach the bank before the receipt opens, or the customer has
 * to dismiss the retry.
 */
import { useState } from 'react';
import { useSending } from '@/domain/operation/useSending';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { useBackKey } from '@/state/navigation';
import { submitPayment } from '../openAccountActions';
import { useRetry } from '../pieces/useRetry';
import { useSteps } from '../pieces/useSteps';
import { changeOpenAccount } from '../stepActions';
import { costsOf, createAccountModelOf, payModelOf } from './costs';
import { noted, saveOutcome } from './unsaved';
import { useConfigs } from './useConfigs';
import { usePayingCard } from './usePayingCard';
import { useSecondTry } from './useSecondTry';

/**
 * The fields that useAccountChoice fills, back at their blank values, so that leaving the payment
 * undoes the whole choice.
 */
const noChoice = {
  getCard: false,
  seporde: undefined,
  deliveryBranch: undefined,
  feeAmount: '',
  minAmount: 0,
  accountUsageId: undefined,
};

export function usePayment() {
  const dispatch = useAppDispatch();
  const opening = useAppSelector(({ openAccount }) => openAccount);
  const { configs, ...settings } = useConfigs();
  const steps = useSteps();
  const [isPaid, setPaid] = useState(false);
  // While the settings are missing this total is worked out without openAccountFee; mayPay stays
  // false for that long.
  const costs = costsOf(opening, configs?.openAccountFee);
  const card = usePayingCard(Number(costs.total));

  const toReceipt = () => steps.goOn('openAccountReceipt');
  const update = useRetry({ notice: 'OpenAccount.accountNotSaved', onDismiss: toReceipt });
  const secondTry = useSecondTry('payment', () => card.setOpen(true));
  const sending = useSending({
    send: () => {
      const payment = submitPayment(
        payModelOf(opening, costs, card.cardInfo),
        createAccountModelOf(opening, costs),
      );
      return dispatch(noted('payment', payment));
    },
    onReceipt: () => {
      // Set before the saving starts, so that the page remains held when sending has ended but the
      // bank's record is still behind.
      setPaid(true);
      return update.insist(() => dispatch(saveOutcome()).then(toReceipt));
    },
    onUnknown: card.close,
  });

  // Going back clears getCard, which saveOutcome still reads: an opening that awaits its card
  // would then be saved as having reached 8 instead of 7.
  const isHeld = sending.isSending || isPaid;
  function back() {
    if (isHeld) return;
    dispatch(changeOpenAccount(noChoice));
    steps.toOverview();
  }
  useBackKey({ onPress: back });

  return {
    opening,
    costs,
    settings: { ...settings, areThere: Boolean(configs) },
    mayPay: Boolean(configs && opening.seporde?.productCode) && !sending.isShut,
    unknownText: sending.unknownText,
    openSheet: secondTry.begin,
    card,
    confirm() {
      // A wrong month leaves the sheet open and sends nothing.
      if (!card.checkMonth()) return;
      card.setOpen(false);
      sending.confirm();
    },
    isHeld,
    isWaiting: isHeld && !update.hasFailed,
    back,
    dialogs: { question: secondTry.dialog, payment: sending.dialog, update: update.dialog },
  };
}
