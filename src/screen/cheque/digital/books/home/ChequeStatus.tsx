/*
 * Draws three ringed counters in a row from the summary of an account's books. A group's name
 * serves twice, to find its count in the summary and to find its title.
 */
import { StyleSheet, View } from 'react-native';
import type { ChequeBooks } from '@/api/answers/cheques';
import { toPersian } from '@/bank/digits';
import { Text } from '@/commons/ui/Text';
import { colors, fonts } from '@/commons/ui/theme';
import { useTranslation } from '@/i18n';
import { groupTitles } from '../leaves/leafGroups';

/**
 * The order here is the order on the screen. Each name is completed to a field of the summary, so
 * 'passed' reads passedChequesNumber, and `as const` lets the compiler check that such a field
 * exists. A count missing from the summary shows as 0.
 */
const COUNTERS = [
  ['passed', colors.greenJade],
  ['notPassed', colors.redLight],
  ['notProcessed', colors.grayDarkBackground],
] as const;

/** How many of an account's cheques are in each group, as the bank counts them. */
export function ChequeStatus({ summary }: { summary: ChequeBooks }) {
  const { t } = useTranslation();
  return (
    <View style={styles.row}>
      {COUNTERS.map(([group, borderColor]) => (
        <View key={group} style={styles.counter}>
          <View style={[styles.circle, { borderColor }]}>
            <Text weight="Bold" size={fonts.larggFont}>
              {toPersian(String(summary[`${group}ChequesNumber`] ?? 0))}
            </Text>
          </View>
          <Text align="center" size={fonts.smallFont} color={colors.grayZambezi}>
            {t(groupTitles[group])}
          </Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingVertical: 16 },
  counter: { flex: 1, alignItems: 'center', gap: 6 },
  circle: {
    width: 60,
    height: 60,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderRadius: 30,
    backgroundColor: colors.white,
  },
});
