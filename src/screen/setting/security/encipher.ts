import { uuidv4 } from '@/api/crypto';
import { settings } from '@/platform/settings';
import { cryptoService } from '@/storage/cryptoService';

/** A secret under a key that is good for one request. The bank makes the same key from the ticket. */
export function encipher(secret: string) {
  const ticket = uuidv4().replace(/-/g, '');
  const key = cryptoService.bitwiseXorHexString(ticket, settings.aesMask);
  return { ticket, enciphered: cryptoService.encryptAes(secret, key) };
}
