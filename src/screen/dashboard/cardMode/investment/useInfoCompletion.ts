/*
 * Drives the step that adds a mobile number, a postal code and an IBAN to a shareholder already
 * found. The digit fields hold the typed values, a complete IBAN sets off the owner look-up by
 * itself, and confirm reads the bounds only after the inputs pass, then carries record and bounds
 * to the payment page.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Keyboard } from 'react-native';
import { fieldLengthLimits, validationRules } from '@/bank/validationRules';
import { useLookUp } from '@/domain/asking/useLookUp';
import { useTranslation } from '@/i18n';
import { useAppNavigation } from '@/state/navigation';
import { findIbanOwner, type Identified, readBounds } from './registration';
import { useDigitFields } from './useDigitFields';

const POSTAL_DIGITS = 10;
const IBAN_DIGITS = fieldLengthLimits.iban.max;

/** Asks whose the IBAN is as soon as it is complete. Any change forgets the answer. */
function useIbanOwner(digits: string, onFailure: (failure: unknown) => void) {
  const [answer, setAnswer] = useState<{ isConfirmed: boolean; owner?: string }>();
  // As an effect event, the callback stays out of the dependencies, so a new function on a later
  // render doesn't ask for the same IBAN again.
  const fail = useEffectEvent(onFailure);
  const isComplete = digits.length === IBAN_DIGITS;

  useEffect(() => {
    if (digits.length !== IBAN_DIGITS) return;
    // Each run has its own flag. The cleanup lowers it, so an answer that comes late for earlier
    // digits can't confirm the present ones.
    let isWanted = true;
    Keyboard.dismiss();
    findIbanOwner(digits).then(
      (owner) => isWanted && setAnswer({ isConfirmed: true, owner }),
      (failure) => {
        if (!isWanted) return;
        setAnswer({ isConfirmed: false });
        fail(failure);
      },
    );
    return () => {
      isWanted = false;
      setAnswer(undefined);
    };
  }, [digits]);

  // Loading is derived, not stored: all digits are there and no answer is. Until one comes, the
  // spread adds nothing and isConfirmed stays false.
  return { isConfirmed: false, ...answer, shebaLoading: isComplete && !answer };
}

export function useInfoCompletion(shareholder: Identified | undefined) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const { values, field, mark } = useDigitFields({
    mobileNo: 11,
    postalCode: POSTAL_DIGITS,
    iban: IBAN_DIGITS,
  });
  const lookUp = useLookUp(values);
  const { mobileNo, postalCode } = values;
  const sheba = `IR${values.iban}`;
  const iban = useIbanOwner(values.iban, lookUp.fail);

  const checkInputs = () =>
    mark({
      mobileNo: !validationRules.mobileNumber(mobileNo) && t('ActivationScreen.notValidMobileNumberError'),
      postalCode: postalCode.length < POSTAL_DIGITS && 'کد پستی نامعتبر می باشد',
      iban: !iban.isConfirmed && 'شماره شبا معتبر نمی باشد',
    });

  function confirm() {
    // The inputs are checked first, so their errors show even when there is no shareholder.
    if (!checkInputs() || !shareholder) return;
    const regParams = { ...shareholder, mobileNo, postalCode, sheba };
    lookUp.run(readBounds, (bounds) =>
      navigation.navigate('dashbaoardInvestmentPayment', { ...bounds, regParams }),
    );
  }

  return {
    field,
    sheba,
    iban,
    lookUp,
    confirm,
    isReady: Boolean(mobileNo && postalCode),
  };
}
