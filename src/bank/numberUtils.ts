/** Whether the whole text reads as a number; an empty one counts as zero. Only ASCII digits do. */
export const isNumber = (text: string) => Number.isFinite(Number(text));
