import { randomInt } from 'node:crypto';
import type { Bank } from '../bank';
import { book } from './book';
import { senders, sendSms } from './sms';
import { isTokenCode } from './tokens';

const LIFE = 3 * 60_000;
const TRIES = 5;

/** What the bank answers to a wrong PIN or code, as `src/bank/errorCodes.ts` has it. */
export const WRONG_PIN = 117;

/** What a dynamic PIN was asked for. */
export type PinOrder = { service: string; amount: string; destination: string; operator: string };

type Sent = { code: string; until: number; tries: number; order?: PinOrder };

/** By purpose. */
const codes = book('codes', (): Record<string, Sent> => ({}));

type NewCode = {
  /** What the code is good for; an earlier code for the same is void. */
  purpose: string;
  digits?: number;
  sender: keyof typeof senders;
  to: string;
  text: (code: string) => string;
  order?: PinOrder;
};

export function sendCode(bank: Bank, { purpose, digits = 6, sender, to, text, order }: NewCode) {
  // Without a leading zero: nobody shall lose it on the way from the SMS to the field.
  const code = String(randomInt(10 ** (digits - 1), 10 ** digits));
  codes(bank)[purpose] = { code, until: bank.now().getTime() + LIFE, tries: 0, order };
  sendSms(bank, { from: senders[sender], to, text: text(code) });
}

/** Whether the code is right. It works once, for three minutes, and is void after five wrong tries. */
export function takeCode(bank: Bank, purpose: string, code: string, fits = (_?: PinOrder) => true) {
  const sent = codes(bank)[purpose];
  if (!sent || sent.until <= bank.now().getTime()) return false;
  const isRight = sent.code === code && fits(sent.order);
  sent.tries += 1;
  if (isRight || sent.tries === TRIES) delete codes(bank)[purpose];
  return isRight;
}

/**
 * The operation that a dynamic PIN is offered for. It leaves out what it doesn't have; a list names the ways
 * in which the same thing may be called, as a loan is by its account or by its card.
 */
export type PinUse = {
  /** As in the request for the PIN: "TransferMoney", "CardAuthorize". */
  service: string | string[];
  amount?: bigint | number | string;
  /** A card, an account, an IBAN, a mobile number, a toll tag's serial or `billOf` a bill. */
  destination?: string | string[];
  operator?: number;
};

export const billOf = (billId: string, paymentId: string) => `${plain(billId)}/${plain(paymentId)}`;

/** The app writes an IBAN with or without "IR", and a mobile number with or without its zero. */
const plain = (value: unknown) => String(value).replace(/^(IR)?0*/i, '');

const isAmong = (asked: string, used: PinUse[keyof PinUse]) =>
  used === undefined || [used].flat().some((one) => plain(one) === plain(asked));

const pinPurpose = (number: string) => `pay from ${number}`;

/** Sends the dynamic PIN of a card or an account. Each has one at a time. */
export const sendDynamicPin = (
  bank: Bank,
  number: string,
  pin: Omit<NewCode, 'purpose'> & { order: PinOrder },
) => sendCode(bank, { ...pin, purpose: pinPurpose(number) });

/** Whether the code comes from the token of this card or account, or was sent for this very operation. */
export const takeDynamicPin = (bank: Bank, number: string, code: string, use: PinUse) =>
  isTokenCode(bank, number, code) ||
  takeCode(bank, pinPurpose(number), code, (order) =>
    (['service', 'amount', 'destination', 'operator'] as const).every(
      (field) => order !== undefined && isAmong(order[field], use[field]),
    ),
  );
