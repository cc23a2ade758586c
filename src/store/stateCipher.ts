import { xchacha20poly1305 } from '@noble/ciphers/chacha.js';
import { bytesToHex, bytesToUtf8, hexToBytes, managedNonce, utf8ToBytes } from '@noble/ciphers/utils.js';
import { sha256 } from '@noble/hashes/sha2.js';
import { randomBytes } from '@/platform/randomBytes';
import { settings } from '@/platform/settings';

const cipher = managedNonce(xchacha20poly1305, (length = 24) => randomBytes(length))(
  sha256(utf8ToBytes(settings.reduxKey)),
);

export const encipher = (text: string) => bytesToHex(cipher.encrypt(utf8ToBytes(text)));

/** Throws when the text was encrypted with another key, or was changed since. */
export const decipher = (text: string) => bytesToUtf8(cipher.decrypt(hexToBytes(text)));
