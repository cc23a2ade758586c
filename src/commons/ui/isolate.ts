import { asText, type Told } from '@/bank/digits';

/**
 * Keeps a number with separators whole between Persian words, where "6037-9911" would be shown as
 * "9911-6037".
 */
export const isolate = (text: Told) => (asText(text) ? `\u2066${text}\u2069` : '');

/**
 * The same for every card number or date with its time in a text, in digits of either kind, with the "IR" or "+" that
 * it begins with.
 */
export const isolateNumbers = (text: Told) =>
  asText(text).replace(/(?:\bIR ?|\+)?[\d۰-۹][\d۰-۹*/:]*(?:[- ]+[\d۰-۹*/:]+)+/g, (number) => isolate(number));
