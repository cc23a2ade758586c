/** A store of the phone as it comes: texts under text keys. */
type TextStore = {
  getItem: (key: string) => Promise<string | null>;
  setItem: (key: string, text: string) => Promise<void>;
  removeItem: (key: string) => Promise<void>;
  getAllKeys: () => Promise<string[]>;
  clear: () => Promise<void>;
};

/**
 * Keeps values in a store of the phone, and in memory what was last read or written; a remembered value
 * that `isTrusted` refuses is read again. The phone works on each key in the order of the calls, and a
 * read that a change has overtaken gives what that change left.
 */
export function valueStore(phone: TextStore, isTrusted: (value: unknown) => boolean = () => true) {
  const memory = new Map<string, unknown>();
  const changes = new Map<string, number>();
  const turns = new Map<string, Promise<unknown>>();
  let clearings = 0;
  let cleared: Promise<void> = Promise.resolve();

  const inTurn = <Result>(key: string, work: () => Promise<Result>) => {
    const turn = (turns.get(key) ?? cleared).then(work, work);
    turns.set(key, turn);
    return turn;
  };
  const noteChange = (key: string) => changes.set(key, (changes.get(key) ?? 0) + 1);
  const changesOf = (key: string) => clearings + (changes.get(key) ?? 0);

  async function read(key: string): Promise<unknown> {
    const changesBefore = changesOf(key);
    const reading = inTurn(key, () => phone.getItem(key));
    await reading.catch(() => {});
    if (changesOf(key) !== changesBefore) return memory.has(key) ? memory.get(key) : read(key);
    const text = await reading;
    if (text === null) return undefined;
    const value = JSON.parse(text);
    memory.set(key, value);
    return value;
  }

  function setItem(key: string, value: unknown = null) {
    noteChange(key);
    memory.set(key, value);
    return inTurn(key, () => phone.setItem(key, JSON.stringify(value)));
  }

  return {
    /** Undefined when nothing is stored. Fails when the stored text is no JSON. */
    // biome-ignore lint/suspicious/noExplicitAny: each key has a form of its own
    getItem: async (key: string): Promise<any> =>
      memory.has(key) && isTrusted(memory.get(key)) ? memory.get(key) : read(key),
    setItem,
    /** For what must not seem stored unless it is: a value that the phone refuses is forgotten again. */
    commitItem: (key: string, value: unknown) =>
      setItem(key, value).catch((failure) => {
        if (memory.get(key) === value) memory.delete(key);
        throw failure;
      }),
    removeItem: (key: string) => {
      noteChange(key);
      memory.delete(key);
      return inTurn(key, () => phone.removeItem(key));
    },
    getAllKeys: () => phone.getAllKeys(),
    clearData: () => {
      clearings += 1;
      memory.clear();
      cleared = Promise.allSettled([cleared, ...turns.values()]).then(() => phone.clear());
      turns.clear();
      return cleared;
    },
    /** How often the key was written, removed or cleared since the app started. */
    changesOf,
  };
}
