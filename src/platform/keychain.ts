import * as SecureStore from 'expo-secure-store';

const options = { keychainAccessible: SecureStore.WHEN_UNLOCKED_THIS_DEVICE_ONLY };
const read = (entry: string) => SecureStore.getItemAsync(entry, options);
const write = (entry: string, text: string) => SecureStore.setItemAsync(entry, text, options);
const remove = (entry: string) => SecureStore.deleteItemAsync(entry, options);

/**
 * Phones may refuse entries above 2048 bytes, so a long text is split. The entry under the key itself holds
 * "a" or "b" and the first part; the other parts stand in the set of that name. Each writing fills the other
 * set and writes the first part last: an app that is closed half-way still has the old text, whole.
 */
const PART = 500;
const parts = new RegExp(`.{1,${PART}}`, 'gsu');
const partName = (key: string, set: string, index: number) => `${key}.${set}${index}`;

async function readSet(key: string, set: string) {
  const found: string[] = [];
  for (;;) {
    const text = await read(partName(key, set, found.length));
    if (text === null) return found;
    found.push(text);
  }
}

async function removeSet(key: string, set: string) {
  // From the last one on: what an interrupted removal leaves can still be found from the first one on.
  let index = (await readSet(key, set)).length;
  while (index-- > 0) await remove(partName(key, set, index));
}

async function readText(key: string) {
  const head = await read(key);
  // An entry without our own first letter holds the text as it is: no JSON begins with one of the two.
  if (head === null || !/^[ab]/.test(head)) return head;
  const rest = head.length > PART ? await readSet(key, head.charAt(0)) : [];
  return head.slice(1) + rest.join('');
}

async function writeText(key: string, text: string) {
  const [first = '', ...rest] = text.match(parts) ?? [];
  const [used, free] = (await read(key))?.startsWith('a') ? ['a', 'b'] : ['b', 'a'];
  await removeSet(key, free);
  for (const [index, part] of rest.entries()) await write(partName(key, free, index), part);
  await write(key, free + first);
  await removeSet(key, used);
}

async function removeText(key: string) {
  await remove(key);
  await removeSet(key, 'a');
  await removeSet(key, 'b');
}

/** No phone lists its keychain, so an entry of our own knows the keys. */
const KEYS = 'keychain.keys';
const readKeys = async (): Promise<string[]> => JSON.parse((await readText(KEYS)) ?? '[]');
const writeKeys = (keys: string[]) => writeText(KEYS, JSON.stringify(keys));

let last: Promise<unknown> = Promise.resolve();

/** One after the other: the parts of a text and the list of keys belong together. */
function inTurn<Result>(work: () => Promise<Result>): Promise<Result> {
  const result = last.then(work);
  last = result.catch(() => {});
  return result;
}

/** The phone's secure storage, readable only on this phone and while it is unlocked. */
export const keychain = {
  getItem: (key: string): Promise<string | null> => inTurn(() => readText(key)),
  setItem: (key: string, text: string): Promise<void> =>
    inTurn(async () => {
      const keys = await readKeys();
      if (!keys.includes(key)) await writeKeys([...keys, key]);
      await writeText(key, text);
    }),
  removeItem: (key: string): Promise<void> =>
    inTurn(async () => {
      await removeText(key);
      const keys = await readKeys();
      if (keys.includes(key)) await writeKeys(keys.filter((other) => other !== key));
    }),
  getAllKeys: (): Promise<string[]> => inTurn(readKeys),
  clear: (): Promise<void> =>
    inTurn(async () => {
      for (const key of await readKeys()) await removeText(key);
      await removeText(KEYS);
    }),
};
