/*
 * Checks how a card, IBAN or account number leads to a bank's name, picture and colours, and how
 * such numbers are told apart and formatted. The numbers are built from a bank's prefix or code
 * and filled up to full length, because the lookups go by length as well as by the leading digits.
 * Tests start in Persian, and those that switch to English rely on afterEach to switch back.
 */
import { resourcesI18n } from '@/i18n';
import {
  displayFormatNumber,
  getBankInfo,
  getBankName,
  getBankNameCardTextColor,
  getCardBankBackground,
  getCardBankLogo,
  getCardBankName,
  getCardNumberCardTextColor,
  isCard,
  isLoanCard,
  isOlvanaCard,
  isShaba,
} from './bankDirectory';
import { cardBanks, ibanBanks, mapCardNumberToBankNameEn, mapCardNumberToBankNameFa } from './bankNames';
import { getImage } from './bankPictures';

const card = (prefix: string) => prefix.padEnd(16, '1');
/**
 * Two check digits, the bank's three-digit code, then zeros up to 24 digits. The code has to stand
 * at positions 2 to 4, where bankOfIban reads it.
 */
const iban = (code: string) => `12${code}`.padEnd(24, '0');
/**
 * Thirteen digits: with 15 or fewer, bankOf takes a number for an account of the own bank.
 */
const ACCOUNT = '1234567890123';

afterEach(() => resourcesI18n.changeLanguage('fa'));

// For the unknown card the name is undefined but the picture is the own bank's, because only the
// picture's lookup falls back to ownBank.
test.each([
  ['a card', card('603799'), 'ملی', 'Melli', 'Melli'],
  ['a card of our own', card('990011'), 'اولوانا', 'Olvana', 'Olvana'],
  ['a card of an unknown bank', card('111111'), undefined, undefined, 'Olvana'],
  ['a bank with several names', card('504172'), 'قرض الحسنه رسالت', 'Qarzolhasane Resalat', 'Resalat'],
  ['the same by its IBAN', iban('070'), 'قرض الحسنه رسالت', 'Gharz ol hasane Resalat', 'Resalat'],
  ['an IBAN with its letters', `IR${iban('061')}`, 'شهر', 'Shahr', 'City'],
  ['an IBAN of an unknown bank', iban('999'), undefined, undefined, 'unknown_bank'],
  ['an account', ACCOUNT, 'اولوانا', 'Olvana', 'Olvana'],
  ['nothing', '', undefined, undefined, undefined],
])('names the bank of %s', async (_, number, persian, english, image) => {
  // toEqual ignores undefined properties, so the {} returned for an empty number matches too.
  expect(getBankInfo(number)).toEqual({ name: persian, image });
  await resourcesI18n.changeLanguage('en');
  expect(getBankInfo(number)).toEqual({ name: english, image });
});

test('a name can be asked for in English', () => {
  expect([card('603799'), ACCOUNT, ''].map((number) => getBankName(number, true))).toEqual([
    'Melli',
    'Olvana',
    '',
  ]);
});

// The unknown 111111 gets the own bank's text colours, the fallback given to `byCard`. With five
// digits there is no lookup yet, hence the empty name and the nulls.
test.each([
  ['502229', 'پاسارگاد', 'Pasargad', 'Pasargad', '#ffd400', '#ffffff'],
  ['585947', 'خاورمیانه', 'Khavarmiane', 'unknown_bank', '#000000', '#000000'],
  ['936450', 'سامانه رفع مغايرت', 'unknown_bank', 'unknown_bank', '#000000', '#000000'],
  ['111111', 'نامشخص', 'unknown_bank', 'unknown_bank', '#000', '#000000'],
  ['50222', '', null, null, null, null],
])('draws a card that begins with %s', (number, ...look) => {
  expect([
    getCardBankName(number),
    getCardBankLogo(number),
    getCardBankBackground(number),
    getBankNameCardTextColor(number),
    getCardNumberCardTextColor(number),
  ]).toEqual(look);
});

// The counts include the own bank, once in each table.
test('each bank has a mark, except the system that settles differences', () => {
  const names = [...Object.values(cardBanks), ...Object.values(ibanBanks)].map((bank) => bank?.en ?? '');
  expect(names).toHaveLength(46 + 36);
  expect(names.filter((name) => getImage(name) === 'unknown_bank')).toEqual(['Rafe Moghayerat System']);
  expect([mapCardNumberToBankNameEn['603799'], mapCardNumberToBankNameFa['603799']]).toEqual([
    'Melli',
    'ملی',
  ]);
});

test.each([
  ['isCard with dashes', isCard('6037-9912-3456-7890'), true],
  ['with blanks', isCard('6037 9912 3456 7890'), false],
  ['of nothing', isCard(undefined), false],
  ['isShaba', isShaba(iban('017')), true],
  ['with a letter', isShaba(iban('017').replace('0', 'I')), false],
  ['too short', isShaba(iban('017').slice(1)), false],
  ['isOlvanaCard', isOlvanaCard(card('990011')), true],
  ['of another bank', isOlvanaCard(card('603799')), false],
  ['of nothing', isOlvanaCard(''), false],
])('tells numbers apart: %s', (_, result, expected) => expect(result).toBe(expected));

// After the first loan prefix, 942 to 982 are ordinary cards, so 941 and 983 test both edges.
// 99001171960 shows that the exception doesn't reach another prefix.
test.each([
  ['99001170941', true],
  ['99001170942', false],
  ['99001170960', false],
  ['99001170982', false],
  ['99001170983', true],
  ['99001171960', true],
  ['99001160222', false],
])('a card that begins with %s is a loan card: %s', (digits, expected) =>
  expect(isLoanCard(card(digits))).toBe(expected),
);

// AMIR keeps its last two letters: "IR" is removed for the checks, but the fallback formats the
// value as it was given.
test.each([
  ['a card', '6037991234567890', '۶۰۳۷-۹۹۱۲-۳۴۵۶-۷۸۹۰'],
  ['a card of an unknown bank', card('111111'), '۱'.repeat(16)],
  ['an IBAN', 'IR470990000000001234567890', 'IR۴۷۰۹۹۰۰۰۰۰۰۰۰۰۱۲۳۴۵۶۷۸۹۰'],
  ['an account', ACCOUNT, '۱۲۳۴۵۶۷۸۹۰۱۲۳'],
  ['a name', 'AMIR', 'AMIR'],
  ['nothing', null, null],
])('formats %s', (_, number, expected) => expect(displayFormatNumber(number)).toBe(expected));

// The first six and last four digits stay readable.
test('a card can be masked', () => {
  expect(displayFormatNumber('6037991234567890', true)).toBe('۶۰۳۷۹۹******۷۸۹۰');
});
