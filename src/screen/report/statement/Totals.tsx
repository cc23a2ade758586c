/*
 * Renders a card with the credit and debit sums of a statement under a title that repeats what was
 * asked for. The title is built from the request alone and the sums are read from the bank's
 * details; the two meet only in the exported component. A second row appears when either loan sum
 * is there and not zero. Conversion of digits comes last, over the finished title, so the account
 * number and the dates inside it go through it together.
 */
import { StyleSheet, View } from 'react-native';
import { toFaDigit } from '@/bank/digits';
import { dayText, readRequestDate } from '@/bank/periods';
import { isolate } from '@/commons/ui/isolate';
import { Picture } from '@/commons/ui/Picture';
import { Row } from '@/commons/ui/Row';
import { Text } from '@/commons/ui/Text';
import { colors, fonts } from '@/commons/ui/theme';
import { type TextKey, useTranslation } from '@/i18n';
import { looks } from './DetailItem';
import type { StatementRequest } from './statementRequest';
import type { Details } from './statementSlice';

type Props = { details: Details; request: Partial<StatementRequest> };

const headings = {
  '3Gardesh': 'Statement.3gardeshDesc',
  today: 'Statement.todayDesc',
  month: 'Statement.monthDesc',
  recentTransections: 'Statement.recentCountDesc',
} as const;

/**
 * The order of the tests matters. A range is told by its payload being an object, and only then is
 * the type looked at. A missing type and '' both end at the request number, so headings is indexed
 * with its own four keys alone.
 */
function useTitle({ serverParams, type, typePayload = '' }: Props['request']) {
  const { t, language } = useTranslation();
  const account = serverParams?.pan ?? '';
  if (typeof typePayload === 'object') {
    // The payload holds the dates as they are sent to the bank, so they are read back before being
    // written for the reader's language.
    const [startDate, endDate] = [typePayload.startDate, typePayload.endDate].map((text) =>
      isolate(dayText(readRequestDate(text), language)),
    );
    return t('Statement.timeRangeDesc', { account, startDate, endDate });
  }
  if (!type || type === 'timeRange')
    return `${t('Statement.requestNumber')} ${serverParams?.IPMessageId ?? ''}`;
  // A count such as 30 fills the text through typePayload. The quick kinds pass '', and trim drops
  // any space left at the end before the account is added.
  return `${t(headings[type], { typePayload }).trim()} ${account}`;
}

/** The bank's sums over all pages of a statement. */
export function Totals({ details, request }: Props) {
  const title = useTitle(request);
  // Only null or a missing field falls through to the header; a sum of 0 at the top level is kept.
  const [credit, debit, loanCredit, loanDebit] = (
    ['totalCreditAmount', 'totalDebitAmount', 'totalLoanCreditAmount', 'totalLoanDebitAmount'] as const
  ).map((name) => details[name] ?? details.header?.[name]);
  // useTitle has to run before this return, because React needs the same hooks on each render.
  if (typeof credit !== 'number' || typeof debit !== 'number') return null;

  return (
    <View style={styles.box}>
      <Text size={fonts.smallFont} weight="Bold" align="center">
        {toFaDigit(title)}
      </Text>
      <Row>
        {/* The keys of these two labels are crossed; their texts are right. */}
        <Total kind="deposit" label="Statement.totalWithdraw" amount={credit} />
        <Total kind="withdrawal" label="Statement.totalDeposit" amount={debit} />
      </Row>
      {!!(loanCredit || loanDebit) && (
        <Row>
          <Total kind="deposit" label="Statement.totalLoanCreditAmountLabel" amount={loanCredit} />
          <Total kind="withdrawal" label="Statement.totalLoanDebitAmountLabel" amount={loanDebit} />
        </Row>
      )}
    </View>
  );
}

/**
 * One loan sum may be missing beside another that isn't, and is then written as 0. A colon that
 * ends the translated label is cut.
 */
function Total({
  kind,
  label,
  amount,
}: {
  kind: keyof typeof looks;
  label: TextKey;
  amount?: number | null;
}) {
  const { t } = useTranslation();
  const { icon, color } = looks[kind];
  return (
    <View style={{ flex: 1, alignItems: 'center', gap: 2 }}>
      <Row style={{ gap: 4 }}>
        <Picture name={icon} size={16} color={color} />
        <Text size={fonts.smallFont} color={colors.grayDarker}>
          {t(label).replace(/:\s*$/, '')}
        </Text>
      </Row>
      <Text weight="Bold" color={color} align="center">
        {`${isolate(toFaDigit(amount ?? 0, true))} ${t('loan.rial')}`}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { marginBottom: 9, padding: 12, gap: 12, borderRadius: 3, backgroundColor: colors.white },
});
