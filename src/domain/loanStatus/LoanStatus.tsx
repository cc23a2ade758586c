/*
 * Shows the loan status held in `loan2.loanStatusPreview`: the number rows as headings, then the
 * other rows in a bordered box. After a clearing the record is empty, so the box has no rows.
 */
import { StyleSheet, View } from 'react-native';
import { TransactionRow } from '@/commons/components/TransactionRow';
import { colors } from '@/commons/ui/theme';
import { useAppSelector } from '@/state/hooks';

/**
 * Each key is both field and label: `cardNumber` reads `preview.cardNumber` under
 * `common.cardNumber`.
 */
const numbers = ['accountNumber', 'cardNumber', 'ibanNumber'] as const;

export function LoanStatus() {
  const preview = useAppSelector(({ loan2 }) => loan2.loanStatusPreview);
  return (
    <View>
      {numbers.map((key) => (
        <TransactionRow
          key={key}
          type="heading"
          item={{ name: `common.${key}`, value: preview[key] }}
          translateName
        />
      ))}
      <View style={styles.box}>
        {preview.rows?.map((row) => (
          <TransactionRow key={row.name} item={row} translateName translateSuffix />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    borderWidth: 1,
    borderRadius: 3,
    borderColor: colors.grayLightBorder,
    backgroundColor: colors.white,
  },
});
