/*
 * Frames its children in a card and lays a small numbered tag over the card's upper right edge.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ordinalInWords } from '@/bank/persianWords';
import { useTranslation } from '@/i18n';
import { Text } from '../ui/Text';
import { colors, fonts } from '../ui/theme';

/** The frame around the rows of one receiver of a cheque. Its tag tells the receiver's place, from 1. */
export function ReceiverCard({ number, children }: { number: number; children: ReactNode }) {
  // `byLanguage` is given both forms of the number, the ordinal in words and the plain digits, and
  // the translated sentence takes in the one it returns.
  const { t, byLanguage } = useTranslation();
  return (
    <View style={styles.card}>
      {children}
      <View style={styles.badge}>
        <Text size={fonts.smallFont}>
          {t('dashboard.cheque.receiverNumber', {
            number: byLanguage(ordinalInWords(number), String(number)),
          })}
        </Text>
      </View>
    </View>
  );
}

const frame = {
  borderWidth: 1,
  borderColor: colors.grayDark,
  borderRadius: 8,
  backgroundColor: colors.white,
};

/**
 * The tag is raised by 13, and the card's top margin of 16 keeps it off whatever stands above. Its
 * white background hides the piece of the card's border that runs behind it.
 */
const styles = StyleSheet.create({
  card: { ...frame, marginTop: 16, marginBottom: 4, paddingTop: 8, paddingHorizontal: 12, paddingBottom: 12 },
  badge: { ...frame, position: 'absolute', top: -13, right: 12, paddingVertical: 2, paddingHorizontal: 10 },
});
