import { useLayoutEffect, useState } from 'react';
import { dalviraOtpSMSRetriever, otpSMSRetriever } from '@/domain/pin/smsCodes';
import { getDeviceRecord } from '@/platform/device';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { useAppNavigation } from '@/state/navigation';
import type { AppThunk } from '@/store';
import { addNewToken } from '../add/addNewToken';
import { dalviraActionCreators as actions } from '../dalvira2Slice';
import { activateAccountToken, forgetTokenKey, hideModal, type Source } from '../dalviraActions';
import { useActivationForm } from './useActivationForm';

export function usePhoneActivation(source: Source) {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { loading, sendActivation, tokenSerial } = useAppSelector((state) => state.dalvira2);
  const addTokenError = useAppSelector((state) => state.dalvira.addTokenError);
  const form = useActivationForm(sendActivation ? dalviraOtpSMSRetriever : otpSMSRetriever);
  const [isActivating, setActivating] = useState(false);
  const { isSendActivation, values } = form;

  useLayoutEffect(() => {
    dispatch(actions.sendActivationCode(false));
    dispatch(actions.setTokenSerial(''));
  }, [dispatch]);

  const activate: AppThunk<Promise<void>> = async (dispatch) => {
    const { deviceId } = await getDeviceRecord();
    const code = values.activationCode.toUpperCase();
    // The slice holds the text of a failure.
    const token = await dispatch(activateAccountToken(tokenSerial, code, deviceId, source)).catch(
      () => undefined,
    );
    if (!token || !(await addNewToken(token))) return;
    dispatch(forgetTokenKey());
    if (navigation.isFocused()) navigation.replace('dalviraSelectAccount', { tokenSerial, source });
  };

  async function submit() {
    if (!isSendActivation) {
      form.awaitCode();
      dispatch(actions.assignToken({ phoneId: values.mobileNumber }));
      return;
    }
    setActivating(true);
    await dispatch(activate).finally(() => setActivating(false));
  }

  return {
    form,
    loading: loading || isActivating,
    disable: !form.isFilled || (isSendActivation && !tokenSerial),
    submit,
    addTokenError,
    dismissError: () => dispatch(hideModal()),
  };
}
