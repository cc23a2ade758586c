import { secureStorage } from '@/storage';
import type { DalviraTokenRecord } from './tokenTypes';

// The tokens of this phone. They outlast each login, and nobody but the customer has their keys.

const KEY = 'dalviraTokens';

/** Today there is one list, "dalvira"; earlier versions kept several under other names. */
const recordsIn = (stored: unknown): DalviraTokenRecord[] =>
  Object.values(stored || {})
    .filter(Array.isArray)
    .flat();

export const readTokens = async () => recordsIn(await secureStorage.getItem(KEY));

const listeners = new Set<() => void>();

/** Tells of each change that the phone has kept. Returns the way to stop listening. */
export function onTokensChange(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

let lastChange: Promise<unknown> = Promise.resolve();

/** One change after the other, so that none writes over the result of another. Gives whether it changed any. */
function change(next: (tokens: DalviraTokenRecord[]) => DalviraTokenRecord[] | false) {
  const result = lastChange.then(async () => {
    // A keychain that can't be read just now is not an empty one: writing would erase all it holds.
    const dalvira = next(recordsIn(await secureStorage.getItemOrFail(KEY)));
    if (!dalvira) return false;
    await secureStorage.commitItem(KEY, { dalvira });
    for (const listener of listeners) listener();
    return true;
  });
  lastChange = result.catch(() => {});
  return result;
}

const checkForDuplicateToken = (tokens: DalviraTokenRecord[], activationCode: string) =>
  tokens.some((token) => token.activationCode === activationCode);

/** False for an activation code that is stored already. Fails when the phone doesn't keep the token. */
export const addToken = (token: DalviraTokenRecord) =>
  change((tokens) => !checkForDuplicateToken(tokens, token.activationCode) && [...tokens, token]);

/** Gives the phone's tokens the marks of these. */
const mark = (marked: DalviraTokenRecord[]) =>
  change(
    (tokens) =>
      marked.length > 0 &&
      tokens.map((token) => {
        const { mayBeVoid } = marked.find((one) => one.activationCode === token.activationCode) ?? token;
        return { ...token, mayBeVoid };
      }),
  ).catch(() => false);

/**
 * Marks a token as maybe void when the bank has called its code wrong. The phone's clock may have been the cause, so
 * the next right one takes this mark back.
 */
export async function judgeToken(token: DalviraTokenRecord, isRight: boolean) {
  if (isRight && token.mayBeVoid === 'refused') await mark([{ ...token, mayBeVoid: undefined }]);
  if (!isRight && !token.mayBeVoid) await mark([{ ...token, mayBeVoid: 'refused' }]);
}

/**
 * Marks a card's tokens as maybe void, before the bank is asked for the next one: however that ends, the customer
 * sees it. Gives the way to take it back.
 */
export async function doubtTokens(card: string) {
  const former = (await readTokens()).filter(
    ({ cardNumber, mayBeVoid }) => cardNumber === card && mayBeVoid !== true,
  );
  await mark(former.map((token) => ({ ...token, mayBeVoid: true })));
  return () => mark(former);
}

export const removeToken = ({ tokenSerial, activationCode }: DalviraTokenRecord) =>
  change((tokens) =>
    tokens.filter((token) => token.tokenSerial !== tokenSerial || token.activationCode !== activationCode),
  );
