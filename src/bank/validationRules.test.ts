/*
 * Tests each rule at the edges of its range, where a slip by one or a swapped argument would show.
 */
import { fieldLengthLimits, validationRules as rules } from './validationRules';

test.each([
  ['accountPassword', 6, 12],
  ['accountNumber', 10, 22],
  ['ibanNumber', 24, 24],
  ['cardNumber', 16, 19],
  ['tagSerial', 12, 16],
  ['cardPin2', 5, 12],
  ['cvv2', 3, 4],
  ['checkLengthPassword', 6, 12],
] as const)('%s takes %i to %i characters', (name, min, max) => {
  // For accountPassword the lengths tried are 0, 5, 6, 12 and 13, and 6 and 12 remain. Where both
  // limits are 24, that length is tried twice and so remains twice.
  const accepted = [0, min - 1, min, max, max + 1].filter((length) => rules[name]('x'.repeat(length)));
  expect(accepted).toEqual([min, max]);
  expect(rules[name](undefined)).toBe(false);
});

// Only the length of 11 and the leading '09' count, so letters pass.
test.each([
  ['09123456789', true],
  ['09abcdefghi', true],
  ['0912345678', false],
  ['08123456789', false],
  ['+989123456789', false],
  ['', false],
  [undefined, false],
])('mobile number %p: %p', (text, valid) => expect(rules.mobileNumber(text)).toBe(valid));

test('takes the greatest value before the least', () => {
  expect(rules.checkAmountCardLessCash('500000', 2000000, '100000')).toBe(true);
  expect(rules.checkAmountCardLessCash('500000', 100000, 2000000)).toBe(false);
  // The comma makes the amount NaN, which fails every comparison; separators must be removed
  // first.
  expect(rules.checkAmountCardLessCash('500,000', 2000000, 100000)).toBe(false);
  expect(rules.cardLessCashReceiptPassword('1234', 6, 4)).toBe(true);
  // An empty text fails even where the minimum is 0.
  expect(rules.cardLessCashReceiptPassword('', 6, 0)).toBe(false);
});

// An empty amount counts as 0 and passes; a step of 0 gives NaN and fails.
test.each([
  ['200', '100', true],
  ['150', 100, false],
  ['100', 0, false],
  ['', 100, true],
])('amount %p in steps of %p: %p', (amount, step, valid) =>
  expect(rules.chekAmountDividability(amount, step)).toBe(valid),
);

test('knows the months', () => {
  expect([0, 1, '12', '13', 'x'].filter(rules.checkMonth)).toEqual([1, '12']);
});

test('lets one-time codes be a character shorter than account passwords', () => {
  expect(fieldLengthLimits.accountOtp.min).toBe(5);
  expect(rules.accountPassword('12345')).toBe(false);
});
