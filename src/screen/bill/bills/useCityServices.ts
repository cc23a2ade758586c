/*
 * Runs the city bill form: identifiers, paying source, PIN and spoken password come together here.
 * Confirming checks the identifiers, looks up what is saved about the bill, and opens the
 * confirmation with all of it. Identifiers can also come back from the saved bills page.
 */
import { useState } from 'react';
import { useLookUp } from '@/domain/asking/useLookUp';
import { useBillIds } from '@/domain/payees/bills/useBillIds';
import { useAppDispatch } from '@/state/hooks';
import { useAppNavigation } from '@/state/navigation';
import { useVoicePassword } from '../useVoicePassword';
import { findSaved } from './billActions';
import { type BillSource, useBillPin } from './useBillPin';

export function useCityServices(opener: BillSource | undefined) {
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  // Only the assistant names another source, for one bill.
  const [source, setSource] = useState(opener);
  // A bill waits for the customer's own press, whichever way its PIN has come.
  const voice = useVoicePassword(() => {});
  const ids = useBillIds();
  const { billId, paymentId } = ids;
  const pin = useBillPin(source, ids);
  const { password } = pin;
  const lookup = useLookUp([source?.number, billId, paymentId, password]);

  // Handed to the pages opened from here, to be called after a payment. It also puts the opener
  // back, so that a source named for one bill does not pay the next.
  function onComplete() {
    ids.clear();
    setSource(opener);
    pin.clear();
    voice.forget();
  }

  function confirm() {
    if (!source || !ids.validate()) return;
    lookup.run(
      () => dispatch(findSaved(billId)),
      (saved) =>
        navigation.navigate('billConfirm', {
          sourceAcc: source,
          billId,
          paymentId,
          ...saved,
          password,
          // What was spoken counts only while it stands in the field.
          otpPassword: voice.heard === password ? password : '',
          onComplete,
        }),
    );
  }

  const chooseSaved = () =>
    source &&
    navigation.navigate('savedBills', {
      selectedAccount: source,
      onComplete,
      // A saved bill may lack a payment identifier; the field then gets an empty text.
      onSelect: (bill) => ids.fill({ billId: bill.billId, paymentId: bill.payId ?? '' }),
    });

  const isReady = Boolean(source) && ids.isFilled && pin.isComplete;
  return { source, setSource, voice, ids, pin, lookup, isReady, confirm, chooseSaved };
}

export type CityForm = ReturnType<typeof useCityServices>;
