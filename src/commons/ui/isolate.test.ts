/*
 * Checks that a card number, an IBAN and a phone number are each wrapped once, and the words
 * around them left alone.
 */
import { isolate, isolateNumbers } from './isolate';

test.each([
  ['کارت 6037-9911-2345 مسدود شد', '6037-9911-2345'],
  ['واریز به IR12 0540 1026 انجام شد', 'IR12 0540 1026'],
  ['تماس با +۹۸ ۹۱۲ ۰۰۰ ۰۰۰۶', '+۹۸ ۹۱۲ ۰۰۰ ۰۰۰۶'],
])('in "%s" the number is kept whole with its beginning', (text, number) =>
  expect(isolateNumbers(text)).toBe(text.replace(number, isolate(number))),
);
