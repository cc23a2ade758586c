import { useEffect, useState } from 'react';
import type { Operator } from '@/bank/operators';
import type { Charge } from '@/domain/payees/chargeRows';
import { useCharge } from '@/domain/payees/useCharge';
import { useCardPin } from '@/domain/pin/useCardPin';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { useAppNavigation } from '@/state/navigation';
import { useVoicePassword } from '../useVoicePassword';
import { selectMobileNumber, selectOperator, selectOperatorTopUp } from './voucherActions';

const MOBILE_LENGTH = 11;

/** The form of a top-up or a voucher, which can also be filled by voice. */
export function useChargeForm(type: Charge['type']) {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const isTopUp = type === 'topUp';
  const stored = useAppSelector((state) => state.voucherTopUp);
  const mobileNumber = stored.selectedMobileNumber;
  const selectedOperator = isTopUp ? stored.selectedOperatorTopUp : stored.selectedOperator;
  const storeOperator = isTopUp ? selectOperatorTopUp : selectOperator;
  const [selectedCard, setCard] = useState(stored.selectedCard);

  const charge = useCharge({
    type,
    mobileNumber,
    setMobileNumber: (number) => dispatch(selectMobileNumber(number)),
    operatorList: isTopUp ? stored.topupOperatorList : stored.operatorList,
    isLoading: stored.getVoucherTypesLoading,
    selectedOperator,
    setOperator: (operator?: Operator) => dispatch(storeOperator(operator)),
  });
  const voice = useVoicePassword((password, heard) => confirm(password, heard, true));
  const pin = useCardPin({
    card: selectedCard.number,
    ...charge.pin,
    check() {
      voice.awaitCode(false);
      return charge.pin.check();
    },
    onFetched: voice.onFetched,
  });

  useEffect(
    () => () => {
      dispatch(storeOperator());
      dispatch(selectMobileNumber(''));
    },
    [dispatch, storeOperator],
  );

  function clearForm() {
    charge.clear();
    // Another one was spoken for that charge alone, and the form doesn't show it.
    setCard(stored.selectedCard);
    pin.clear();
    voice.forget();
  }

  function confirm(cardPassword: string, heard: string, openVirtualAssistant: boolean) {
    const { amount } = charge;
    if (!charge.validate() || !selectedOperator || !amount) return;
    const cardPasswordOtp = heard === cardPassword ? heard : '';
    const data = {
      type,
      selectedOperator,
      selectedCard,
      mobileNumber,
      amount,
      cardPassword,
      cardPasswordOtp,
    };
    navigation.navigate('voucherConfirm', { data, clearForm, openVirtualAssistant });
  }

  return {
    isTopUp,
    selectedCard,
    setCard,
    charge,
    pin,
    voice,
    isReady:
      charge.isFilled &&
      pin.isComplete &&
      (!isTopUp || (mobileNumber.length >= MOBILE_LENGTH && !charge.hasError)),
    confirm: () => confirm(pin.cardInfo.pin2, voice.heard, voice.hasYielded),
  };
}

export type ChargeFormState = ReturnType<typeof useChargeForm>;
