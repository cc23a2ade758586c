import { useEffect, useEffectEvent } from 'react';
import { usesAndroidRoad } from '@/platform/os';
import { SmsConsent } from '@/platform/smsConsent';

/**
 * Reads an SMS of the sender, once the customer has allowed it, while the page shows. Only one is read:
 * `sent` counts those that were asked for, and each is awaited anew.
 */
export function useSmsListener(sender: string | undefined, sent: number, onSms: (text: string) => void) {
  const read = useEffectEvent(onSms);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each SMS is awaited anew
  useEffect(() => {
    if (!usesAndroidRoad) return;
    SmsConsent.removeSmsListener();
    SmsConsent.smsListener(sender).then(
      ({ receivedSmsMessage }) => read(receivedSmsMessage),
      () => {},
    );
    return () => SmsConsent.removeSmsListener();
  }, [sender, sent]);
}
