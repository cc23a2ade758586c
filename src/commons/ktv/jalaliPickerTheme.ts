/*
 * Copies the app's fonts for the date picker, then overrides both families, which is why the
 * spread comes first.
 */
import { convertNumberToEnglish, toPersian } from '@/bank/digits';
import { fontMaker, fonts, normalize } from '../ui/theme';

/**
 * Numbers grow by 2, so 14 would become 16; other values pass unchanged.
 */
const larger = Object.fromEntries(
  Object.entries(fonts).map(([name, value]) => [name, typeof value === 'number' ? value + 2 : value]),
) as typeof fonts;

/** Fonts and digits of `JalaliDatePicker`. */
export const jalaliPickerTheme = {
  ...larger,
  primaryFontFamily: 'IRANSans',
  secondaryFontFamily: 'IRANSans',
  normalize,
  fontMaker,
  convertNumberToEnglish,
  /** Persian digits in either language. */
  toFaDigit: (value: string | number | null = '0') => (value === null ? '' : toPersian(String(value))),
};
