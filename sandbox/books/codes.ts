import { randomInt } from 'node:crypto';
import type { Bank } from '../bank';
import { book } from './book';
import { senders, sendSms } from './sms';

const LIFE = 3 * 60_000;
const TRIES = 5;

/** By purpose. */
const codes = book('codes', (): Record<string, { code: string; until: number; tries: number }> => ({}));

type NewCode = {
  /** What the code is good for; an earlier code for the same is void. */
  purpose: string;
  digits?: number;
  sender: keyof typeof senders;
  to: string;
  text: (code: string) => string;
};

export function sendCode(bank: Bank, { purpose, digits = 6, sender, to, text }: NewCode) {
  // Without a leading zero: nobody shall lose it on the way from the SMS to the field.
  const code = String(randomInt(10 ** (digits - 1), 10 ** digits));
  codes(bank)[purpose] = { code, until: bank.now().getTime() + LIFE, tries: 0 };
  sendSms(bank, { from: senders[sender], to, text: text(code) });
}

/** Whether the code is right. It works once, for three minutes, and is void after five wrong tries. */
export function takeCode(bank: Bank, purpose: string, code: string) {
  const sent = codes(bank)[purpose];
  if (!sent || sent.until <= bank.now().getTime()) return false;
  const isRight = sent.code === code;
  sent.tries += 1;
  if (isRight || sent.tries === TRIES) delete codes(bank)[purpose];
  return isRight;
}
