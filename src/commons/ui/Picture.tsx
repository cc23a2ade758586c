import { Text as PlatformText, type StyleProp, View, type ViewStyle } from 'react-native';
import { useTranslation } from '../../i18n';
import { bankMarks } from './bankMarks';
import { Drawing } from './Drawing';
import { drawings } from './drawings';
import { glyphs } from './glyphs';
import { ktvGlyphs, svgGlyphs } from './pictureNames';
import { Text } from './Text';
import { colors } from './theme';

const named = { ...ktvGlyphs, ...svgGlyphs };

/**
 * Icons by the names of the older widgets ("back"), of the newer ones ("TickIcon") or of the icon set
 * itself ("chevron-left"); banks by their English names ("Melli"), whose marks keep their own colours.
 */
export type PictureName =
  | keyof typeof named
  | keyof typeof glyphs
  | keyof typeof bankMarks
  | keyof typeof drawings
  | 'IRIcon'
  | 'LogoWithTextIcon';

type Props = { name: PictureName; size?: number; color?: string; style?: StyleProp<ViewStyle> };

/** A picture by its name. Screen readers skip it: what it means is said by the text or button around it. */
export function Picture({ name, size = 24, color, style }: Props) {
  return (
    <View
      aria-hidden
      importantForAccessibility="no-hide-descendants"
      style={[{ height: size, minWidth: size, alignItems: 'center', justifyContent: 'center' }, style]}
    >
      <Shape name={name} size={size} color={color} />
    </View>
  );
}

function Shape({ name, size, color }: { name: PictureName; size: number; color?: string }) {
  const { isRtl } = useTranslation();
  if (name in drawings)
    return <Drawing drawing={drawings[name as keyof typeof drawings]} size={size} color={color} />;
  if (name in bankMarks) {
    const [persian, latin, fill] = bankMarks[name as keyof typeof bankMarks];
    const initial = isRtl ? persian : latin;
    return (
      <View
        style={{
          width: size,
          height: size,
          borderRadius: size / 4,
          backgroundColor: color ?? fill,
          justifyContent: 'center',
        }}
      >
        <Text size={size * (initial.length > 1 ? 0.42 : 0.55)} weight="Bold" color="white" align="center">
          {initial}
        </Text>
      </View>
    );
  }
  if (name === 'IRIcon')
    return (
      <Text size={size * 0.7} weight="Bold" color={color}>
        IR
      </Text>
    );
  if (name === 'LogoWithTextIcon')
    return (
      <View style={{ flexDirection: isRtl ? 'row-reverse' : 'row', alignItems: 'center', gap: size / 5 }}>
        <Drawing drawing={drawings.LogoIcon} size={size} color={color} />
        <Text size={size * 0.6} weight="ExtraBold" color={color ?? colors.grayHeader}>
          {isRtl ? 'اولوانا' : 'Olvana'}
        </Text>
      </View>
    );
  const glyph = name in named ? named[name as keyof typeof named] : (name as keyof typeof glyphs);
  return (
    <PlatformText
      allowFontScaling={false}
      style={{
        fontFamily: 'MaterialDesignIcons',
        fontSize: size,
        lineHeight: size,
        color: color ?? colors.grayDarkIcon,
      }}
    >
      {String.fromCodePoint(glyphs[glyph])}
    </PlatformText>
  );
}
