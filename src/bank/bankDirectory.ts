import { resourcesI18n } from '@/i18n';
import { settings } from '@/platform/settings';
import { cardBanks, ibanBanks, ownBank } from './bankNames';
import {
  type BankMark,
  getBackgroundImage,
  getBankNameTextColor,
  getCardNumberTextColor,
  getImage,
} from './bankPictures';
import { asText, getNumber, makeCardNumberStart, type Told, toFaDigit } from './digits';
import { isNumber } from './numberUtils';

const bankOfCard = (card: string) => cardBanks[card.slice(0, 6)];
const bankOfIban = (digits: string) => ibanBanks[digits.slice(2, 5)];

const withoutDashes = (number: Told) => asText(number).replaceAll('-', '');

/** Whether the number begins as a bank's cards do. */
export const isCard = (number: Told) => !!bankOfCard(withoutDashes(number));

/** Whether these are the digits of an IBAN, without its "IR". */
export const isShaba = (digits: string) => digits.length === 24 && isNumber(digits);

export const isOlvanaCard = (card: Told) => asText(card).startsWith(settings.ownCardPrefix);

/** Whether it is an ordinary card in spite of its loan prefix. */
const isLoanException = (card: string) =>
  new RegExp(`${settings.loanCardPrefixes[0]}(94[2-9]|9[5-7]\\d|98[0-2])\\d{5}`).test(card);

/** For the people book and the counter. Transfers go by `cardNumberIsLoan`, which has more exceptions. */
export const isLoanCard = (card: Told) =>
  settings.loanCardPrefixes.includes(asText(card).slice(0, 8)) && !isLoanException(asText(card));

/** The bank of a card, of an IBAN without its "IR", or of an account, which is always our own. */
const bankOf = (number: string) => {
  if (number.length >= 24) return bankOfIban(number);
  return number.length > 15 ? bankOfCard(number) : ownBank;
};

export const getBankName = (number: Told, inEnglish = false) =>
  number ? bankOf(String(number))?.[inEnglish ? 'en' : resourcesI18n.language] : '';

export function getBankInfo(number: Told): { name?: string; image?: BankMark } {
  if (!number) return {};
  const digits = String(number).replace('IR', '');
  const bank = digits.length >= 24 ? bankOfIban(digits) : (bankOfCard(withoutDashes(digits)) ?? ownBank);
  return { name: getBankName(digits), image: getImage(bank?.en) };
}

export function getCardBankName(card: Told) {
  const digits = getNumber(card);
  const bank = bankOfCard(digits) ?? { en: 'Undefined', fa: 'نامشخص' };
  return digits.length < 6 ? '' : bank[resourcesI18n.language];
}

/** Null while the card's number is too short to tell its bank. */
const byCard =
  <Found>(lookUp: (bankName?: string) => Found, unknownBank?: string) =>
  (card: Told) => {
    const digits = getNumber(card);
    return digits.length < 6 ? null : lookUp(bankOfCard(digits)?.en ?? unknownBank);
  };

export const getCardBankLogo = byCard(getImage);
export const getCardBankBackground = byCard(getBackgroundImage);
export const getBankNameCardTextColor = byCard(getBankNameTextColor, ownBank.en);
export const getCardNumberCardTextColor = byCard(getCardNumberTextColor, ownBank.en);

/** A card in groups of four digits, an IBAN with its "IR", anything else as it is. */
export function displayFormatNumber<Value extends Told>(value: Value, isMasked = false) {
  if (!value) return value;
  const number = String(value).replace('IR', '');
  if (isCard(number))
    return isMasked ? toFaDigit(makeCardNumberStart(number)) : toFaDigit(number, true, '-', 4);
  return isShaba(number) ? `IR${toFaDigit(number)}` : toFaDigit(String(value));
}
