import { nativeModule, notAvailable } from './nativeModule';

type SmsConsentModule = {
  smsListener(sender?: string): Promise<{ receivedSmsMessage: string }>;
  removeSmsListener(): void;
};

const native = () => nativeModule<SmsConsentModule>('SmsConsent');

/** Reads one SMS from the given sender, after the customer has allowed it. Android only. */
export const SmsConsent: SmsConsentModule = {
  smsListener: async (sender) => {
    const module = native();
    if (!module) throw notAvailable('SmsConsent');
    return module.smsListener(sender);
  },
  removeSmsListener: () => native()?.removeSmsListener(),
};
