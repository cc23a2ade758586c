export type Language = 'fa' | 'en';
export type Texts = { [key: string]: string | Texts };
type Values = Record<string, unknown>;

/** A path that ends on a group, or nowhere, holds no text. */
const textAt = (texts: Texts | undefined, key: string) => {
  let found: string | Texts | undefined = texts;
  for (const step of key.split('.'))
    found = typeof found === 'object' && Object.hasOwn(found, step) ? found[step] : undefined;
  return typeof found === 'string' ? found : undefined;
};

/** Looks up texts in the language's table, then in the Persian one; an unknown key stands for itself. */
export const createTranslate =
  (tables: Record<'fa', Texts> & Partial<Record<Language, Texts>>, placeholder: RegExp) =>
  (language: Language, key: string, values: Values = {}) =>
    (textAt(tables[language], key) ?? textAt(tables.fa, key) ?? key).replace(
      placeholder,
      (whole, name: string) => (name in values ? String(values[name]) : whole),
    );
