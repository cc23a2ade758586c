import { useState } from 'react';
import { getIbanError } from '../../chakadFormHelpers';

/** The digits of the IBAN into which the money goes. Its error shows from the first check on; empty has none. */
export function useHolderIban() {
  const [digits, setDigits] = useState('');
  const [isChecked, setChecked] = useState(false);
  const error = digits && getIbanError(digits);

  function validate() {
    setChecked(true);
    return !error;
  }

  return {
    digits,
    validate,
    field: { value: digits, onChange: setDigits, errorText: isChecked ? error : '' },
  };
}
