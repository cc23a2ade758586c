/*
 * Draws a car's number plate from a striped band, a main field and a region, side by side. With a
 * plate, the main field holds its left, text and middle parts and the region holds the right one.
 * Without a plate, a short notice and a dash take their places. Screen readers meet the whole as
 * one image with one label, not as separate texts.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { CarPlate as CarRegistrationPlate } from '@/api/answers/tollTags';
import { asText } from '@/bank/digits';
import { Text } from '@/commons/ui/Text';
import { colors } from '@/commons/ui/theme';
import { useTranslation } from '@/i18n';

type Props = {
  /**
   * Null and undefined are treated alike: both show the notice.
   */
  carPlate?: CarRegistrationPlate | null;
  size?: 'large' | 'small';
  style?: StyleProp<ViewStyle>;
};

/**
 * The notice is set 3 smaller than the plate's own text: 11 instead of 14 when large, 9 instead of
 * 12 when small.
 */
const sizes = {
  large: { width: 126, height: 30, font: 14 },
  small: { width: 110, height: 26, font: 12 },
};

/**
 * From top to bottom. Each colour is also the React key of its stripe, so no two may be equal.
 */
const FLAG = ['#239F40', colors.white, '#DA0000'];

/** A number plate. Each part is a text of its own: phones and browsers would order a mixed one differently. */
export function CarPlate({ carPlate, size = 'large', style }: Props) {
  const { t } = useTranslation();
  const { width, height, font } = sizes[size];
  // The order here is the order on the plate and in the spoken label. Without a plate the list has
  // a single entry, which serves as the label by itself.
  const parts = carPlate
    ? [carPlate.leftPart, carPlate.textPart, carPlate.middlePart].map(asText)
    : [t('ETC.noCarPlate')];
  const region = carPlate ? asText(carPlate.rightPart) : '-';
  // `as const` keeps 'Bold' and 'center' as exact values; as plain strings they would not fit a
  // prop that takes only certain words.
  const look = { weight: 'Bold', align: 'center', numberOfLines: 1 } as const;

  return (
    <View
      accessible
      role="img"
      accessibilityLabel={carPlate ? `${t('ETC.carPlate')} ${parts.join(' ')} ${region}` : parts[0]}
      style={[styles.plate, { width, height }, style]}
    >
      <View style={styles.band}>
        {FLAG.map((backgroundColor) => (
          <View key={backgroundColor} style={[styles.stripe, { backgroundColor }]} />
        ))}
      </View>
      <View style={styles.main}>
        {parts.map((part, place) => (
          <Text
            // biome-ignore lint/suspicious/noArrayIndexKey: parts may be missing or alike, and keep their places
            key={place}
            {...look}
            size={carPlate ? font : font - 3}
            color={carPlate ? colors.black : colors.grayZambezi}
          >
            {part}
          </Text>
        ))}
      </View>
      <View style={styles.region}>
        <Text {...look} size={font} color={colors.black}>
          {region}
        </Text>
      </View>
    </View>
  );
}

/**
 * The band is 12 wide, the region takes 23% and the main field gets the rest. Three stripes of 2
 * under a padding of 3 end at 9, well within the small plate's height of 26.
 */
const styles = StyleSheet.create({
  plate: {
    flexDirection: 'row',
    overflow: 'hidden',
    borderWidth: 1.5,
    borderRadius: 4,
    borderColor: colors.black,
    backgroundColor: colors.white,
  },
  band: { width: 12, paddingTop: 3, alignItems: 'center', backgroundColor: '#0B3C9D' },
  stripe: { width: 8, height: 2 },
  main: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-evenly' },
  region: { width: '23%', justifyContent: 'center', borderLeftWidth: 1.5, borderColor: colors.black },
});
