import { createHash, createHmac } from 'node:crypto';
import type { Bank } from '../bank';
import { book } from './book';

type Token = {
  serial: string;
  activationCode: string;
  holder: number;
  /** Whose second PIN it gives. A token without a card is one for accounts. */
  card?: string;
  /** The accounts that are tied to it. */
  accounts: string[];
  /** The one phone that has activated it. */
  phoneId?: string;
  /** Its card has a newer one: it can only be removed. */
  isReplaced?: boolean;
};

export const CODE_DIGITS = 8;
export const STEP_SECONDS = 30;

export const tokens = book('tokens', (): Token[] => [
  {
    serial: '1000000001',
    activationCode: 'CARD2345CARD2345CARD',
    holder: 1,
    card: '9900111234567896',
    accounts: [],
  },
  { serial: '1000000002', activationCode: 'BANK6789BANK6789BANK', holder: 9, accounts: ['1209000017'] },
  { serial: '1000000003', activationCode: 'DEMO2345DEMO2345DEMO', holder: 1, accounts: [] },
]);

/** The token that stands for this card or account now, activated or not. */
export const tokenOf = (bank: Bank, number: string) =>
  tokens(bank).find(
    ({ card, accounts, isReplaced }) => !isReplaced && (card === number || accounts.includes(number)),
  );

/** RFC 6238. On purpose not the app's code: each side checks the other. */
function codeAt({ serial, activationCode }: Token, step: number) {
  const utf32 = [...(serial + activationCode)].flatMap((letter) => [letter.charCodeAt(0), 0, 0, 0]);
  const key = createHash('sha1').update(Buffer.from(utf32)).digest();
  const counter = Buffer.alloc(8);
  counter.writeBigUInt64BE(BigInt(step));
  const mac = createHmac('sha1', key).update(counter).digest();
  const value = mac.readUInt32BE(mac[19] % 16) % 2 ** 31;
  return String(value).padStart(CODE_DIGITS, '0').slice(-CODE_DIGITS);
}

/** The code of the step before counts too: the app shows one for up to a minute. */
export function isTokenCode(bank: Bank, number: string, code: string) {
  const token = tokenOf(bank, number);
  if (!token?.phoneId) return false;
  const step = Math.floor(bank.now().getTime() / 1000 / STEP_SECONDS);
  return code === codeAt(token, step) || code === codeAt(token, step - 1);
}
