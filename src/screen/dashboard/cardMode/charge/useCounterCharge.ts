import { useState } from 'react';
import type { Operator, VoucherEntry } from '../../../../bank/operators';
import { useCounterPin } from '../../../../domain/counter/useSelectedCard';
import { chargePin } from '../../../../domain/payees/chargePin';
import type { Charge } from '../../../../domain/payees/chargeRows';
import { useChargeChecks } from '../../../../domain/payees/useChargeChecks';
import { stringsI18n } from '../../../../i18n';
import { toastService } from '../../../../platform/toastService';
import { useAppSelector } from '../../../../state/hooks';
import { useAppNavigation } from '../../../../state/navigation';

export type SharedNumber = { mobileNumber: string; selectMobileNumber: (number: string) => void };

function useOperators(isTopUp: boolean) {
  const stored = useAppSelector((state) => state.dashboardVoucher);
  if (!isTopUp) return { operatorList: stored.operatorList, isLoading: stored.getVoucherTypesLoading };
  // Only the list of vouchers tells the bank's own code of an operator.
  const codeOf = (key: string) => stored.operatorList.find((operator) => operator.key === key)?.voucherType;
  return {
    operatorList: stored.operatorListTopUp.map((one) => ({ ...one, voucherType: codeOf(one.key) })),
    isLoading: stored.getVoucherTypesTopUpLoading,
  };
}

/** What the form of a top-up and that of a voucher hold. */
export function useCounterCharge(type: Charge['type'], { mobileNumber, selectMobileNumber }: SharedNumber) {
  const navigation = useAppNavigation();
  const isTopUp = type === 'topUp';
  const operators = useOperators(isTopUp);
  const [operatorKey, setOperatorKey] = useState<string>();
  const [isOpen, setOpen] = useState(false);
  const [typedAmount, setAmount] = useState('');
  const [selectedVoucher, setVoucher] = useState<VoucherEntry>();

  const selectedOperator = operators.operatorList.find(({ key }) => key === operatorKey);
  const amount = isTopUp ? typedAmount : String(selectedVoucher?.amount || '');
  const checks = useChargeChecks({ mobileNumber, atCounter: true, ...(isTopUp && { topUpAmount: amount }) });
  const pin = useCounterPin({
    ...chargePin({ type, selectedOperator, mobileNumber }, amount),
    check() {
      if (isTopUp && !checks.validate()) return false;
      if (selectedOperator) return checks.validate();
      toastService.show(stringsI18n.t('Voucher.selectOperatorPlease'), 2000, 'failure');
      return false;
    },
  });

  function clearForm() {
    selectMobileNumber('');
    setOperatorKey(undefined);
    setAmount('');
    setVoucher(undefined);
    checks.clear();
    pin.clear();
  }

  function confirm() {
    if ([checks.validate(), pin.validate()].includes(false) || !selectedOperator) return;
    const { cardInfo } = pin;
    const selectedCard = { number: cardInfo.pan };
    const data = { type, selectedOperator, selectedCard, mobileNumber, amount, cardInfo };
    navigation.navigate('dashboardConfirmVoucher', { data, clearForm });
  }

  const hasError = Boolean(checks.mobileNumberError || checks.amountError);
  return {
    mobileField: {
      value: mobileNumber,
      onChange: selectMobileNumber,
      errorMessage: checks.mobileNumberError,
    },
    operatorField: {
      ...operators,
      selectedOperator,
      isOpen,
      onOpen: () => setOpen(operators.operatorList.length > 0),
      onChoose: ({ key }: Operator) => setOperatorKey(key),
      onClose() {
        setOpen(false);
        setVoucher(undefined);
      },
    },
    amountField: { value: amount, onChange: setAmount, errorMessage: checks.amountError },
    voucherField: { operator: selectedOperator, selectedVoucher, onSelect: setVoucher },
    pin,
    isReady: Boolean(mobileNumber && selectedOperator && amount) && pin.isFilled && !hasError,
    confirm,
  };
}
