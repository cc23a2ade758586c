import { useState } from 'react';
import { useSending } from '@/domain/operation/useSending';
import { dalviraOtpSMSRetriever, otpSMSRetriever } from '@/domain/pin/smsCodes';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { useAppNavigation } from '@/state/navigation';
import type { AppThunk } from '@/store';
import type { AddTokenParams } from '../add/useAddToken';
import { dalviraActionCreators as actions } from '../dalvira2Slice';
import { sendSerialRequest } from './sendSerialRequest';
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
  const form = useActivationForm(otpSMSRetriever);
  const [cardNumber, setCardNumber] = useState(firstCard);
  const { mobileNumber: phoneNumber, activationCode } = form.values;

  const goOn = () => navigation.replace('dalviraAddToken', { tokenType, source, cardNumber });
  const sending = useSending({
    send() {
      // No sooner: the phone has one listener, and until now it has waited for the verification code.
      dispatch(readTokenCode);
      return dispatch(sendSerialRequest({ phoneNumber, cardNumber, activationCode }));
    },
    onReceipt: goOn,
    // Its SMS comes all the same.
    onUnknown: goOn,
  });

  function submit() {
    if (form.isSendActivation) sending.confirm();
    else {
      form.awaitCode();
      dispatch(actions.sendOtpActivation({ phoneNumber }));
    }
  }

  return {
    form,
    cardNumber,
    loading: loading || sending.isSending,
    dialog: sending.dialog,
    disable: !cardNumber || !form.isFilled,
    submit,
    handleCardPress: () =>
      navigation.navigate(source ? 'dalviraSelectCard' : 'dalviraAddNewCard', { setCardNumber }),
  };
}
