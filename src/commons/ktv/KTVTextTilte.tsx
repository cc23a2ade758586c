/*
 * Draws a heading, or nothing where the text is missing or empty. The caller's style comes after
 * the themed one and wins where both set a property; the text keeps to one line unless more are
 * allowed.
 */
import type { StyleProp, TextStyle } from 'react-native';
import { Text } from '../ui/Text';
import { fontMaker, fonts, type Theme, themed } from '../ui/theme';

type Props = { text?: string; numberOfLines?: number; style?: StyleProp<TextStyle>; theme?: Theme };

const styleConstructor = themed('stylesheet.container.commons.compoenent.KTVTextTitle', {
  titleTextStyle: {
    ...fontMaker(fonts.primaryFontFamily, fonts.weightMedium),
    fontSize: fonts.largFont,
    textAlign: 'center',
    color: '#EC6B06',
  },
});

/** The title of a page, in the middle of its header. */
export const KTVTextTilte = ({ text, numberOfLines = 1, style, theme }: Props) =>
  text ? (
    <Text
      role="heading"
      numberOfLines={numberOfLines}
      style={[styleConstructor(theme).titleTextStyle, style]}
    >
      {text}
    </Text>
  ) : null;
