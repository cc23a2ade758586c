/*
 * Checks the check digit, the length and Persian digits.
 */
import { checkMeli } from './nationalCode';

// Ten ones satisfy the check digit (54 % 11 is 10, and 11 - 10 is 1), so only the rule against
// repeated digits rejects them.
test.each([
  ['1234567891', true],
  ['۱۲۳۴۵۶۷۸۹۱', true],
  ['0078145627', true],
  ['1234567890', false],
  ['123456789', false],
  ['12345678910', false],
  ['123456789a', false],
  ['1111111111', false],
  ['', false],
  [null, false],
])('%s is a national code: %s', (text, isValid) => expect(checkMeli(text)).toBe(isValid));
