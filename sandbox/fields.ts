/**
 * What came from outside, read field by field. The app writes one name in several ways
 * ("isRepetitive", "isrepetitive"), so capitals don't count; the text "null" is no value.
 */
export type Fields = {
  text: (name: string) => string;
  number: (name: string) => number;
  flag: (name: string) => boolean;
  part: (name: string) => Fields;
  list: (name: string) => Fields[];
  /** A list of plain values. */
  texts: (name: string) => string[];
  /** All of them as they came, for what the bank keeps without reading it. */
  entries: [name: string, value: unknown][];
};

export function fields(record: unknown): Fields {
  const entries = Object.entries(record ?? {});
  const find = (name: string) => entries.find(([key]) => key.toLowerCase() === name.toLowerCase())?.[1];
  const text = (name: string) => {
    const value = find(name);
    return value === null || value === undefined || value === 'null' || typeof value === 'object'
      ? ''
      : String(value);
  };
  return {
    text,
    number: (name) => Number(text(name)),
    flag: (name) => text(name) === 'true',
    part: (name) => fields(find(name)),
    list: (name) => listIn(find(name)).map(fields),
    texts: (name) => listIn(find(name)).map(String),
    entries,
  };
}

const listIn = (value: unknown): unknown[] => (Array.isArray(value) ? value : []);
