import { pbkdf2 } from '@noble/hashes/pbkdf2.js';
import { sha256 } from '@noble/hashes/sha2.js';
import { bytesToHex } from '@noble/hashes/utils.js';
import { randomBytes } from '@/platform/randomBytes';
import { plainStorage } from './plainStorage';
import { secureStorage } from './secureStorage';

type PasswordRecord = { salt: string; hash: string };

const KEY = 'dashboardPassword';

const hashOf = (password: string, salt: string) => bytesToHex(pbkdf2(sha256, password, salt, { c: 5000 }));

async function write(password: string, keep = secureStorage.setItem) {
  const salt = bytesToHex(randomBytes(16));
  await keep(KEY, { salt, hash: hashOf(password, salt) });
  await plainStorage.removeItem(KEY);
}

/** Older versions kept the password itself, in either storage: it gives way to a record at first sight. */
async function read(): Promise<PasswordRecord | undefined> {
  const stored = [await plainStorage.getItem(KEY).catch(() => ''), await secureStorage.getItem(KEY)];
  const clearText = stored.find((value) => value && typeof value === 'string');
  // A record that the keychain refuses still holds until the app ends; the next start tries again.
  if (clearText) await write(clearText).catch(() => {});
  return secureStorage.getItemOrFail(KEY);
}

let lastTurn: Promise<unknown> = Promise.resolve();

/** One operation after the other, so that a slow conversion can't undo a newer password. */
const inTurn =
  <Values extends unknown[], Result>(work: (...values: Values) => Promise<Result>) =>
  (...values: Values): Promise<Result> => {
    const turn = lastTurn.then(() => work(...values));
    lastTurn = turn.catch(() => {});
    return turn;
  };

/** The password of the counter. Only a salted hash of it is stored; it is taken exactly as typed. */
export const dashboardPasswordStore = {
  /** Fails when the keychain can't be read: it may hold one. */
  isSet: inTurn(async () => Boolean(await read())),
  verify: inTurn(async (entry: string) => {
    const record = await read();
    return record !== undefined && record.hash === hashOf(entry, record.salt);
  }),
  /** A password that the keychain refuses counts for nothing: the former one stays. */
  set: inTurn((password: string) => write(password, secureStorage.commitItem)),
  remove: inTurn(async () => {
    await plainStorage.removeItem(KEY);
    await secureStorage.removeItem(KEY);
  }),
};
