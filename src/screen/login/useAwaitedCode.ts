import { useState } from 'react';
import { useSecondsLeft } from '@/commons/ui/secondsLeft';
import { useAppSelector } from '@/state/hooks';
import { useSmsListener } from './useSmsListener';

/** Until the customer may ask for another code. */
const SECONDS = 20;

/** The code that an SMS of the bank brings; empty when there is none in it. */
export function getLoginOtpFromSms(text: string) {
  const [, named] = text.match(/کد\s*تایید\s*:?\s*([0-9]+)/) ?? [];
  return named ?? text.match(/[0-9]{6,8}/)?.[0] ?? '';
}

/** What goes on while a code is awaited: it is read from its SMS, and the time runs. */
export function useAwaitedCode(sentAt: number, codesAsked: number) {
  const sender = useAppSelector(
    ({ user: { configs } }) => configs.login2SmsNumber || configs.harimCardSmsNumber || undefined,
  );
  const [otp, setOtp] = useState('');

  useSmsListener(sender, codesAsked, (text) => {
    const code = getLoginOtpFromSms(text);
    if (code) setOtp(code);
  });

  return { otp, setOtp, remainTimeCanResendSMS: useSecondsLeft(sentAt, SECONDS) };
}
