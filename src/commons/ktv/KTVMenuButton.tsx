/*
 * Draws a pressable tab of an icon and a label for one edge of the screen. Comparing `right` with
 * the direction of the language picks one of two fixed looks, which is laid over the themed style.
 */
import { useTranslation } from '@/i18n';
import { Picture, type PictureName } from '../ui/Picture';
import { Pressable } from '../ui/Pressable';
import { Text } from '../ui/Text';
import { colors, fontMaker, fonts, type Theme, themed } from '../ui/theme';

type Props = {
  text: string;
  icon: PictureName;
  /** Belongs to the right edge of the screen in Persian, and to the left one in English. */
  right?: boolean;
  onPress?: () => void;
  disable?: boolean;
  theme?: Theme;
};

const styleConstructor = themed('stylesheet.component.commons.components.KTVMenuButton', {
  containerStyle: { height: 30, bottom: 21, backgroundColor: '#EC6B06' },
  buttonTextStyle: {
    ...fontMaker(fonts.primaryFontFamily, fonts.weightMedium),
    fontSize: fonts.smallFont,
    color: colors.white,
    textShadowColor: '#00000099',
    textShadowRadius: 2,
    textShadowOffset: { width: 0, height: 0.5 },
  },
});

/**
 * The corners that face into the screen are rounded, those at the edge stay square. Nothing here
 * moves the button sideways, so its parent has to put it at that edge.
 */
const atRight = {
  flexDirection: 'row-reverse',
  paddingLeft: 20,
  borderTopLeftRadius: 15,
  borderBottomLeftRadius: 15,
} as const;
const atLeft = {
  flexDirection: 'row',
  paddingRight: 20,
  borderTopRightRadius: 15,
  borderBottomRightRadius: 15,
} as const;

/** Grows out of an edge of the screen. */
export function KTVMenuButton({ text, icon, right = false, onPress, disable = false, theme }: Props) {
  const { isRtl } = useTranslation();
  const styles = styleConstructor(theme);
  // Later styles win, so the grey must follow the themed orange. With `right`, Persian compares
  // true with true and gets atRight, English true with false and gets atLeft; without it the two
  // are swapped.
  return (
    <Pressable
      disabled={disable}
      onPress={() => onPress?.()}
      style={[
        styles.containerStyle,
        { alignItems: 'center' },
        right === isRtl ? atRight : atLeft,
        disable && { backgroundColor: '#A3A3A3' },
      ]}
    >
      <Picture name={icon} size={20} color={colors.white} style={{ margin: 7 }} />
      <Text style={styles.buttonTextStyle}>{text}</Text>
    </Pressable>
  );
}
