/*
 * Runs each validator against texts just inside and just outside what it accepts.
 */
import { isEnglish, validateEmail, validateMobileNumber } from './validators';

// Spaces around an address fail because the pattern is anchored at both ends. An empty text counts
// as English, so forms must check for it separately. The cast gives the rows one signature, since
// only the mobile validator is declared to take undefined.
test.each([
  [validateEmail, 'ali.rad@mail.olvana.example', true],
  [validateEmail, 'ali@[127.0.0.1]', true],
  [validateEmail, '"ali rad"@olvana.example', true],
  [validateEmail, 'ali..rad@olvana.example', false],
  [validateEmail, 'ali@olvana.e', false],
  [validateEmail, 'ali@olvana', false],
  [validateEmail, 'ali@olvana.example ', false],
  [validateEmail, ' ali@olvana.example', false],
  [validateMobileNumber, '09121234567', true],
  [validateMobileNumber, '09abcdefghi', true],
  [validateMobileNumber, '0912123456', false],
  [validateMobileNumber, '091212345678', false],
  [validateMobileNumber, '19121234567', false],
  [validateMobileNumber, undefined, false],
  [isEnglish, 'Ali Rad', true],
  [isEnglish, '', true],
  [isEnglish, 'Ali 2', false],
  [isEnglish, 'علی', false],
] as [(text?: string) => boolean, string | undefined, boolean][])(
  '%p of %j is %j',
  (isValid, text, expected) => expect(isValid(text)).toBe(expected),
);
