import { resourcesI18n } from '@/i18n';

/** A field of an answer: the bank leaves out what has no value, and digits may come as a number. */
export type Told = string | number | null | undefined;

/** What is missing shows as nothing. */
export const asText = (told: Told) => String(told ?? '');

/** A row of an answer as it may really come, whatever its type promises. */
export type Answered<Row> = { [Field in keyof Row]: Row[Field] extends Told ? Told : Row[Field] };

/** Whether a field of an answer holds what is searched for. */
export const holds = (told: Told, wanted: string) => asText(told).includes(wanted);

const PERSIAN_ZERO = 0x6f0;
const ARABIC_ZERO = 0x660;

/** Turns Persian and Arabic digits into ASCII ones. Takes text only: any other value gives the empty text. */
export const convertNumberToEnglish = (text?: string | null) =>
  typeof text === 'string'
    ? text.replace(/[۰-۹٠-٩]/g, (digit) => {
        const code = digit.charCodeAt(0);
        return String(code - (code >= PERSIAN_ZERO ? PERSIAN_ZERO : ARABIC_ZERO));
      })
    : '';

export const toPersian = (ascii: Told) =>
  asText(ascii).replace(/\d/g, (digit) => String.fromCharCode(PERSIAN_ZERO + Number(digit)));

const groupFromRight = (text: string, separator: string, size: number) => {
  const first = text.length % size || size;
  const groups = [text.slice(0, first)];
  for (let at = first; at < text.length; at += size) groups.push(text.slice(at, at + size));
  return groups.join(separator);
};

const groupFromLeft = (text: string, separator: string) => text.match(/.{1,4}/gs)?.join(separator) ?? '';

/** The value in the digits of the app's language; each run of digits is grouped on its own. */
export function toFaDigit(value: null): null;
export function toFaDigit(
  value?: string | number,
  grouped?: boolean,
  separator?: string,
  size?: number,
): string;
export function toFaDigit(
  value?: string | number | null,
  grouped?: boolean,
  separator?: string,
  size?: number,
): string | null;
export function toFaDigit(value: string | number | null = '', grouped = false, separator = ',', size = 3) {
  if (value === null) return null;
  const write = resourcesI18n.byLanguage(toPersian, asText);
  return String(value).replace(/\d+/g, (run) => {
    const digits = write(run);
    return grouped ? groupFromRight(digits, separator, size) : digits;
  });
}

/** The ASCII digits of the value. Other digits are dropped too: convert them first. */
export const getNumber = (value: unknown) => String(value ?? '').replace(/[^0-9]/g, '');

/** The digits of what was typed or scanned, in whichever script, as ASCII ones. */
export const digitsIn = (text?: string | null) => getNumber(convertNumberToEnglish(text));

/** The same of an id that may have letters: pasted, it comes with blanks and with marks that nobody sees. */
export const codeIn = (text?: string | null) =>
  convertNumberToEnglish(text).replace(/[\s\u200b-\u200f\u202a-\u202e\u2060-\u2069]/g, '');

/** The same of a mobile number: "+98" and "0098" count as its leading 0, and so does "98" before a whole one. */
export const mobileIn = (text?: string | null) =>
  getNumber(
    convertNumberToEnglish(text)
      .replace(/[^+\d]/g, '')
      .replace(/^(\+|00)980?|^98(?=9\d{9}$)/, '0'),
  );

export const addSeparator = (text?: Told, separator = '-', size = 4) =>
  text ? groupFromRight(String(text), separator, size) : '';

export const addAmountSeprator = (value: unknown) => groupFromRight(getNumber(value), ',', 3);

/** Keeps the sign, and whatever else stands before the digits. */
export const addCommas = (value?: Told) => asText(value).replace(/\B(?=(\d{3})+$)/g, ',');

export const removeCommas = (value?: Told) => (value ? String(value).replace(/,\s?/g, '') : '');

export const addCardSeprator = (value: unknown) => groupFromLeft(getNumber(value), '-');

export const addCardSpaceSeparator = (card: unknown, separator = '\u00a0', digitsOnly = true) =>
  groupFromLeft(digitsOnly ? getNumber(card) : String(card ?? ''), separator);

export const convertNumberToCardSeparatorFormat = (text: Told, separator: string) =>
  groupFromLeft(asText(text), separator);

/** Groups from the right; the stars of a masked card count like digits. */
export const getCardWithSeparator = (card?: Told) =>
  card
    ?.toString()
    .replace(/\s/g, '')
    .replace(/[\d\W]+/g, (run) => groupFromRight(run, '-', 4));

/** The card with its middle hidden; the empty text when it is too short to be one. */
export const makeCardNumberStart = (card: unknown) => {
  const digits = getNumber(card);
  return digits.length < 16 ? '' : `${digits.slice(0, 6)}******${digits.slice(12, 16)}`;
};

export const addCardStarSeperator = (card: unknown) => groupFromLeft(makeCardNumberStart(card), '-');

export const addCardSpaceSeparatorWithStart = (card: unknown) =>
  groupFromLeft(makeCardNumberStart(card), ' ');

export function getMaskedCard(card?: Told) {
  const text = asText(card);
  return text ? `${text.slice(0, 4)} ${text.slice(4, 6)}** **** ${text.slice(12, 16)}` : undefined;
}

export function makeMobileStar(mobile: Told) {
  const text = asText(mobile);
  return text && `${text.slice(0, 4)}****${text.slice(8, 11)}`;
}

/** Puts the groups of a masked card in the order in which a right-to-left line shows them rightly. */
export const fixStarredCardNumberRTLProblem = (card?: string | null) => {
  if (!card) return '';
  const [first, second = '', third, last] = card.split('-');
  return [last, third, `**${second.slice(0, 2)}`, first].join(' ');
};

/** What is seen as one: a flag, or a character with its skin tone, its variant and what is joined to it. */
const LETTER = /[\u{1F1E6}-\u{1F1FF}]{2}|.(?:[\u{1F3FB}-\u{1F3FF}]|\ufe0f|\u20e3|\u200d.)*/gsu;

/** Cuts no emoji in half. */
export const firstLetters = (text: string, count: number) =>
  (text.match(LETTER) ?? []).slice(0, count).join('');

export function truncateLongerThan(max = 20, told?: Told) {
  const text = asText(told);
  const start = firstLetters(text, max);
  return toFaDigit(start === text ? text : `${start}...`);
}

export const preventNull = <Value>(value: Value) => value || '';
