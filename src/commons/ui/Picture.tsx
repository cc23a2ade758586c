/*
 * Draws a picture chosen by its name. `Picture` makes the box and hides it from screen readers,
 * and `Shape` decides what goes into it: it looks in `special` first, then in `marks`, and takes
 * what remains for a glyph of the icon font, found by its own key or through an alias in `named`.
 * `Mark` draws the coloured tile with an initial. `isPictureName` tests the same tables, so a
 * string that it accepts can be given to `Picture`.
 */
import { memo } from 'react';
import { Text as PlatformText, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTranslation } from '@/i18n';
import { bankMarks, operatorMarks } from './bankMarks';
import { CardFace } from './CardFace';
import glyphs from './glyphs.json';
import { gradient } from './gradient';
import { Logo } from './Logo';
import { ktvGlyphs, svgGlyphs } from './pictureNames';
import { Text } from './Text';
import { colors } from './theme';

const named = { ...ktvGlyphs, ...svgGlyphs };
const marks = { ...bankMarks, ...operatorMarks };

/**
 * Icons by the names of the older widgets ("back"), of the newer ones ("TickIcon") or of the icon set
 * itself ("chevron-left"); banks by their English names ("Melli"). "OlvanaCard" and "Ellipse" are
 * backgrounds: they fill what holds them.
 */
export type PictureName =
  keyof typeof named | keyof typeof glyphs | keyof typeof marks | keyof typeof special;

type Look = { size: number; color?: string };

const special = {
  LogoIcon: Logo,
  Olvana: Logo,
  olvana_icon: Logo,
  IRIcon: ({ size, color }: Look) => (
    <Text size={size * 0.7} weight="Bold" color={color}>
      IR
    </Text>
  ),
  LogoWithTextIcon: function LogoWithText({ size, color }: Look) {
    const { t } = useTranslation();
    return (
      <>
        <Logo size={size * 0.62} color={color} />
        <Text size={size * 0.26} weight="ExtraBold" color={color ?? colors.grayHeader} align="center">
          {t('bankNames.rawNames.olvana')}
        </Text>
      </>
    );
  },
  OlvanaCard: () => <CardFace bank="Olvana" />,
  Ellipse: () => (
    <View
      style={[StyleSheet.absoluteFill, gradient('radial-gradient(closest-side, #f9864536, #f9864500)')]}
    />
  ),
};
/**
 * A name listed here gets an absolute fill in place of the sized box; neither of the two drawings
 * reads `size` or `color`.
 */
const backgrounds = ['OlvanaCard', 'Ellipse'];

type Props = { name: PictureName; size?: number; color?: string; style?: StyleProp<ViewStyle> };

/** A picture by its name. Screen readers skip it: what it means is said by the text or button around it. */
export const Picture = memo(function Picture({ name, size = 24, color, style }: Props) {
  // Only the height is fixed: content wider than `size`, as a text under a logo can be, widens the
  // box.
  const box = { height: size, minWidth: size, alignItems: 'center', justifyContent: 'center' } as const;
  return (
    <View
      aria-hidden
      importantForAccessibility="no-hide-descendants"
      style={[backgrounds.includes(name) ? StyleSheet.absoluteFill : box, style]}
    >
      <Shape name={name} size={size} color={color} />
    </View>
  );
});

/**
 * Own keys only: with `in`, a string such as "toString" would pass for a name in every table.
 */
const has = <Table extends object>(table: Table, name: PropertyKey): name is keyof Table =>
  Object.hasOwn(table, name);

export const isPictureName = (name: string): name is PictureName =>
  [named, glyphs, marks, special].some((table) => has(table, name));

function Shape({ name, ...look }: Look & { name: PictureName }) {
  if (has(special, name)) {
    const Special = special[name];
    return <Special {...look} />;
  }
  if (has(marks, name)) return <Mark owner={name} {...look} />;
  // An alias goes before a glyph of the same name. A name found in no table would give `undefined`
  // below, and `String.fromCodePoint` throws a RangeError on that, so strings from elsewhere need
  // `isPictureName` first.
  const glyph = has(named, name) ? named[name] : name;
  return (
    <PlatformText
      allowFontScaling={false}
      style={{
        fontFamily: 'MaterialDesignIcons',
        fontSize: look.size,
        lineHeight: look.size,
        color: look.color ?? colors.grayDarkIcon,
      }}
    >
      {String.fromCodePoint(glyphs[glyph])}
    </PlatformText>
  );
}

function Mark({ owner, size, color }: Look & { owner: keyof typeof marks }) {
  const { byLanguage } = useTranslation();
  // A given `color` replaces the fill of the tile, not the white of its letters. At a size of 24 a
  // single letter is drawn at 13.2 and a longer initial at 10.08, to leave it room.
  const [persian, latin, fill] = marks[owner];
  const initial = byLanguage(persian, latin);
  return (
    <View
      style={[
        styles.mark,
        { width: size, height: size, borderRadius: size / 4, backgroundColor: color ?? fill },
      ]}
    >
      <Text size={size * (initial.length > 1 ? 0.42 : 0.55)} weight="Bold" color="white" align="center">
        {initial}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({ mark: { justifyContent: 'center' } });
