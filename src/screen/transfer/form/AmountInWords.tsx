import { StyleSheet, View } from 'react-native';
import { amountInWords } from '@/bank/persianWords';
import { Text } from '@/commons/ui/Text';
import { colors, fonts } from '@/commons/ui/theme';

const LINE = 17;

/** Persian in both languages. Its two lines are always there, so that nothing moves while the customer types. */
export const AmountInWords = ({ amount }: { amount: string }) => (
  <View style={styles.room}>
    <Text size={fonts.smallFont} color={colors.grayDarker} style={styles.words}>
      {amountInWords(amount)}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  room: { minHeight: 2 * LINE + 6, justifyContent: 'center' },
  words: { lineHeight: LINE, textAlign: 'right' },
});
