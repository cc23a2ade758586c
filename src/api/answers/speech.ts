/** A text read aloud, as AAC sound. */
export type Speech = { result: { data: { soundBase64: string } } };

export type Recognition = { result: { data: { text: string } } };

/** A value that the speaker gave. */
export type Entity = { name: string; value: string };

export type Meaning = {
  entities?: Entity[] | null;
  /** How many entities the wish still lacks. */
  nullEntitysCount?: number | null;
  /** The question for them. */
  nullEntitysMessage?: string | null;
  /** The answer to a question at the counter. */
  response?: string | null;
  subIntent?: string | null;
};

export type Understanding = {
  result: {
    /** "1104" is a yes, "1105" a no. */
    statusMessage?: string | null;
    response: { responses: Meaning[] };
  };
};
