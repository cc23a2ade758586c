/*
 * Draws a round, tilted stamp out of plain bordered views, with one colour, icon and word for
 * success and another for failure. `ReceiptPanel` lays it over the rows and takes `STAMP_SIZE` as
 * their least height, so that a receipt with few rows still has room for it.
 */
import { StyleSheet, View } from 'react-native';
import { Picture } from '@/commons/ui/Picture';
import { Text } from '@/commons/ui/Text';
import { colors } from '@/commons/ui/theme';
import { useTranslation } from '@/i18n';

export const STAMP_SIZE = 120;

/** The bank's rubber stamp. Its ink is thin, so that what lies under it can be read. */
export function Stamp({ isError }: { isError: boolean }) {
  const { t } = useTranslation();
  const color = isError ? colors.red : colors.green;
  // Rim, ring and bar share this, so their borders follow the outcome's colour together.
  const ink = { borderColor: color };
  // The word is also the label of the whole stamp, which a screen reader takes as one image.
  const word = t(isError ? 'transactionResult.stampFailure' : 'transactionResult.stampSuccess');
  return (
    <View role="img" accessible accessibilityLabel={word} style={[styles.rim, ink]}>
      <View style={[styles.ring, ink]}>
        <Picture name={isError ? 'close' : 'check'} size={24} color={color} style={styles.cap} />
        <View style={[styles.bar, ink]}>
          <Text size={19} weight="ExtraBold" color={color} align="center" style={{ lineHeight: 30 }}>
            {word}
          </Text>
        </View>
        <View style={styles.cap}>
          <Text size={9} weight="Bold" color={color} align="center" style={{ lineHeight: 20 }}>
            {t('common.olvanaBank')}
          </Text>
        </View>
      </View>
    </View>
  );
}

/**
 * The two caps are equally high, which keeps the bar in the middle. Inside rim and ring 106 remain
 * (120 less 6, 6 and 2); caps and bar take 30 + 34 + 30 = 94.
 */
const styles = StyleSheet.create({
  rim: {
    width: STAMP_SIZE,
    height: STAMP_SIZE,
    padding: 3,
    borderWidth: 3,
    borderRadius: STAMP_SIZE / 2,
    opacity: 0.36,
    transform: [{ rotate: '-14deg' }],
  },
  ring: { flex: 1, justifyContent: 'center', borderWidth: 1, borderRadius: STAMP_SIZE / 2 },
  bar: { marginHorizontal: 2, borderTopWidth: 2, borderBottomWidth: 2 },
  cap: { height: 30 },
});
