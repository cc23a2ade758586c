/*
 * Fixed inputs with known results check the hashes, the decryption and the signed headers; what is
 * random is checked by round trip, pattern or uniqueness. The mocked `randomBytes` still gives
 * real random bytes, so a test can fix a single draw while the others stay random. Settings and
 * the clock are replaced inside a test and put back after it.
 */
import { randomBytes } from '@/platform/randomBytes';
import { settings } from '@/platform/settings';
import {
  AesDecrypt,
  AesEncrypt,
  generateSecureHeaders,
  HexEncoding,
  hmacSha1,
  MD5,
  SHA1,
  uuidv4,
} from './crypto';

jest.mock('@/platform/randomBytes', () => ({
  randomBytes: jest.fn((length: number) => crypto.getRandomValues(new Uint8Array(length))),
}));

afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test('hashes', () => {
  expect(MD5('abc')).toBe('900150983cd24fb0d6963f7d28e17f72');
  expect(SHA1('abc')).toBe('a9993e364706816aba3e25717850c26c9cd0d89d');
  expect(HexEncoding.stringify(hmacSha1('what do ya want for nothing?', 'Jefe'))).toBe(
    'effcdf6ae5eb2fa2d27416d5f184df9c259a7c79',
  );
});

test('reads what other programs encrypted, and never writes the same twice', () => {
  // The fixed text shows that the format is readable across programs. The pair below differs
  // because each encryption draws its own salt, which travels inside the text, so both still
  // decrypt.
  expect(AesDecrypt('U2FsdGVkX18BAgMEBQYHCH5xKBK2grFRyaMKTLxbtTc=', 'pass phrase')).toBe('سلام 123');
  const [one, other] = [AesEncrypt('سلام 123', 'pass phrase'), AesEncrypt('سلام 123', 'pass phrase')];
  expect(one).not.toBe(other);
  expect([one, other].map((text) => AesDecrypt(text, 'pass phrase'))).toEqual(['سلام 123', 'سلام 123']);
});

test('signs a payload together with the time, a fresh mark and the secret', () => {
  jest.replaceProperty(settings, 'signingSecret', 'test-secret');
  jest.useFakeTimers({ now: new Date('2024-05-04T09:30:07+03:30') });
  jest.mocked(randomBytes).mockReturnValueOnce(new Uint8Array(16));
  // `VNonce` is the day 14030215, the time 093007 and the mark. Sixteen zero bytes show which
  // digits `uuidv4` forces: the 4 and the 8.
  expect(generateSecureHeaders('6037991234567890#6219861234567890#0')).toEqual({
    VUser: 'mobile',
    VNonce: '1403021509300700000000-0000-4000-8000-000000000000',
    VTicket: '4KO1JSEPdPAb9T5W/+uw1KF5CVmwuFFv9lojpXmWde4=',
  });
});

test('does not sign without a secret', () => {
  jest.replaceProperty(settings, 'signingSecret', '');
  expect(() => generateSecureHeaders('payload')).toThrow('no secret');
});

test('marks are random, of version 4', () => {
  const pattern = /^[0-9a-f]{8}-[0-9a-f]{4}-4[0-9a-f]{3}-[89ab][0-9a-f]{3}-[0-9a-f]{12}$/;
  const marks = Array.from({ length: 50 }, uuidv4);
  expect(marks.filter((mark) => !pattern.test(mark))).toEqual([]);
  expect(new Set(marks).size).toBe(50);
});
