/*
 * Shows that JavaScript's own reading of numbers applies, with outer spaces, exponents and
 * hexadecimal, but without Infinity.
 */
import { isNumber } from './numberUtils';

test.each([
  ['', true],
  [' 12 ', true],
  ['-1.5e3', true],
  ['0x1F', true],
  ['۱۲', false],
  ['1 2', false],
  ['12a', false],
  ['Infinity', false],
])('"%s" reads as a number: %s', (text, isValid) => expect(isNumber(text)).toBe(isValid));
