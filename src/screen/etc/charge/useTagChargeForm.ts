/*
 * Keeps the state of the tag charge form and leads to its pickers and its confirmation. The card
 * lives in the store, while serial, plate and amount are local. The checks and the PIN are both
 * derived from serial and amount, so they follow every change of these. Confirming hands a copy of
 * the values to the next page, together with `clearForm`, so that page can empty this form without
 * losing its own data.
 */
import { useEffect, useState } from 'react';
import type { CarPlate } from '@/api/answers/tollTags';
import { tagPin } from '@/domain/payees/tags/tagCharge';
import { useTagChecks } from '@/domain/payees/tags/useTagChecks';
import { useCardPin } from '@/domain/pin/useCardPin';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { useAppNavigation } from '@/state/navigation';
import { selectCardSource } from '../etcActions';
import type { EtcSource } from '../etcSlice';

/** What the page was opened with. */
export type Start = { etcSerial?: string; selectedCard?: EtcSource };

export function useTagChargeForm(start: Start) {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const selectedSource = useAppSelector((state) => state.etc.selectedSource);
  // Kept from the first render, so that a new object in later parameters can't run the effect
  // below again and replace a card picked since.
  const [firstCard] = useState(start.selectedCard);
  // One record, so that no plate outlasts its serial.
  const [tag, setTag] = useState<{ etcSerial: string; carPlate?: CarPlate | null }>({
    etcSerial: start.etcSerial ?? '',
  });
  const [amount, setAmount] = useState('');
  const { etcSerial } = tag;

  const checks = useTagChecks({ etcSerial, amount });
  // `hasSerial` holds back the request for a dynamic PIN, which is bound to tag and amount, until
  // the serial is whole.
  const pin = useCardPin({
    card: selectedSource.number,
    ...tagPin(etcSerial, amount),
    check: checks.hasSerial,
  });

  // Leaving empties the store's choice; otherwise the next charge would open with this card.
  useEffect(() => {
    if (firstCard?.number) dispatch(selectCardSource(firstCard));
    return () => {
      dispatch(selectCardSource({}));
    };
  }, [dispatch, firstCard]);

  const setSerial = (serial: string, carPlate?: CarPlate | null) => setTag({ etcSerial: serial, carPlate });
  // An unchanged serial keeps the record and with it the plate. Any other serial starts a record
  // without one.
  const typeSerial = (serial: string) =>
    setTag((former) => (former.etcSerial === serial ? former : { etcSerial: serial }));

  function clearForm() {
    dispatch(selectCardSource({}));
    setSerial('');
    setAmount('');
    checks.clear();
    pin.clear();
  }

  function confirm() {
    // Runs before the condition, because `||` would skip it after a failed check, and a wrong PIN
    // would then go unmarked.
    const isPinRight = pin.validate();
    if (!checks.validate() || !isPinRight) return;
    const etcInfo = { ...tag, amount, selectedSource, cardPassword: pin.cardInfo.pin2 };
    navigation.navigate('etcConfirmScreen', { etcInfo, clearForm });
  }

  const isFilled = Boolean(selectedSource.number && etcSerial && amount) && pin.isFilled;

  return {
    cardNumber: selectedSource.number,
    pickCard: () =>
      navigation.navigate('etcSourceCard', { onSelect: (card) => dispatch(selectCardSource(card)) }),
    etcSerial,
    typeSerial,
    pickTag: (isMine: boolean) => navigation.navigate('etcTagDest', { isMine, onSelect: setSerial }),
    amount,
    setAmount,
    checks,
    pin,
    isReady: isFilled && !checks.etcSerialError && !checks.amountError,
    confirm,
  };
}
