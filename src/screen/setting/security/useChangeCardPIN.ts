/*
 * Holds the state of the form for a card's new PIN and hands the page its fields, errors and
 * submit. The card comes from the shared transfer source, its secrets from useCardPin, and the new
 * PIN with its confirmation from local state. Submitting marks the fields and, if all is right,
 * passes through useSending to changeCardPIN. After a receipt or an unknown outcome the form is
 * emptied and reopened.
 */
import { useEffect, useState } from 'react';
import { digitsIn } from '@/bank/digits';
import { useSending } from '@/domain/operation/useSending';
import { pickerActions } from '@/domain/pickers/pickerSlice';
import { useCardPin } from '@/domain/pin/useCardPin';
import { useTranslation } from '@/i18n';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { useAppNavigation } from '@/state/navigation';
import { changeCardPIN } from './firstPin';

/**
 * Both the least length and the field's maximum, so a new PIN has exactly four digits.
 */
const PIN_LENGTH = 4;
const blank = { newPassword: '', confirmPassword: '' };

export function useChangeCardPIN() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const source = useAppSelector((state) => state.picker.selectedTransferSource);
  // The choice is shared with the transfer form, which may have left an account in it.
  const pan = source.type === 'card' ? source.key : '';
  // The check is a function declaration further down; it reads pin only when it is called, after
  // this assignment.
  const pin = useCardPin({ card: pan, service: 'ChangeCardPIN', check: isPrintTyped });
  const [typed, setTyped] = useState(blank);
  const [isMarked, setMarked] = useState(false);
  const { newPassword, confirmPassword } = typed;

  function markFields() {
    pin.validate();
    setMarked(true);
  }

  /** Neither the SMS nor the token is asked before the card's expiry and CVV2 stand there. */
  function isPrintTyped(): boolean {
    const { month, year, cvv2 } = pin.fields.values;
    if (month && year && cvv2) return true;
    markFields();
    return false;
  }

  const clearCard = () => dispatch(pickerActions.clearSelectedTransferSource());
  // Leaving the page drops the chosen card, which would otherwise stay selected in the transfer
  // form.
  useEffect(() => () => void dispatch(pickerActions.clearSelectedTransferSource()), [dispatch]);

  /** The form stays, and an eye would show its secrets. */
  function clear() {
    pin.clear();
    setTyped(blank);
    setMarked(false);
  }

  const sending = useSending({
    send: () => dispatch(changeCardPIN(pin.cardInfo, newPassword)),
    onUnknown(): void {
      clear();
      sending.reopen();
    },
    onReceipt() {
      // Must come before the navigation's return: the form stays mounted behind the receipt page
      // with whatever it still holds.
      clear();
      sending.reopen();
      navigation.navigate('receiptScreen');
    },
  });

  // Worked out at each render, but shown only after the fields are marked. A new PIN of "12" gives
  // the minimum message, an empty one the required message.
  const errors = {
    // A lone zero is the beginning of a year, not the year "00".
    year:
      pin.fields.values.year === '0' &&
      t('validations.isRequired', { field: t('common.cardInformation.year') }),
    newPassword:
      newPassword.length < PIN_LENGTH &&
      t(`validations.${newPassword ? 'minimumIsWrong' : 'isRequired'}`, {
        field: t('dashboard.card.newCardPassword'),
        minimum: PIN_LENGTH,
      }),
    confirmPassword: confirmPassword
      ? confirmPassword !== newPassword && t('userPassword.passwordAndPasswordConfirmAreNotSimilar')
      : t('validations.isRequired', { field: t('dashboard.card.confirmNewCardPassword') }),
  };
  const isRight = pin.isComplete && !Object.values(errors).some(Boolean);
  // Filled is less than right. With "0" as the year the form is filled but wrong: the button works
  // once, submit marks the fields, and from then on isReady stays false until the errors are gone.
  const isFilled = [pan, newPassword, confirmPassword, ...Object.values(pin.fields.values)].every(Boolean);

  return {
    source: { ...source, key: pan },
    chooseCard: () => navigation.navigate('sourceTransferPicker', { cardsOnly: true }),
    clearCard,
    pinFields: {
      ...pin.fields,
      errors: { ...pin.fields.errors, year: (isMarked && errors.year) || pin.fields.errors.year },
    },
    field: (name: keyof typeof blank) => ({
      input: typed[name],
      maxLength: PIN_LENGTH,
      errorMessage: (isMarked && errors[name]) || '',
      onChangeText: (text: string) => setTyped((before) => ({ ...before, [name]: digitsIn(text) })),
    }),
    sending,
    isReady: isFilled && (isRight || !isMarked) && !sending.isShut,
    submit() {
      // Marking comes first, so that a press that sends nothing still shows why.
      markFields();
      if (isRight) sending.confirm();
    },
  };
}
