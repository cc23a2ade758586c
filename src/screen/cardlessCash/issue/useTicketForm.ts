/*
 * Runs the form of a new ticket. The card and the mobile number live in the store, while the
 * amount and the receipt password are local and the PIN belongs to its own hook. Faults are worked
 * out on each render, but stay hidden until Confirm records the values as checked. Confirm then
 * either reveals them or opens the confirmation page.
 */
import { useCallback, useEffect, useState } from 'react';
import { bankApi } from '@/api/bankApi';
import { useContactsPermission } from '@/domain/payees/bills/useContactsPermission';
import { cardLessCashActions } from '@/domain/pickers/selections';
import { useCardPin } from '@/domain/pin/useCardPin';
import { toastService } from '@/platform/toastService';
import { askBank } from '@/state/askBank';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { useAppNavigation } from '@/state/navigation';
import { selectMobileNumber } from './cardLessCashActions';
import { amountFault, defaultConfig, mobileNumberFault, receiptPasswordFault } from './ticketRules';

const { selectCardCardLessCash } = cardLessCashActions;

/** Nothing waits for the bank's bounds: the form works with the defaults until they are there. */
function useConfig() {
  const [config, setConfig] = useState(defaultConfig);
  useEffect(() => {
    askBank(bankApi.getCardlessCashConfigs).then(({ said, refusal }) => {
      // The code is preferred and the message stands in when there is none. After a refusal the
      // defaults stay in force.
      const reason = refusal?.errorCode ?? refusal?.message;
      if (said) setConfig(said);
      else if (reason) toastService.show(String(reason), 2000, 'failure');
    });
  }, []);
  return config;
}

/** The form of a new ticket. An error shows from the press of Confirm until its field changes. */
export function useTicketForm() {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const config = useConfig();
  const { selectedCard, selectedMobileNumber } = useAppSelector((state) => state.newCardLessCash);
  const [amount, setAmount] = useState('');
  const [receiptPassword, setReceiptPassword] = useState('');
  const pin = useCardPin({ card: selectedCard.number, service: 'CardlessCash', amount });
  useContactsPermission();

  // The confirmation page reads these same names, since `confirm` spreads the object into its
  // data.
  const values = { selectedMobileNumber, amount, receiptPassword };
  const [checked, setChecked] = useState<Partial<typeof values>>({});
  const faults = {
    selectedMobileNumber: mobileNumberFault(selectedMobileNumber),
    amount: amountFault(amount, config),
    receiptPassword: receiptPasswordFault(receiptPassword, config),
  };
  // Confirm with the amount '10' records '10' and shows its fault; typing '100' no longer matches
  // and hides it, and going back to '10' shows it again.
  const errorOf = (field: keyof typeof values) => (checked[field] === values[field] ? faults[field] : '');

  const clearChoices = useCallback(() => {
    dispatch(selectCardCardLessCash({}));
    dispatch(selectMobileNumber(''));
  }, [dispatch]);
  // Returns the function as the effect's cleanup, so the choices in the store are emptied when the
  // form unmounts. Without `useCallback` it would be new on each render, and the cleanup would
  // wipe the choices each time.
  useEffect(() => clearChoices, [clearChoices]);

  // The confirmation page gets this function and calls it after a receipt.
  function clearForm() {
    clearChoices();
    setAmount('');
    setReceiptPassword('');
    setChecked({});
    pin.clear();
  }

  function confirm() {
    // Comes before the test, so that the faults show when it stops the way.
    setChecked(values);
    if (Object.values(faults).some(Boolean)) return;
    const { pan, pin2 } = pin.cardInfo;
    // The card number comes from the PIN hook's card info, together with the PIN.
    const data = { ...values, selectedCard: { number: pan }, cardPassword: pin2 };
    navigation.navigate('cardLessCashConfirmScreen', { data, clearForm });
  }

  const field = (name: keyof typeof values, onChange: (value: string) => void) => ({
    value: values[name],
    errorMessage: errorOf(name),
    onChange,
  });
  // Empty text counts as not filled.
  const isFilled = Boolean(selectedCard.number) && Object.values(values).every(Boolean) && pin.isComplete;

  return {
    cardNumber: selectedCard.number,
    pickCard: () =>
      navigation.navigate('cardlessCashCardPicker', {
        // The picked card goes to the store, and `cardNumber` reads it from there.
        onSelect: (card) => dispatch(selectCardCardLessCash(card)),
      }),
    mobileNumber: field('selectedMobileNumber', (number) => dispatch(selectMobileNumber(number))),
    amount: field('amount', setAmount),
    receiptPassword: field('receiptPassword', setReceiptPassword),
    pin,
    isReady: isFilled && !errorOf('selectedMobileNumber') && !errorOf('amount'),
    confirm,
  };
}
