/*
 * Draws real random bytes from Node's Web Crypto, so they differ from run to run; more than 65536
 * at once throw.
 */
import { webcrypto } from 'node:crypto';

export const randomBytes = (length: number) => webcrypto.getRandomValues(new Uint8Array(length));
