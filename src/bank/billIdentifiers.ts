// The sandbox bank checks by these too, so nothing of the phone may be imported here.
import type { Told } from './digits';

/** "-" stands for no valid type. */
export type BillType =
  'water' | 'electricity' | 'gas' | 'phone' | 'hamrah_aval' | 'municipality' | 'otherServices' | '-';

/** By the last digit but one of the bill identifier. */
const types: Record<string, BillType | undefined> = {
  1: 'water',
  2: 'electricity',
  3: 'gas',
  4: 'phone',
  5: 'hamrah_aval',
  6: 'municipality',
  7: 'municipality',
  9: 'otherServices',
};

export const getBillType = (billId?: Told) => types[String(billId ?? '').at(-2) ?? ''] ?? '-';

/** Weights 2 to 7 from the right, again and again. */
function CalTheBit(digits: string) {
  const sum = [...digits]
    .reverse()
    .reduce((total, digit, place) => total + Number(digit) * ((place % 6) + 2), 0);
  const rest = sum % 11;
  return String(rest < 2 ? 0 : 11 - rest);
}

/** The digits that the text begins with, less leading zeros. As text: identifiers outgrow exact numbers. */
const readDigits = (identifier?: Told) => /^\s*\+?0*(\d+)/.exec(String(identifier ?? ''))?.[1] ?? '';

export function isBillIdValid(billId?: Told) {
  const digits = readDigits(billId);
  return (
    digits.length >= 6 && digits.at(-1) === CalTheBit(digits.slice(0, -1)) && getBillType(billId) !== '-'
  );
}

/** Whether both check digits are right, the one of the payment and the one of payment and bill together. */
export function isPayIdValid(payId?: Told, billId?: Told) {
  const payment = readDigits(payId);
  const bill = readDigits(billId);
  if (payment.length < 6 || !bill) return false;
  return (
    payment.at(-2) === CalTheBit(payment.slice(0, -2)) &&
    payment.at(-1) === CalTheBit(bill + payment.slice(0, -1))
  );
}

/** In rials. The payment identifier begins with the amount in thousands. */
export const calculateAmount = (payId?: Told) => `${readDigits(String(payId ?? '').slice(0, -5)) || '0'}000`;
