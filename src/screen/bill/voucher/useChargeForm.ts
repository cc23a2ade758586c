import { useEffect, useState } from 'react';
import type { Operator } from '../../../bank/operators';
import type { Charge } from '../../../domain/payees/chargeRows';
import { useChargeChecks } from '../../../domain/payees/useChargeChecks';
import { useTranslation } from '../../../i18n';
import { toastService } from '../../../platform/toastService';
import { useAppDispatch, useAppSelector } from '../../../state/hooks';
import { useAppNavigation } from '../../../state/navigation';
import { useVoicePassword } from '../useVoicePassword';
import { useChargePin } from './useChargePin';
import { selectMobileNumber, selectOperator, selectOperatorTopUp } from './voucherActions';

const MOBILE_LENGTH = 11;

/** A top-up takes any amount within the bank's bounds; a voucher, one of its operator's values. */
export function useChargeForm(type: Charge['type']) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const isTopUp = type === 'topUp';
  const stored = useAppSelector((state) => state.voucherTopUp);
  const mobileNumber = stored.selectedMobileNumber;
  const operatorList = isTopUp ? stored.topupOperatorList : stored.operatorList;
  const selectedOperator = isTopUp ? stored.selectedOperatorTopUp : stored.selectedOperator;
  const storeOperator = isTopUp ? selectOperatorTopUp : selectOperator;

  const [selectedCard, setCard] = useState(stored.selectedCard);
  const [chosenAmount, setAmount] = useState('');
  const [isListOpen, setListOpen] = useState(false);
  const selectedVoucher = selectedOperator?.vouchers?.find((one) => String(one.amount) === chosenAmount);
  const amount = isTopUp || selectedVoucher ? chosenAmount : '';

  const checks = useChargeChecks({ mobileNumber, topUpAmount: isTopUp ? amount : undefined });
  const voice = useVoicePassword((password, heard) => confirm(password, heard, true));
  const pin = useChargePin({
    type,
    selectedCard,
    selectedOperator,
    mobileNumber,
    total: amount,
    check: () => (!isTopUp || checks.validate()) && hasOperator(),
    onFetched: voice.onFetched,
  });

  useEffect(
    () => () => {
      dispatch(storeOperator());
      dispatch(selectMobileNumber(''));
    },
    [dispatch, storeOperator],
  );

  const setOperator = (operator?: Operator) => dispatch(storeOperator(operator));
  const setMobileNumber = (number: string) => dispatch(selectMobileNumber(number));

  function hasOperator() {
    if (!selectedOperator) toastService.show(t('Voucher.selectOperatorPlease'), 2000, 'failure');
    return Boolean(selectedOperator);
  }

  function clearForm() {
    setOperator();
    setMobileNumber('');
    setAmount('');
    checks.clear();
    pin.clear();
    voice.forget();
  }

  function confirm(cardPassword: string, heard: string, openVirtualAssistant: boolean) {
    if (!checks.validate() || !selectedOperator || !amount) return;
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

  const hasError = Boolean(checks.mobileNumberError || checks.amountError);
  const isFilled = Boolean(selectedOperator && amount) && pin.isComplete;

  return {
    isTopUp,
    selectedCard,
    setCard,
    mobileNumber,
    setMobileNumber,
    setOperator,
    amount,
    setAmount,
    selectedVoucher,
    checks,
    pin,
    voice,
    operators: {
      operatorList,
      selectedOperator,
      isLoading: stored.getVoucherTypesLoading,
      isOpen: isListOpen,
      onOpen: () => setListOpen(operatorList.length > 0),
      onChoose: setOperator,
      onClose() {
        setListOpen(false);
        if (!isTopUp) setAmount('');
      },
    },
    isReady: isFilled && (!isTopUp || (mobileNumber.length >= MOBILE_LENGTH && !hasError)),
    confirm: () => confirm(pin.cardInfo.pin2, voice.heard, voice.hasYielded),
  };
}

export type ChargeFormState = ReturnType<typeof useChargeForm>;
