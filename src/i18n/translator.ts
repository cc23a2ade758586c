export type Texts = { [key: string]: string | Texts };
export type Values = Record<string, string | number | null | undefined>;

/** The older texts mark a place for a value as %{name}, the newer ones as {{name}}. */
const PLACE = /%\{([^}]*)\}|\{\{([^}]*)\}\}/g;

/** A path that ends on a group, or nowhere, holds no text. */
export function findText(texts: Texts | undefined, key: string) {
  let found: string | Texts | undefined = texts;
  for (const step of key.split('.'))
    found = typeof found === 'object' && Object.hasOwn(found, step) ? found[step] : undefined;
  return typeof found === 'string' ? found : undefined;
}

/** In one pass and as they stand: a value may itself hold braces or "$&". */
export const fillIn = (text: string, values: Values = {}) =>
  text.replace(PLACE, (_, older?: string, newer?: string) => String(values[older ?? newer ?? ''] ?? ''));
