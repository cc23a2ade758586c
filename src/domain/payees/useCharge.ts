import { useState } from 'react';
import type { Operator, VoucherEntry } from '@/bank/operators';
import { useTranslation } from '@/i18n';
import { toastService } from '@/platform/toastService';
import { chargePin } from './chargePin';
import type { Charge } from './chargeRows';
import { useChargeChecks } from './useChargeChecks';

type Choices = {
  type: Charge['type'];
  atCounter?: boolean;
  mobileNumber: string;
  setMobileNumber: (number: string) => void;
  operatorList: Operator[];
  isLoading: boolean;
  selectedOperator?: Operator;
  /** Without an operator the choice is taken back. */
  setOperator: (operator?: Operator) => void;
};

/**
 * The form of a mobile charge, for `ChargeFields`. A top-up takes any amount within the bank's bounds; a voucher,
 * one of its operator's values.
 */
export function useCharge({
  type,
  atCounter = false,
  mobileNumber,
  setMobileNumber,
  selectedOperator,
  setOperator,
  ...operators
}: Choices) {
  const { t } = useTranslation();
  const isTopUp = type === 'topUp';
  const [isOpen, setOpen] = useState(false);
  const [chosenAmount, setAmount] = useState('');
  const selectedVoucher = selectedOperator?.vouchers?.find((one) => String(one.amount) === chosenAmount);
  const amount = isTopUp || selectedVoucher ? chosenAmount : '';
  const checks = useChargeChecks({ mobileNumber, topUpAmount: isTopUp ? amount : undefined, atCounter });
  const pin = chargePin({ type, selectedOperator, mobileNumber }, amount, atCounter);

  return {
    amount,
    setAmount,
    isFilled: Boolean(selectedOperator && amount),
    hasError: Boolean(checks.mobileNumberError || checks.amountError),
    validate: checks.validate,
    clear() {
      setOperator();
      setMobileNumber('');
      setAmount('');
      checks.clear();
    },
    /** For the hook of the PIN that pays. */
    pin: {
      ...pin,
      check() {
        // A PIN that is not bound to the number can be asked for before the number is right.
        const isValid = !('MobileNumber' in pin.destination) || checks.validate();
        if (!selectedOperator) toastService.show(t('Voucher.selectOperatorPlease'), 2000, 'failure');
        return isValid && Boolean(selectedOperator);
      },
    },
    fields: {
      mobile: { value: mobileNumber, onChange: setMobileNumber, errorMessage: checks.mobileNumberError },
      operator: {
        ...operators,
        selectedOperator,
        isOpen,
        onOpen: () => setOpen(operators.operatorList.length > 0),
        onChoose: setOperator,
        onClose() {
          setOpen(false);
          if (!isTopUp) setAmount('');
        },
      },
      amount: isTopUp && { value: amount, onChange: setAmount, errorMessage: checks.amountError },
      voucher: !isTopUp && {
        operator: selectedOperator,
        selectedVoucher,
        onSelect: (voucher: VoucherEntry) => setAmount(String(voucher.amount)),
      },
    },
  };
}
