/*
 * Compares the handwritten AES-CBC with that of Node for the three standard key lengths, and with
 * fixed results where a key is longer or is first made by `bitwiseXorHexString`.
 */
import { createCipheriv } from 'node:crypto';
import { settings } from '@/platform/settings';
import { cryptoService } from './cryptoService';

const { bitwiseXorHexString, encryptAes } = cryptoService;

// The empty text becomes one block of padding, and 16 bytes become two blocks, since padding is
// added even to a full one.
test.each([
  { text: '', bits: 256 },
  { text: '1234', bits: 256 },
  { text: 'exactly 16 bytes', bits: 256 },
  { text: 'رمز عبور کارت', bits: 256 },
  { text: '1234', bits: 192 },
  { text: '1234', bits: 128 },
])('enciphers "$text" as every AES with $bits bits does', ({ text, bits }) => {
  const key = '0123456789ABCDEFFEDCBA9876543210'.slice(0, bits / 8);
  const cipher = createCipheriv(`aes-${bits}-cbc`, key, settings.aesVector);
  expect(encryptAes(text, key)).toBe(cipher.update(text, 'utf8', 'base64') + cipher.final('base64'));
});

// 36 bytes are 9 words, which `roundKeys` stretches to 64: 15 rounds. Node refuses such a key, so
// the result is written down.
test('a key of 36 bytes gives the names that installed apps know', () => {
  const key = '5f0c8f6e-3d0b-4e59-9d35-6b1b6f1a7c21';
  expect(encryptAes('loginScreen', key)).toBe('qh9rBp9Kqs6/CBp/RPNbmg==');
});

const mask = '0123456789ABCDEF0123456789ABCDEF';

// Digits after the 32nd are dropped and missing ones count as 0. In the last row "-" is no digit,
// so 0 ^ 16 gives G, and 31 ^ 1 gives U.
test.each([
  ['00112233445566778899AABBCCDDEEFF', mask, '01326754CDFEAB9889BAEFDC45762310'],
  ['00112233445566778899aabbccddeeff', `${mask}FF`, '01326754CDFEAB9889BAEFDC45762310'],
  ['f', '', `F${'0'.repeat(31)}`],
  ['-v', 'g1', `GU${'0'.repeat(30)}`],
])('%s and %s make %s', (a, b, key) => {
  expect(bitwiseXorHexString(a, b)).toBe(key);
});

test('a PIN goes out as the bank deciphers it', () => {
  const key = bitwiseXorHexString('00112233445566778899AABBCCDDEEFF', mask);
  expect(encryptAes(1234, key)).toBe('SWWV5UsCsuEOCKBqpp8P0g==');
});
