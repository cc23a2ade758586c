import { getNumber } from '@/bank/digits';
import { SmsConsent } from '@/platform/smsConsent';
import { secureStorage } from '@/storage';

type Reader = (message: string) => string | undefined;

/** The amount may follow the code. */
const cardCode: Reader = (message) => {
  const [, afterLabel] = message.split('رمز :');
  return afterLabel === undefined ? undefined : getNumber(afterLabel.match(/\d+(?:[ -]\d+)*/)?.[0]);
};
const accountCode: Reader = (message) => message.match(/\d{6,}/)?.[0];
const activationCode: Reader = (message) => getNumber(message) || undefined;
/** The bank has three layouts for a token's activation code. */
const tokenCode: Reader = (message) => {
  const lines = message.split('\n').map((line) => line.trim());
  if (lines.length === 9) return lines[5];
  const code = { 4: lines[0], 6: lines[5] }[lines.length];
  return code?.length === 20 ? code : undefined;
};

/** The phone has one listener: it belongs to the reader that began last. */
let latest: object | undefined;

/**
 * Waits for one SMS, until the returned function or another reader ends the wait. Where the phone or the
 * customer gives none to read, the code is typed.
 */
function readNext(senderKey: string | null, read: Reader, onCode: (code: string) => void) {
  const reader = {};
  latest = reader;
  const stop = () => {
    if (latest !== reader) return;
    latest = undefined;
    SmsConsent.removeSmsListener();
  };
  const listen = async () => {
    const sender = senderKey && (await secureStorage.getItem(senderKey));
    if (latest !== reader) return;
    const sms = await SmsConsent.smsListener(sender).catch(() => undefined);
    if (!sms || latest !== reader) return;
    stop();
    const code = read(sms.receivedSmsMessage);
    if (code !== undefined) onCode(code);
  };
  listen();
  return stop;
}

/** Hands over the dynamic PIN of a card, or of an account, from the SMS that brings it. */
export const otpSMSRetriever = (onCode: (code: string) => void, isCard = false) =>
  isCard ? readNext('harimCardSmsNo', cardCode, onCode) : readNext('harimAccSmsNo', accountCode, onCode);

/** The same for the code that confirms the opening of an account. */
export const activationSmsCodeRetriever = (onCode: (code: string) => void) =>
  readNext('harimCardSmsNo', activationCode, onCode);

/** The same for the code that resumes an opening, which may come from any sender. */
export const resumeSmsCodeRetriever = (onCode: (code: string) => void) =>
  readNext(null, (message) => message.match(/\d+/)?.[0], onCode);

/** The same for the activation code of a new token. */
export const dalviraOtpSMSRetriever = (onCode: (code: string) => void) =>
  readNext('harimCardSmsNo', tokenCode, onCode);
