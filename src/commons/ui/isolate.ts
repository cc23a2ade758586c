/**
 * Keeps a number with separators whole between Persian words, where "6037-9911" would be shown as
 * "9911-6037".
 */
export const isolate = (text: string) => `\u2066${text}\u2069`;
