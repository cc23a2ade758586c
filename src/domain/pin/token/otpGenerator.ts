import { hmac } from '@noble/hashes/hmac.js';
import { sha1 } from '@noble/hashes/legacy.js';
import { bytesToHex, hexToBytes } from '@noble/hashes/utils.js';

/** Four bytes for each UTF-16 code unit, the lowest first. */
const toUTF32LE = (text: string) =>
  new Uint8Array(Uint32Array.from(text.split(''), (unit) => unit.charCodeAt(0)).buffer);

/** The key of a token's one-time codes. Its name is wrong, but the codes rest on it: it is SHA-1. */
export const encryptWithSHA256 = (text: string) => bytesToHex(sha1(toUTF32LE(text.trim())));

/** How many whole time steps, given in seconds, have passed since 1970. */
export const calculateMovingFactor = (timeStep: number) => Math.floor(Date.now() / 1000 / timeStep);

/**
 * A one-time code as in RFC 4226. `key` is hexadecimal. A truncation offset from 0 to 15 takes the place of
 * the one that the digest itself names.
 */
export function generateOTP(key: string, movingFactor: number, digits: number, truncationOffset = -1) {
  const counter = new DataView(new ArrayBuffer(8));
  counter.setInt32(0, movingFactor >> 31);
  counter.setInt32(4, movingFactor);
  const digest = hmac(sha1, hexToBytes(key), new Uint8Array(counter.buffer));
  const isFixed = truncationOffset >= 0 && truncationOffset < 16;
  const offset = isFixed ? truncationOffset : digest[19] & 15;
  const value = new DataView(digest.buffer, digest.byteOffset).getUint32(offset) & 0x7fffffff;
  return String(value % 10 ** digits).padStart(digits, '0');
}
