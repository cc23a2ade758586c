import { useEffect, useEffectEvent, useState } from 'react';
import { dalviraOtpSMSRetriever, otpSMSRetriever } from '@/domain/pin/smsCodes';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { useAppNavigation } from '@/state/navigation';
import type { AppThunk } from '@/store';
import type { AddTokenParams } from '../add/useAddToken';
import { dalviraActionCreators as actions } from '../dalvira2Slice';
import { useActivationForm } from './useActivationForm';

/**
 * Outlives the page, since its SMS comes when the add page shows. As a thunk it stores nothing after a
 * logout.
 */
const readTokenCode: AppThunk<void> = (dispatch) => {
  dalviraOtpSMSRetriever((code) => dispatch(actions.setActivationCode(code)));
};

export function useActivation({ tokenType, source, cardNumber: firstCard = '' }: Partial<AddTokenParams>) {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const loading = useAppSelector((state) => state.dalvira2.loading);
  const form = useActivationForm();
  const [cardNumber, setCardNumber] = useState(firstCard);
  const { mobileNumber: phoneNumber, activationCode } = form.values;

  const takeCode = useEffectEvent((code: string) => form.setValue('activationCode', code));
  useEffect(() => otpSMSRetriever((code) => takeCode(code)), []);

  function submit() {
    if (!form.isSendActivation) return dispatch(actions.sendOtpActivation({ phoneNumber }));
    // No sooner: the phone has one listener, and until now it has waited for the verification code.
    dispatch(readTokenCode);
    const callback = () => navigation.replace('dalviraAddToken', { tokenType, source, cardNumber });
    return dispatch(actions.sendSerialRequest({ phoneNumber, cardNumber, activationCode, callback }));
  }

  return {
    form,
    cardNumber,
    loading,
    disable: !cardNumber || !form.isFilled,
    submit,
    handleCardPress: () =>
      navigation.navigate(source ? 'dalviraSelectCard' : 'dalviraAddNewCard', { setCardNumber }),
  };
}
