/*
 * Makes one draft of the ends, the typed values, the reason and the PINs, and hands it to the
 * confirmation. The draft is built anew at each render; its JSON text shows whether the content
 * has changed, and then the confirmation is told to follow. Errors are worked out all along but
 * held back until the button is first pressed. The button and the fetching of a PIN both go
 * through `checkEnds`.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Keyboard } from 'react-native';
import { useHandler } from '@/commons/helpers/useHandler';
import type { Draft } from './transferDraft';
import type { TransferForm } from './useSmartTransfer';
import { useTransferPins } from './useTransferPins';
import { useTransferValues } from './useTransferValues';

/** From what is typed to the draft of the transfer. */
export function useTransferFields({
  ends,
  why,
  governmentId,
  confirmation,
  isReady,
  checkEnds,
  refuse,
}: TransferForm) {
  const values = useTransferValues(ends, why.reason);
  const pins = useTransferPins(ends, values, canFetchPin);
  /** Errors show from the first press of the button on. */
  const [isMarked, setMarked] = useState(false);

  const { source, destination, type } = ends;
  // Only the PIN of the source in use counts; the other one may stay empty.
  const isFilled = Object.values(values.errors).every((error) => !error) && pins.ofSource.isComplete;

  // While the type or an end is missing this is undefined or null, so those who use it test
  // whether it is there at all.
  const draft: Draft | null | undefined = type &&
    source.type &&
    source.entity &&
    destination.type &&
    destination.entity && {
      type,
      ibanType: values.ibanType,
      source: { id: source.entity.id, type: source.type, key: source.key },
      destination: { type: destination.type, key: destination.key, number: destination.entity.number },
      loan: ends.loan,
      amount: values.amount,
      isOffered: values.isOffered,
      paymentId: ends.isLoan ? '' : governmentId || values.paymentId,
      description: values.description,
      reason: values.isReasonAsked ? why.reason : undefined,
      cardInfo: pins.card.cardInfo,
      sourceAccountInfo: pins.account.accountInfo,
    };
  // An unfilled form passes false, and `follow` then cancels a question that has no answer yet.
  const followDraft = useEffectEvent(() => confirmation.follow(isFilled && draft));
  const subject = JSON.stringify(draft);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a confirmation on its way ends with what it was about
  useEffect(() => followDraft(), [subject]);

  function canFetchPin(): boolean {
    // The ends go first, so a customer gets one alert at a time. An empty amount is refused, but
    // '0' passes here.
    return checkEnds() && (values.amount !== '' || refuse('common.harim.fillParams'));
  }

  function submit() {
    // Marked before the checks, so that a press that stops at either return below still shows the
    // errors.
    setMarked(true);
    pins.ofSource.validate();
    if (!checkEnds()) return;
    // No alert is needed here: `checkEnds` has passed, and the errors marked above tell what is
    // missing.
    if (!isFilled || !draft) return;
    Keyboard.dismiss();
    confirmation.ask(draft);
  }

  return {
    values,
    pins,
    errors: isMarked ? values.errors : undefined,
    canSubmit: isReady && !pins.account.lacksLimit && ((isFilled && ends.hasBoth) || !isMarked),
    submit: useHandler(submit),
    // Leaves the ends and the reason alone; they are not part of the typed fields.
    clear() {
      values.clear();
      pins.account.clear();
      pins.card.clear();
      setMarked(false);
    },
  };
}
