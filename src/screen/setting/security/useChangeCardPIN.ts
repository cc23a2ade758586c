import { useEffect, useState } from 'react';
import { useSending } from '../../../domain/operation/useSending';
import { pickerActions } from '../../../domain/pickers/pickerSlice';
import { digitsIn } from '../../../domain/pin/secretField';
import { useCardPin } from '../../../domain/pin/useCardPin';
import { useTranslation } from '../../../i18n';
import { useAppDispatch, useAppSelector } from '../../../state/hooks';
import { useAppNavigation } from '../../../state/navigation';
import { changeCardPIN } from './firstPin';

const PIN_LENGTH = 4;
const blank = { newPassword: '', confirmPassword: '' };

export function useChangeCardPIN() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const source = useAppSelector((state) => state.picker.selectedTransferSource);
  const pan = source.type === 'card' ? source.key : '';
  const pin = useCardPin({ card: pan, service: 'ChangeCardPIN' });
  const [typed, setTyped] = useState(blank);
  const [isMarked, setMarked] = useState(false);
  const { newPassword, confirmPassword } = typed;

  const clearCard = () => dispatch(pickerActions.clearSelectedTransferSource());
  useEffect(() => () => void dispatch(pickerActions.clearSelectedTransferSource()), [dispatch]);

  const sending = useSending({
    send: () => dispatch(changeCardPIN(pin.cardInfo, newPassword)),
    onReceipt() {
      // The form stays under the receipt, where an eye would show its secrets.
      pin.clear();
      setTyped(blank);
      setMarked(false);
      sending.reopen();
      navigation.navigate('receiptScreen');
    },
  });

  const errors = {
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
  const isRight = pin.isComplete && !errors.newPassword && !errors.confirmPassword;
  const isFilled = [pan, newPassword, confirmPassword, ...Object.values(pin.fields.values)].every(Boolean);

  return {
    source,
    chooseCard: () => navigation.navigate('sourceTransferPicker', { cardsOnly: true }),
    clearCard,
    pinFields: pin.fields,
    field: (name: keyof typeof blank) => ({
      input: typed[name],
      maxLength: PIN_LENGTH,
      errorMessage: (isMarked && errors[name]) || '',
      onChangeText: (text: string) =>
        setTyped((before) => ({ ...before, [name]: digitsIn(text, PIN_LENGTH) })),
    }),
    sending,
    isReady: isFilled && (isRight || !isMarked) && !sending.isShut,
    submit() {
      pin.validate();
      setMarked(true);
      if (isRight) sending.confirm();
    },
  };
}
