import { createCipheriv } from 'node:crypto';
import { settings } from '../platform/settings';
import { cryptoService } from './cryptoService';

const { encryptAes } = cryptoService;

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

test('a key of 36 bytes gives the names that installed apps know', () => {
  const key = '5f0c8f6e-3d0b-4e59-9d35-6b1b6f1a7c21';
  expect(encryptAes('loginScreen', key)).toBe('qh9rBp9Kqs6/CBp/RPNbmg==');
});
