/*
 * Shows one statement row in full, with a line for each column that its kind of statement has. The
 * row and the kind arrive as navigation parameters: the kind chooses the columns, and each
 * column's key chooses the field to read from the row. This relies on the list having kept the
 * bank's own fields beside its summary. Line then decides, from the column's field type and from
 * whether a value came, how the value is written and coloured.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import type { StatementRow } from '@/api/answers/reports';
import { toFaDigit } from '@/bank/digits';
import { BackHeader } from '@/commons/ktv/BackHeader';
import { DashedSeprator } from '@/commons/ktv/DashedSeprator';
import { Screen } from '@/commons/ktv/Screen';
import { isolate, isolateNumbers } from '@/commons/ui/isolate';
import { PairRow } from '@/commons/ui/PairRow';
import { Picture } from '@/commons/ui/Picture';
import { Text } from '@/commons/ui/Text';
import { colors, themeColors } from '@/commons/ui/theme';
import { useTranslation } from '@/i18n';
import type { PageProps } from '@/state/navigation';
import { isTotal } from './statementRequest';
import { type Column, columnsOf } from './statementTypes';

/**
 * isTotal compares itemType with keys such as AccountTotalStatement, so it has to be the service
 * key and not a displayed name.
 */
type Params = { detailsItem: StatementRow; itemType: string };

export default function TransactionDetails({
  navigation,
  route,
}: PageProps<'statementTransactionDetails', Params>) {
  const { t } = useTranslation();
  // The empty object keeps the destructuring from throwing when there are no parameters;
  // detailsItem is then undefined.
  const { detailsItem, itemType } = route.params ?? {};
  // Between the rows of a partial statement the balance would seem to jump.
  const columns = columnsOf(itemType).filter(
    ({ key }) => key !== 'BalanceAfterTransaction' || isTotal(itemType),
  );
  // Column keys begin with a capital and the row's fields don't, so only the first letter is
  // lowered: BalanceAfterTransaction is read from balanceAfterTransaction.
  return (
    <Screen>
      <BackHeader title={t('Statement.transactionDetails')} onBack={navigation.goBack} />
      <ScrollView tabIndex={0} style={{ backgroundColor: themeColors.background }}>
        <View style={styles.card}>
          {columns.map((column) => (
            <Line
              key={column.key}
              column={column}
              value={detailsItem?.[column.key[0].toLowerCase() + column.key.slice(1)]}
            />
          ))}
          <View style={styles.mark}>
            <Picture name="Olvana" size={60} color={colors.orangeTheme} />
            <Text weight="Bold" color={colors.orangeTheme} align="center">
              بانک اولوانا
            </Text>
          </View>
        </View>
      </ScrollView>
    </Screen>
  );
}

function Line({ column: { key, title, fieldType }, value }: { column: Column; value: StatementRow[string] }) {
  const { t, byLanguage } = useTranslation();
  // The title serves one language and the key the other, which is why the test for the long
  // description below names it twice.
  const label = byLanguage(title, key);
  const isAmount = fieldType === 'Amount';
  // 0 and an empty text count as values. Only null and undefined are shown as the error text, in
  // red.
  const isMissing = value === null || value === undefined;
  const digits = toFaDigit(value ?? '', isAmount);
  const shown = isMissing ? t('main.error') : isAmount ? isolate(digits) : isolateNumbers(digits);
  const color = isMissing ? colors.red : themeColors.darkBlue;

  // The long description stands below its label instead of beside it, which leaves its four lines
  // the full width of the card.
  if (label === 'شرح' || label === 'LongDescription')
    return (
      <View style={styles.line}>
        <Text color={colors.blue}>{label}</Text>
        <Text color={color} numberOfLines={4}>
          {shown}
        </Text>
      </View>
    );
  return (
    <PairRow
      style={styles.line}
      label={
        <>
          <Text color={colors.blue}>{label}</Text>
          <DashedSeprator color="#A3A3A3" style={styles.dashes} />
        </>
      }
    >
      <Text color={color} align="end" numberOfLines={4} style={{ flexShrink: 1 }}>
        {shown}
      </Text>
      {isAmount && <Text color={colors.orangeTheme}>{t('main.rial')}</Text>}
    </PairRow>
  );
}

const styles = StyleSheet.create({
  card: {
    margin: 16,
    paddingHorizontal: 16,
    paddingVertical: 24,
    borderRadius: 3,
    backgroundColor: colors.white,
  },
  line: { minHeight: 27, marginVertical: 6, gap: 5 },
  dashes: { flex: 1, height: 1, marginHorizontal: 0, marginBottom: 0 },
  mark: { marginTop: 16, alignItems: 'center' },
});
