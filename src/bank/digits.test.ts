/*
 * Checks the cleaning, grouping and masking of digits, cards, amounts and mobile numbers. The
 * first table compares finished results, which don't depend on the language; the second holds
 * functions, because each has to run again after the app's language changes.
 */
import { resourcesI18n } from '@/i18n';
import {
  addAmountSeprator,
  addCardSeprator,
  addCardSpaceSeparator,
  addCardSpaceSeparatorWithStart,
  addCardStarSeperator,
  addCommas,
  addSeparator,
  codeIn,
  convertNumberToCardSeparatorFormat,
  convertNumberToEnglish,
  fixStarredCardNumberRTLProblem,
  getCardWithSeparator,
  getMaskedCard,
  getNumber,
  makeCardNumberStart,
  makeMobileStar,
  mobileIn,
  preventNull,
  removeCommas,
  toFaDigit,
  truncateLongerThan,
} from './digits';

const CARD = '6037991234567890';
/**
 * Nineteen digits don't divide by four, so the two ways of grouping differ: from the right the
 * short group comes first (603-7991-…), from the left it comes last (…-7890-123). With the sixteen
 * of `CARD` both would look the same.
 */
const LONG_CARD = '6037991234567890123';

// A row's name may continue the one above it: "of null" belongs to `getNumber`. The mobile rows
// show that "98" becomes 0 only before a whole number, so the half-typed 98935 stays, and that
// "+980" is replaced as one piece, which avoids a double 0.
test.each([
  ['convertNumberToEnglish', convertNumberToEnglish('۱۲ب٣4'), '12ب34'],
  ['of a number', convertNumberToEnglish(5000 as never), ''],
  ['of nothing', convertNumberToEnglish(undefined), ''],
  ['codeIn', codeIn('\u202a\u200eAB ۱۲\u00a034\u202c\n'), 'AB1234'],
  ['mobileIn', mobileIn('\u202a+98 935 123 4567\u202c'), '09351234567'],
  ['in Persian digits', mobileIn('۰۰۹۸ (۹۳۵) ۱۲۳-۴۵۶۷'), '09351234567'],
  ['with both beginnings', mobileIn('+98 (0)935 123 4567'), '09351234567'],
  ['whose plus was lost while typing', mobileIn('989351234567'), '09351234567'],
  ['that is still typed', mobileIn('98935'), '98935'],
  ['getNumber', getNumber('a1-۲3'), '13'],
  ['of null', getNumber(null), ''],
  ['addSeparator', addSeparator(LONG_CARD), '603-7991-2345-6789-0123'],
  ['of an amount', addSeparator('123456', ',', 3), '123,456'],
  ['addAmountSeprator', addAmountSeprator(1234567), '1,234,567'],
  ['without digits', addAmountSeprator('ریال'), ''],
  ['addCardSeprator', addCardSeprator(LONG_CARD), '6037-9912-3456-7890-123'],
  ['addCardSpaceSeparator', addCardSpaceSeparator(CARD), '6037\u00a09912\u00a03456\u00a07890'],
  ['of all characters', addCardSpaceSeparator('6037**12', ' ', false), '6037 **12'],
  ['makeCardNumberStart', makeCardNumberStart(LONG_CARD), '603799******7890'],
  ['of a short card', makeCardNumberStart(CARD.slice(1)), ''],
  ['addCardStarSeperator', addCardStarSeperator(CARD), '6037-99**-****-7890'],
  ['of a short card', addCardStarSeperator(CARD.slice(1)), ''],
  ['addCardSpaceSeparatorWithStart', addCardSpaceSeparatorWithStart(CARD), '6037 99** **** 7890'],
  ['makeMobileStar', makeMobileStar('09121234567'), '0912****567'],
  [
    'fixStarredCardNumberRTLProblem',
    fixStarredCardNumberRTLProblem('6037-99**-****-7890'),
    '7890 **** **99 6037',
  ],
  ['addCommas', addCommas(-1500000), '-1,500,000'],
  ['of three digits', addCommas('-150'), '-150'],
  ['removeCommas', removeCommas('1,234, 567'), '1234567'],
  ['of zero', removeCommas(0), ''],
  [
    'convertNumberToCardSeparatorFormat',
    convertNumberToCardSeparatorFormat('1234567890', '-'),
    '1234-5678-90',
  ],
  ['of nothing', convertNumberToCardSeparatorFormat(undefined, '-'), ''],
  ['getMaskedCard', getMaskedCard(LONG_CARD), '6037 99** **** 7890'],
  ['getCardWithSeparator', getCardWithSeparator(LONG_CARD), '603-7991-2345-6789-0123'],
  ['of a masked card', getCardWithSeparator(getMaskedCard(CARD)), '6037-99**-****-7890'],
  ['of nothing', getCardWithSeparator(getMaskedCard(undefined)), undefined],
  ['preventNull', preventNull(0), ''],
])('%s', (_, result, expected) => expect(result).toBe(expected));

// The columns are the call, the English result and the Persian one. In 12.345678 the runs 12 and
// 345678 are grouped apart, which gives 12.345,678. A run of exactly three digits gets no
// separator in front. The thumb with its skin tone and the flag count as one letter each.
test.each([
  [() => toFaDigit(null), null, null],
  [() => toFaDigit(), '', ''],
  [() => toFaDigit(1234567, true), '1,234,567', '۱,۲۳۴,۵۶۷'],
  [() => toFaDigit('-1234', true), '-1,234', '-۱,۲۳۴'],
  [() => toFaDigit('12.345678', true), '12.345,678', '۱۲.۳۴۵,۶۷۸'],
  [() => toFaDigit('123', true), '123', '۱۲۳'],
  [() => toFaDigit('6037-9912', true, '-', 4), '6037-9912', '۶۰۳۷-۹۹۱۲'],
  [() => truncateLongerThan(5, 'abcde'), 'abcde', 'abcde'],
  [() => truncateLongerThan(3, 'a👍🏽🇮🇷b'), 'a👍🏽🇮🇷...', 'a👍🏽🇮🇷...'],
  [() => truncateLongerThan(2, 'a1b'), 'a1...', 'a۱...'],
])('%#: digits follow the language of the app', async (format, english, persian) => {
  // Persian comes first because the tests start in that language; the last line brings it back for
  // the next case.
  expect(format()).toBe(persian);
  await resourcesI18n.changeLanguage('en');
  expect(format()).toBe(english);
  await resourcesI18n.changeLanguage('fa');
});
