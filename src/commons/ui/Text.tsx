import { createContext, memo, useContext } from 'react';
import { Text as PlatformText, type TextProps as PlatformTextProps } from 'react-native';
import { useTranslation } from '@/i18n';
import { faceStyle } from './fontFaces';
import { fontStyle, type Weight } from './fontStyle';
import { colors, fonts } from './theme';

export type TextLook = {
  /** A size of `fonts`; medium unless given. */
  size?: number;
  weight?: Weight;
  color?: string;
  /** "start" is the right side in Persian. */
  align?: 'start' | 'center' | 'end';
};

type Props = PlatformTextProps &
  TextLook & {
    /** ASCII digits stay so in Persian too, as those of an e-mail address must. */
    keepsDigits?: boolean;
    /** A face that has been loaded, in place of the app's own. */
    face?: string;
  };

const Nested = createContext(false);

export const alignText = (align: TextLook['align'], isRtl: boolean) =>
  align === 'center' ? 'center' : (align === 'end') === isRtl ? 'left' : 'right';

/** Every text of the app. A text within a text keeps the look of the outer one where it names no other. */
export const Text = memo(function Text({
  size,
  weight,
  color,
  align,
  keepsDigits,
  face,
  style,
  ...props
}: Props) {
  const { language, isRtl } = useTranslation();
  const hasPersianDigits = language === 'fa' && !keepsDigits;
  const nested = useContext(Nested);
  if (nested) {
    return (
      <PlatformText
        {...props}
        style={[
          size ? { fontSize: size } : null,
          color ? { color } : null,
          style,
          fontStyle(style, hasPersianDigits, weight),
        ]}
      />
    );
  }
  return (
    <Nested value={true}>
      <PlatformText
        allowFontScaling={false}
        {...props}
        style={[
          {
            fontSize: size ?? fonts.mediumFont,
            color: color ?? colors.darkText,
            textAlign: alignText(align, isRtl),
          },
          style,
          face ? faceStyle(face) : fontStyle(style, hasPersianDigits, weight ?? 'Medium'),
        ]}
      />
    </Nested>
  );
});
