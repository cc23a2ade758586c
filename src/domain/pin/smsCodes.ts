import { getNumber } from '../../bank/digits';
import { SmsConsent } from '../../platform/smsConsent';
import { secureStorage } from '../../storage';

type Reader = (message: string) => string | undefined;

/** The amount may follow the code. */
const cardCode: Reader = (message) => {
  const [, afterLabel] = message.split('رمز :');
  return afterLabel === undefined ? undefined : getNumber(afterLabel.match(/\d+(?:[ -]\d+)*/)?.[0]);
};
const accountCode: Reader = (message) => message.match(/\d{6,}/)?.[0];
const activationCode: Reader = (message) => getNumber(message) || undefined;

/** Waits for one SMS. Where the phone or the customer gives none to read, the code is typed. */
async function readNext(senderKey: string, read: Reader, onCode: (code: string) => void) {
  const sender = await secureStorage.getItem(senderKey);
  const sms = await SmsConsent.smsListener(sender).catch(() => undefined);
  if (!sms) return;
  SmsConsent.removeSmsListener();
  const code = read(sms.receivedSmsMessage);
  if (code !== undefined) onCode(code);
}

/** Hands over the dynamic PIN of a card, or of an account, from the SMS that brings it. */
export function otpSMSRetriever(onCode: (code: string) => void, isCard = false) {
  if (isCard) readNext('harimCardSmsNo', cardCode, onCode);
  else readNext('harimAccSmsNo', accountCode, onCode);
}

/** The same for the code that confirms the opening of an account. */
export function activationSmsCodeRetriever(onCode: (code: string) => void) {
  readNext('harimCardSmsNo', activationCode, onCode);
}
