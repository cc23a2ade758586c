import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { faceStyle } from './fontFaces';

const cuts = {
  Thin: 'Light',
  UltraLight: 'Light',
  Light: 'Light',
  Medium: 'Medium',
  DemiBold: 'SemiBold',
  Bold: 'Bold',
  ExtraBold: 'ExtraBold',
  Black: 'ExtraBold',
  '100': 'Light',
  '300': 'Light',
  '400': 'Medium',
  '700': 'Bold',
  '900': 'ExtraBold',
};
export type Weight = keyof typeof cuts;

/**
 * The shipped face for the family and weight that a style names through `fontMaker`, or else for `weight`.
 * With Persian digits it draws ASCII ones so, and numbers can stay ASCII text everywhere.
 */
export function fontStyle(style: StyleProp<TextStyle>, hasPersianDigits: boolean, weight?: Weight) {
  const { fontFamily, fontWeight } = StyleSheet.flatten(style) ?? {};
  const named = fontWeight ?? fontFamily?.split(/[-_]/)[1] ?? weight;
  return named && faceStyle(`Vazirmatn-${hasPersianDigits ? 'FD-' : ''}${cuts[named as Weight] ?? 'Medium'}`);
}

/** A user name, an e-mail address or a code, whose digits belong to its letters. An IBAN is a number. */
export const isLatinWord = (text = '') => /^(?!IR[\d -]*$)[ -~]*$/.test(text) && /[a-z]/i.test(text);
