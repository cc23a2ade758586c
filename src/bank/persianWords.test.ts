/*
 * Pins the exact wording of Persian cardinals and ordinals, including the cases that give an empty
 * text.
 */
import { numberInWords, ordinalInWords } from './persianWords';

// Fifteen digits fill five groups of three, one for each scale; a sixteenth opens a sixth group
// and gives ''.
test.each([
  ['0', ''],
  ['18', 'هیجده'],
  ['100', 'یکصد'],
  ['0999', 'نهصد و نود و نه'],
  ['1000001', 'یک میلیون و یک'],
  ['2500000000', 'دو میلیارد و پانصد میلیون'],
  ['300000000000020', 'سیصد تریلیارد و بیست'],
  ['1000000000000000', ''],
])('says %s as "%s"', (digits, words) => {
  expect(numberInWords(digits)).toBe(words);
});

test.each([
  [1, 'اول'],
  [2, 'دوم'],
  [3, 'سوم'],
  [10, 'دهم'],
  [21, 'بیست و یکم'],
  [23, 'بیست و سوم'],
  [30, 'سی\u200cام'],
])('says position %s as "%s"', (position, words) => {
  expect(ordinalInWords(position)).toBe(words);
});
