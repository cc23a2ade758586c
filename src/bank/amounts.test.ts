/*
 * Checks how typed amounts are read, which bound an amount breaks and how that fault is worded.
 * The tables for readAmount separate texts that hold one whole amount from those with a fraction,
 * a stray point or two numbers.
 */
import { resourcesI18n } from '@/i18n';
import { findBrokenBound, getAmountError, readAmount } from './amounts';

/**
 * Text and number are mixed on purpose here, since `rials` has to bring both to BigInt before they
 * are compared.
 */
const bounds = { min: '20000', max: 200000, step: '10000' };

afterEach(() => resourcesI18n.changeLanguage('fa'));

// The result stays text: 90071992547409931 is beyond 2^53, and a Number would round it.
test.each([
  ['٠٠١٢,۳۴5 ریال', '12345'],
  ['000', ''],
  ['90071992547409931', '90071992547409931'],
  ['500,000.00', '500000'],
  ['۱۲٬۵۰۰٬۰۰۰٫۰۰ ریال', '12500000'],
  ['۵۰۰۰۰۰/۰ ریال.', '500000'],
  ['12.500.000', '12500000'],
  ['500.000', '500000'],
  // As typed, before the field groups it anew.
  ['1250,000', '1250000'],
  ['1,250,00', '125000'],
  ['1,,000', '1000'],
  ['مبلغ:\u00a0\u20681٬250٬000\u2069 ریال.', '1250000'],
  ['IRR 1\u202f250 000', '1250000'],
  ['12 500 000.00', '12500000'],
  ['۱۲، ۵۰۰، ۰۰۰', '12500000'],
])('reads %s as "%s"', (typed, amount) => expect(readAmount(typed)).toBe(amount));

// The slashes of 1405/02/10 become points, so a date is refused as well.
test.each(['1.5', '500,000.50', '500,000.', '12,5.00', '1.00', '500000,00', '1405/02/10'])(
  'refuses %s, for a fraction or a stray point',
  (typed) => expect(readAmount(typed)).toBeUndefined(),
);

test.each([
  'قسط 3: 2,500,000 ریال',
  'قسط 3 2,500,000 ریال',
  'قسط ۳، ۵۰۰٬۰۰۰ ریال',
  '3\n2500000',
  '2,500,000 ریال (250,000 تومان)',
])('refuses %j, which would be one number made of two', (typed) => expect(readAmount(typed)).toBeUndefined());

// 205000 is over the maximum too, but 205000 % 10000 leaves 5000, and the step is tested first.
test.each([
  ['20000', bounds, undefined],
  ['200000', bounds, undefined],
  ['10000', bounds, 'min'],
  ['', bounds, 'min'],
  ['210000', bounds, 'max'],
  ['205000', bounds, 'step'],
  ['5000', bounds, 'step'],
  ['12345', { min: null, max: 0, step: '' }, undefined],
  ['10000', { min: '20000.00' }, 'min'],
])('%s within %j breaks %s', (amount, given, broken) => expect(findBrokenBound(amount, given)).toBe(broken));

test.each([
  ['fa', '210000', 'Voucher', 'مبلغ باید کوچکتر یا برابر ۲۰۰,۰۰۰ باشد.'],
  ['en', '10000', 'ETC', 'Amount Should Be More Equal Than 20,000'],
  ['en', '25000', 'Voucher', 'Amount should be a multiple of 10,000'],
  ['en', '25000', 'ETC', 'Amount should be a multiple of 10000'],
  ['en', '30000', 'ETC', ''],
] as const)('words the fault in %s for %s (%s)', async (language, amount, texts, message) => {
  // Must come before getAmountError, which looks up its texts when called.
  await resourcesI18n.changeLanguage(language);
  expect(getAmountError(amount, bounds, texts)).toBe(message);
});
