/*
 * Joins the Persian texts in the same shallow way; `TextKey` is derived from them, so a key
 * removed here no longer compiles where it is used.
 */
import first from './first/fa.json';
import second from './second/fa.json';

export const texts = { ...first, ...second };
