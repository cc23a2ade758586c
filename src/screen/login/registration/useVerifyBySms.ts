import { useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { useAppNavigation } from '@/state/navigation';
import { useSmsListener } from '../useSmsListener';
import { registrationActions, smsRequestOf } from './registrationSlice';
import { CODE_LENGTH, useActivationCode } from './useActivationCode';

export function useVerifyBySms() {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const registration = useAppSelector((state) => state.registration);
  const { isTimerDone, displayedTimer } = useAppSelector(({ timer }) => timer);
  const isSending = useAppSelector(({ common }) => common.loading);
  const sender = useAppSelector(({ user }) => user.configs.activationSmsNumber);
  const [sent, setSent] = useState(1);
  const { readSms, drop, ...code } = useActivationCode(() => navigation.replace('home'));
  useSmsListener(sender, sent, readSms);

  const { customerData, loading: isChecking, registrationWarningMessage: warning } = registration;
  return {
    ...code,
    mobileNumber: customerData.mobileNumber,
    warning,
    isSending,
    isChecking,
    /** Until another code can be asked for. */
    timeLeft: isTimerDone ? undefined : displayedTimer,
    isVerifyDisabled: isSending || code.code.length < CODE_LENGTH,
    isResendDisabled: isSending || isChecking || !isTimerDone,
    sendSms: () => {
      setSent(sent + 1);
      // Unlike the first request, this one names the empty code too.
      const request = { ...customerData, ...smsRequestOf(customerData, true) };
      dispatch(registrationActions.sendSms({ ...request, onRefused: drop() }));
    },
    handleFaceDetection: () => dispatch(registrationActions.changeStep('VERIFY_BY_FACE')),
  };
}
