/*
 * Lists the status changes of one cheque, loaded through `GetChequeHistory` for the leaf in the
 * route. While the load runs a spinner replaces the list; afterwards the same list serves answer,
 * emptiness and failure alike through its header, empty and footer parts. Each change becomes a
 * card with the old and new status above the branch and the time.
 */
import { FlatList, StyleSheet, View } from 'react-native';
import type { ChequeHistory as History } from '@/api/answers/cheques';
import { toFaDigit } from '@/bank/digits';
import { BackHeader } from '@/commons/ktv/BackHeader';
import { EmptyComponent, LoadFailure } from '@/commons/ktv/EmptyComponent';
import { ListFooterComponent } from '@/commons/ktv/ListFooterComponent';
import { Screen } from '@/commons/ktv/Screen';
import { isolateNumbers } from '@/commons/ui/isolate';
import { Row } from '@/commons/ui/Row';
import { Spinner } from '@/commons/ui/Spinner';
import { Text } from '@/commons/ui/Text';
import { cardShadowStyle, colors, fonts } from '@/commons/ui/theme';
import { useTranslation } from '@/i18n';
import type { PageProps } from '@/state/navigation';
import { useLoad } from '@/state/useRead';
import type { OfLeaf } from '../../reads';
import { GetChequeHistory } from '../reads';

/**
 * The answer type is imported as `History` because this component already bears the name
 * `ChequeHistory`.
 */
export default function ChequeHistory({ navigation, route }: PageProps<'chequeHistoryScreen', OfLeaf>) {
  const { t } = useTranslation();
  // `serial` gets no default, unlike the other two, because its absence decides whether there is
  // anything to ask for.
  const { series = '', serial, accountNumber = '' } = route.params ?? {};
  // `ask` is kept for the footer, which lets the customer repeat a failed load.
  const { answer, isLoading, failure, ask } = useLoad(
    GetChequeHistory,
    serial ? { series, serial, accountNumber } : undefined,
  );

  // A failure puts its text in the header and a retry button in the footer, and it silences the
  // empty text; otherwise a failed load would also claim that the cheque has no history. A load
  // that succeeds with no changes shows the empty text alone.
  return (
    <Screen>
      <BackHeader title={t('ChequeScreen.chequeStatusHistory')} onBack={navigation.goBack} />
      {isLoading ? (
        <Spinner style={styles.filling} />
      ) : (
        <FlatList
          data={answer}
          renderItem={({ item }) => <ChequeHistoryItem {...item} />}
          ListHeaderComponent={failure ? <LoadFailure text={failure} /> : null}
          ListEmptyComponent={failure ? null : <EmptyComponent text={t('ChequeScreen.emptyWarning')} />}
          ListFooterComponent={
            failure ? (
              <ListFooterComponent text={t('main.updateList')} onPress={ask} style={cardShadowStyle} />
            ) : null
          }
          contentContainerStyle={styles.list}
        />
      )}
    </Screen>
  );
}

/**
 * Gets a history entry spread into its props, hence the element type of the answer's list.
 */
function ChequeHistoryItem(change: History['history'][number]) {
  const { t, byLanguage } = useTranslation();
  // Code and name may be missing and then count as empty text. With code 12 and name Markazi the
  // line reads '12- Markazi' or 'Markazi -12', as the language demands; the digits are converted
  // before they are joined in.
  const code = toFaDigit(change.organizationUnitCode ?? '');
  const name = change.organizationUnitName ?? '';
  return (
    <View style={styles.card}>
      <Row style={[styles.band, styles.statuses]}>
        <Status align="start" label={t('ChequeScreen.oldStatus')} status={change.oldChequeStatus} />
        <Status align="end" label={t('ChequeScreen.newStatus')} status={change.newChequeStatus} />
      </Row>
      <Row style={styles.band}>
        <Text size={fonts.smallFont} color={colors.grayZambezi} style={styles.filling}>
          {byLanguage(`${code}- ${name}`, `${name} -${code}`)}
        </Text>
        <Text size={fonts.smallFont} color={colors.grayZambezi}>
          {isolateNumbers(toFaDigit(change.changeDateTime ?? ''))}
        </Text>
      </Row>
    </View>
  );
}

/**
 * The status is shown in the bank's own words; only the label is translated.
 */
const Status = ({ label, status, align }: { label: string; status: string; align: 'start' | 'end' }) => (
  <View style={styles.filling}>
    <Text align={align} size={fonts.smallFont} color={colors.grayZambezi}>
      {label}
    </Text>
    <Text align={align} weight="Bold" color={colors.blueDark}>
      {status}
    </Text>
  </View>
);

/**
 * `filling` stretches the spinner over the page, halves the status band and lets the branch name
 * take the width that the time leaves over.
 */
const styles = StyleSheet.create({
  list: { padding: 10, gap: 10 },
  card: { ...cardShadowStyle, paddingHorizontal: 12, backgroundColor: colors.white },
  band: { paddingVertical: 10, gap: 12 },
  statuses: { alignItems: 'flex-start', borderBottomWidth: 1, borderBottomColor: colors.grayLightBorder },
  filling: { flex: 1 },
});
