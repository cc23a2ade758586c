/*
 * Joins two tables of English texts; a top-level group in both comes whole from the second, since
 * a spread merges no deeper.
 */
import first from './first/en.json';
import second from './second/en.json';

export const texts = { ...first, ...second };
