import { useEffect, useState } from 'react';
import { backgroundTimer } from '@/platform/backgroundTimer';
import { useAppSelector } from '@/state/hooks';
import { useSmsListener } from './useSmsListener';

/** Until the customer may ask for another code. */
const SECONDS = 20;

/** The code that an SMS of the bank brings; empty when there is none in it. */
export function getLoginOtpFromSms(text: string) {
  const [, named] = text.match(/کد\s*تایید\s*:?\s*([0-9]+)/) ?? [];
  return named ?? text.match(/[0-9]{6,8}/)?.[0] ?? '';
}

/** What goes on while a code is awaited: it is read from its SMS, and the time runs. `sent` counts the SMS. */
export function useAwaitedCode(sent: number) {
  const sender = useAppSelector(
    ({ user: { configs } }) => configs.login2SmsNumber || configs.harimCardSmsNumber || undefined,
  );
  const [otp, setOtp] = useState('');
  const [remainTimeCanResendSMS, setRemainTime] = useState(SECONDS);

  useSmsListener(sender, sent, (text) => {
    const code = getLoginOtpFromSms(text);
    if (code) setOtp(code);
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: the time begins with each SMS
  useEffect(() => {
    setRemainTime(SECONDS);
    const stop = backgroundTimer.every(1000, (count) => {
      setRemainTime(Math.max(SECONDS - count, 0));
      if (count >= SECONDS) stop();
    });
    return stop;
  }, [sent]);

  return { otp, setOtp, remainTimeCanResendSMS };
}
