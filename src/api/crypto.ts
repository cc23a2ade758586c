/*
 * Hashes text, encrypts it under a pass phrase, and signs payloads for the bank. Text becomes
 * UTF-8 bytes before any hash or cipher sees it, and results leave as hex or Base64. Encryption
 * and decryption share one key derivation, fed by a salt that is stored in the encrypted text.
 * Signing joins the payload, a time with a random mark, and the secret from the settings.
 */
import { cbc } from '@noble/ciphers/aes.js';
import { bytesToUtf8 } from '@noble/ciphers/utils.js';
import { hmac } from '@noble/hashes/hmac.js';
import { md5, sha1 } from '@noble/hashes/legacy.js';
import { sha256 } from '@noble/hashes/sha2.js';
import { bytesToHex, concatBytes, hexToBytes, utf8ToBytes } from '@noble/hashes/utils.js';
import { dayText, requestDate } from '@/bank/periods';
import { randomBytes } from '@/platform/randomBytes';
import { settings } from '@/platform/settings';
import { fromBytes, toBytes } from './base64';

export const HexEncoding = { stringify: bytesToHex, parse: hexToBytes };
export const UTF8Encoding = { stringify: bytesToUtf8, parse: utf8ToBytes };

export const MD5 = (text: string) => bytesToHex(md5(utf8ToBytes(text)));
export const SHA1 = (text: string) => bytesToHex(sha1(utf8ToBytes(text)));
export const hmacSha1 = (message: string, key: string) => hmac(sha1, utf8ToBytes(key), utf8ToBytes(message));

/** OpenSSL's salted format. Key and starting vector come from the pass phrase the way that format asks. */
const MARKER = utf8ToBytes('Salted__');

/**
 * Each MD5 digest has 16 bytes and feeds the next: the first two make the 32-byte key, the third
 * the 16-byte starting vector. The same pass phrase and salt therefore give the same cipher again.
 */
const cipherOf = (passPhrase: string, salt: Uint8Array) => {
  const seed = concatBytes(utf8ToBytes(passPhrase), salt);
  const first = md5(seed);
  const second = md5(concatBytes(first, seed));
  const third = md5(concatBytes(second, seed));
  return cbc(concatBytes(first, second), third);
};

export function AesEncrypt(text: string, passPhrase: string) {
  const salt = randomBytes(8);
  return fromBytes(concatBytes(MARKER, salt, cipherOf(passPhrase, salt).encrypt(utf8ToBytes(text))));
}

export function AesDecrypt(encrypted: string, passPhrase: string) {
  const bytes = toBytes(encrypted);
  // Mirrors the layout that `AesEncrypt` writes: bytes 0 to 7 marker, 8 to 15 salt, ciphertext
  // from 16 on.
  return bytesToUtf8(cipherOf(passPhrase, bytes.slice(8, 16)).decrypt(bytes.slice(16)));
}

export function uuidv4() {
  const bytes = randomBytes(16);
  // Keeps the low four bits and sets the high ones to 4, the version: 0xff becomes 0x4f. In byte 8
  // the top two bits become 10, so 0xff becomes 0xbf.
  bytes[6] = (bytes[6] & 0x0f) | 0x40;
  bytes[8] = (bytes[8] & 0x3f) | 0x80;
  return bytesToHex(bytes).replace(/^(.{8})(.{4})(.{4})(.{4})/, '$1-$2-$3-$4-');
}

/** "14030215093007" */
const jalaliTime = (now: Date) => (dayText(now, 'fa') + requestDate(now).slice(11, 19)).replace(/\D/g, '');

/** Proves to the bank that the payload comes from this app. */
export function generateSecureHeaders(payload: string) {
  if (!settings.signingSecret) throw new Error('This build has no secret for signing requests.');
  // Made once, then both hashed and returned: a second call would draw another mark, and the
  // ticket would not match the nonce sent beside it.
  const VNonce = jalaliTime(new Date()) + uuidv4();
  const VTicket = fromBytes(sha256(utf8ToBytes(payload + VNonce + settings.signingSecret)));
  return { VUser: 'mobile', VNonce, VTicket };
}
