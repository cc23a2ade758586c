/*
 * Shows a loan's status from the object in the route. The three numbers come first as highlighted
 * lines, then the rows that `statusRows` makes of the same loan, in one box. Whoever navigates
 * here has to bring the loan along, as the payment form does after its look-up.
 */
import { ScrollView, StyleSheet } from 'react-native';
import type { LoanStatus as Loan } from '@/api/answers/loans';
import { displayFormatNumber } from '@/bank/bankDirectory';
import { BackHeader } from '@/commons/ktv/BackHeader';
import { KTVButton } from '@/commons/ktv/KTVButton';
import { Screen } from '@/commons/ktv/Screen';
import { colors } from '@/commons/ui/theme';
import { useTranslation } from '@/i18n';
import type { PageProps } from '@/state/navigation';
import { StatusBox, StatusLine } from './StatusLine';
import { statusRows } from './statusRows';

/**
 * Pairs of label and field, in the order shown. `as const` keeps the field names as literal types,
 * so that `loan[field]` type-checks. These lines aren't filtered: a number whose formatted value
 * is empty shows the error text.
 */
const numbers = [
  ['Loan.loanAccountNumber', 'accountNumber'],
  ['Loan.loanCardNumber', 'cardNumber'],
  ['Loan.ibanNumber', 'ibanNumber'],
] as const;

/** How a loan stands. It asks nothing of the bank or the store, so the counter opens it too. */
export default function LoanStatus({ navigation, route }: PageProps<'loanStatus', { accountInfo: Loan }>) {
  const { t } = useTranslation();
  // Opened without a loan, the page has empty fields instead of failing on a missing object.
  const loan: Partial<Loan> = route.params?.accountInfo ?? {};
  return (
    <Screen>
      <BackHeader title={t('Loan.loanStatus')} onBack={navigation.goBack} />
      <ScrollView tabIndex={0} contentContainerStyle={styles.content}>
        {numbers.map(([label, field]) => (
          <StatusLine
            key={label}
            label={label}
            value={displayFormatNumber(loan[field])}
            isBold
            style={styles.number}
          />
        ))}
        <StatusBox rows={statusRows(loan)} />
      </ScrollView>
      <KTVButton buttonText={t('main.return')} onPress={() => navigation.goBack()} style={styles.button} />
    </Screen>
  );
}

const styles = StyleSheet.create({
  content: { padding: 16, paddingBottom: 0, gap: 8 },
  number: { borderRadius: 3, backgroundColor: colors.lightNewOrange },
  button: { width: 'auto', margin: 16 },
});
