/*
 * Joins the common charge form to the counter's operators and card PIN, and carries a valid charge
 * to the confirmation page. The operators come from the store by kind and the mobile number from
 * the caller. useCharge describes the PIN it needs, and useCounterPin takes that description.
 */
import { useState } from 'react';
import { useCounterPin } from '@/domain/counter/useSelectedCard';
import type { Charge } from '@/domain/payees/chargeRows';
import { useCharge } from '@/domain/payees/useCharge';
import { useAppSelector } from '@/state/hooks';
import { useAppNavigation } from '@/state/navigation';

export type SharedNumber = { mobileNumber: string; setMobileNumber: (number: string) => void };

/**
 * The voucherType of a top-up's operator is undefined while the voucher list is empty or lacks its
 * key.
 */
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

/** The form of a top-up or a voucher, paid by the counter's card. */
export function useCounterCharge(type: Charge['type'], shared: SharedNumber) {
  const navigation = useAppNavigation();
  const operators = useOperators(type === 'topUp');
  // The key is kept, not the operator, so the choice follows the list: a reload yields the new
  // entry, or undefined if the key is gone.
  const [operatorKey, setOperatorKey] = useState<string>();
  const selectedOperator = operators.operatorList.find(({ key }) => key === operatorKey);
  const charge = useCharge({
    ...operators,
    ...shared,
    type,
    atCounter: true,
    selectedOperator,
    setOperator: (operator) => setOperatorKey(operator?.key),
  });
  const pin = useCounterPin(charge.pin);

  // Handed to the confirmation page, so the form keeps its values until that page calls it.
  function clearForm() {
    charge.clear();
    pin.clear();
  }

  function confirm() {
    // The array makes both checks run, so the errors of both show at once. With && a failed charge
    // would leave the PIN unchecked.
    if ([charge.validate(), pin.validate()].includes(false) || !selectedOperator) return;
    const { cardInfo } = pin;
    const { mobileNumber } = shared;
    const selectedCard = { number: cardInfo.pan };
    const data = { type, selectedOperator, selectedCard, mobileNumber, amount: charge.amount, cardInfo };
    navigation.navigate('dashboardConfirmVoucher', { data, clearForm });
  }

  return {
    fields: { ...charge.fields, pin: pin.fields },
    isReady: Boolean(shared.mobileNumber) && charge.isFilled && !charge.hasError && pin.isFilled,
    confirm,
  };
}
