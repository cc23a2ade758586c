import { createDecipheriv, createHash } from 'node:crypto';
import { type Question, refuse } from './subject';

const sha256 = (text: string) => createHash('sha256').update(text).digest('base64');

export const md5 = (text: string) => createHash('md5').update(text).digest('hex');

/** The form in which PINs and passwords are kept; `owner` makes equal ones look different. */
export const sealed = (owner: string, secret: string) => sha256(`${owner}#${secret}`);

/** Refuses a request whose signed headers don't fit the values that the app signs for it. */
export function checkSignature({ bank, header }: Question, ...payload: string[]) {
  const ticket = sha256(payload.join('#') + header('VNonce') + bank.secret);
  if (!header('VNonce') || header('VTicket') !== ticket)
    refuse('امضای درخواست معتبر نیست.', "The request's signature isn't valid.");
}

/** Reads what the app has enciphered for one request: its key is the ticket under a mask that both sides know. */
export function deciphered(secret: string, ticket: string) {
  const { EXPO_PUBLIC_AES_MASK: mask, EXPO_PUBLIC_AES_VECTOR: vector = '' } = process.env;
  try {
    const key = (BigInt(`0x${ticket}`) ^ BigInt(`0x${mask}`)).toString(16).toUpperCase().padStart(32, '0');
    const decipher = createDecipheriv('aes-256-cbc', key, vector);
    return decipher.update(secret, 'base64', 'utf8') + decipher.final('utf8');
  } catch {
    return refuse('رمز ارسال‌شده خوانا نیست.', "What was enciphered can't be read.");
  }
}
