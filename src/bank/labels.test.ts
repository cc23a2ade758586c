/*
 * Checks small helpers from three modules: labels in both languages, the wrapping of a signature
 * and the reading of hexadecimal text, and the removal of an answer's envelope.
 */
import { resourcesI18n } from '@/i18n';
import { pkc7Format, toByteArray } from './encoding';
import { getBiometryTypeName, handleBranchInput } from './labels';
import { omitBaseHttpClientProperties } from './omitBaseHttpClientProperties';

// Labels are passed as functions, so that they are worked out anew after the language changes.
// Persian is put back at the end, since the next row expects it first.
test.each([
  [() => getBiometryTypeName('FaceID'), 'تشخیص چهره', 'Face ID'],
  [() => getBiometryTypeName('TouchID'), 'اثر انگشت', 'Fingerprint'],
  [() => handleBranchInput({ branchName: 'Vanak', branchCode: '12' }), 'Vanak - ۱۲', 'Vanak - 12'],
  [
    () => handleBranchInput({ branchName: '', BranchNameFa: 'ونک', branchCode: '12' }),
    'ونک - ۱۲',
    'ونک - 12',
  ],
  [() => handleBranchInput({ branchCode: '12' }), '', ''],
])('%#: labels follow the language', async (label, persian, english) => {
  expect(label()).toBe(persian);
  await resourcesI18n.changeLanguage('en');
  expect(label()).toBe(english);
  await resourcesI18n.changeLanguage('fa');
});

test('wraps a signature, but not an empty one', () => {
  expect(pkc7Format('AB\nCD')).toBe('-----BEGIN PKCS7-----\nAB\nCD\n-----END PKCS7-----\r\n');
  expect(pkc7Format('')).toBe('');
});

// An odd digit at the end is read alone: "0a", "FF" and "1" give 10, 255 and 1.
test('reads pairs of hexadecimal digits', () => expect(toByteArray('0aFF1')).toEqual([10, 255, 1]));

test('keeps only the fields of an answer', () => {
  const envelope = { isSuccessful: true, message: '', extendedMessage: '', errorCode: 0 };
  expect(omitBaseHttpClientProperties({ ...envelope, amount: 5 })).toEqual({ amount: 5 });
});
