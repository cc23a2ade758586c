import { createHash } from 'node:crypto';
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
