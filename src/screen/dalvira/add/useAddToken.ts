import { useEffect, useState } from 'react';
import { digitsIn } from '@/bank/digits';
import type { TokenType } from '@/domain/pin/token/tokenTypes';
import { useTranslation } from '@/i18n';
import { getDeviceRecord } from '@/platform/device';
import { toastService } from '@/platform/toastService';
import { textOf } from '@/state/askBank';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { useAppNavigation } from '@/state/navigation';
import type { AppThunk } from '@/store';
import { dalviraActionCreators } from '../dalvira2Slice';
import {
  activateAccountToken,
  activateCardToken,
  forgetTokenKey,
  hideModal,
  type Source,
} from '../dalviraActions';
import { addNewToken } from './addNewToken';

export type AddTokenParams = { tokenType: TokenType; source: Source; cardNumber: string };

export const SERIAL_LENGTH = 10;
export const ACTIVATION_CODE_LENGTH = 20;

const noErrors = { cardNumberError: '', serialIdError: '', activationCodeError: '' };

export function useAddToken({ tokenType, source, cardNumber: firstCard = '' }: Partial<AddTokenParams>) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { tokenSerial, activationCode } = useAppSelector((state) => state.dalvira2);
  const { activationAccountLoading, activationCardLoading, addTokenError } = useAppSelector(
    (state) => state.dalvira,
  );
  const [cardNumber, setCard] = useState(firstCard);
  const [errors, setErrors] = useState(noErrors);
  const [isRegistering, setRegistering] = useState(false);
  const isAccount = tokenType === 'account';

  // An unread failure must not wait for the next token.
  useEffect(() => () => void dispatch(hideModal()), [dispatch]);

  const clearError = (field: keyof typeof noErrors) => setErrors((former) => ({ ...former, [field]: '' }));

  const setCardNumber = (number: string) => {
    setCard(number);
    clearError('cardNumberError');
  };

  const isValidInputs = () => {
    const found = {
      cardNumberError: !isAccount && cardNumber.length < 16 ? t('Dalvira.cardNumberNoEnoughNumber') : '',
      serialIdError: tokenSerial.length < SERIAL_LENGTH ? t('Dalvira.serialNotEnoughCharacter') : '',
      activationCodeError:
        activationCode.length < ACTIVATION_CODE_LENGTH ? t('Dalvira.activationCodeNotEnoughCharacter') : '',
    };
    setErrors(found);
    return !Object.values(found).some(Boolean);
  };

  /** What the bank has activated is stored, even if the customer has left the page or logged out by then. */
  const register: AppThunk<Promise<void>> = async (dispatch) => {
    const code = activationCode.toUpperCase();
    const { deviceId } = await getDeviceRecord();
    const token = await dispatch(
      isAccount
        ? activateAccountToken(tokenSerial, code, deviceId, source)
        : activateCardToken(cardNumber, tokenSerial, code, deviceId, source),
    );
    if (!(await addNewToken(token))) return;
    dispatch(forgetTokenKey());
    if (navigation.isFocused()) navigation.goBack();
  };

  const goToConfirm = async () => {
    if (!isValidInputs()) return;
    setRegistering(true);
    await dispatch(register).catch((failure) => {
      if (navigation.isFocused()) return;
      dispatch(hideModal());
      toastService.show(textOf(failure), 3000, 'failure');
    });
    setRegistering(false);
  };

  return {
    ...errors,
    cardNumber,
    tokenSerial,
    activationCode,
    addTokenError,
    isLoading: isRegistering || activationAccountLoading || activationCardLoading,
    chooseCard: () =>
      navigation.navigate(source ? 'dalviraSelectCard' : 'dalviraAddNewCard', { setCardNumber }),
    changeSerial: (text: string) => {
      dispatch(dalviraActionCreators.setTokenSerial(digitsIn(text)));
      clearError('serialIdError');
    },
    changeActivationCode: (text: string) => {
      dispatch(dalviraActionCreators.setActivationCode(text));
      clearError('activationCodeError');
    },
    goToConfirm,
    dismissError: () => dispatch(hideModal()),
  };
}
