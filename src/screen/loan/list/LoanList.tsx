/*
 * Draws one list of loans with a filter over it. `LoanList` holds the filter's state and gives the
 * loans that pass the applied terms to `LoanRows`, which draws the cards and can also stand alone
 * without a filter. The loading state comes from the parent, and pressing the footer runs its
 * `load`.
 */
import { FlatList, StyleSheet, View } from 'react-native';
import { useFilter } from '@/commons/helpers/useFilter';
import { LoadFailure } from '@/commons/ktv/EmptyComponent';
import { FloatIcon } from '@/commons/ktv/FloatIcon';
import { ListFooterComponent } from '@/commons/ktv/ListFooterComponent';
import { Picture } from '@/commons/ui/Picture';
import { Row } from '@/commons/ui/Row';
import { Text } from '@/commons/ui/Text';
import { cardShadowStyle, colors, fonts } from '@/commons/ui/theme';
import { useTranslation } from '@/i18n';
import type { ListedLoan } from '../loanSlice';
import { FacilitiesItemInfo } from './FacilitiesItemInfo';
import { FilterList, noTerms, passes } from './FilterList';
import type { Place } from './useLoanActions';

type Props = Place & { list: ListedLoan[] };

/** The loans or the savings boxes of one list, with their filter. */
export function LoanList({ list, ...place }: Props) {
  const filter = useFilter(noTerms);

  // The button stays usable while a filter is applied, even if the list has become empty, so that
  // the filter can still be taken off: with 0 loans and a filter, `!(0 || true)` is false. The
  // owner options come from the whole list, not the filtered one, so picking one name doesn't
  // remove the others. The customer's own list gets no owner field.
  return (
    <>
      <LoanRows {...place} list={list.filter((item) => passes(item, filter.applied))} />
      <FloatIcon
        disabled={place.loading.isLoading || !(list.length || filter.isApplied)}
        badgeCount={filter.isApplied ? 1 : 0}
        onPress={filter.open}
      />
      <FilterList filter={filter} ownerList={place.isMine ? undefined : list} />
    </>
  );
}

export function LoanRows({ list, ...place }: Props) {
  const { t } = useTranslation();
  const { isLoading, failure, load } = place.loading;

  // The empty message waits until nothing is loading and nothing has failed, since an empty list
  // proves that there are no loans only after a load that went well. A failure stands above the
  // rows, so loans that are already there stay visible under it.
  return (
    <FlatList
      data={list}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item, index }) => <FacilitiesItemInfo {...place} item={item} index={index} />}
      ListHeaderComponent={failure ? <LoadFailure text={failure} /> : null}
      ListEmptyComponent={isLoading || failure ? null : <EmptyLoanList />}
      ListFooterComponent={
        <ListFooterComponent
          text={t('Loan.updateLoanAccountsList')}
          loading={isLoading}
          onPress={load}
          style={cardShadowStyle}
        />
      }
      contentContainerStyle={styles.list}
    />
  );
}

/**
 * One sentence in three texts, with the plus picture set between the second and the third; a
 * translation has to fit around that picture.
 */
function EmptyLoanList() {
  const { t } = useTranslation();
  const look = { size: fonts.smallFont, color: colors.grayDarker };
  return (
    <View style={styles.empty}>
      <Text {...look} align="center">
        {t('Loan.emptyWarningListFirst')}
      </Text>
      <Row style={{ gap: 6 }}>
        <Text {...look}>{t('Loan.emptyWarningListSecond')}</Text>
        <View style={styles.plus}>
          <Picture name="plus" size={16} color={colors.white} />
        </View>
        <Text {...look}>{t('Loan.emptyWarningListThird')}</Text>
      </Row>
    </View>
  );
}

const styles = StyleSheet.create({
  // Ends above the floating buttons.
  list: { padding: 12, paddingBottom: 64, gap: 12 },
  empty: {
    ...cardShadowStyle,
    alignItems: 'center',
    paddingVertical: 20,
    paddingHorizontal: 8,
    gap: 6,
    borderRadius: 3,
    backgroundColor: colors.white,
  },
  plus: { padding: 2, borderRadius: 10, backgroundColor: colors.orangeTheme },
});
