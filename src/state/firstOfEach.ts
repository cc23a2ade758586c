/** Of the items that agree in this field, only the first stays. */
export function firstOfEach<Item>(items: Item[], field: keyof Item) {
  const seen = new Set<unknown>();
  return items.filter((item) => !seen.has(item[field]) && seen.add(item[field]));
}
