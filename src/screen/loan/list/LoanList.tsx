import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { isSmsi } from '@/api/channel';
import { useFilter } from '@/commons/helpers/useFilter';
import { useOnOpen } from '@/commons/helpers/useOnOpen';
import { EmptyComponent } from '@/commons/ktv/EmptyComponent';
import { FloatIcon } from '@/commons/ktv/FloatIcon';
import { ListFooterComponent } from '@/commons/ktv/ListFooterComponent';
import { Picture } from '@/commons/ui/Picture';
import { Row } from '@/commons/ui/Row';
import { Text } from '@/commons/ui/Text';
import { cardShadowStyle, colors, fonts } from '@/commons/ui/theme';
import { useTranslation } from '@/i18n';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { selectUid } from '@/state/selectors';
import { getLoanList } from '../loanActions';
import type { ListedLoan } from '../loanSlice';
import { FacilitiesItemInfo } from './FacilitiesItemInfo';
import { FilterList, noTerms, passes } from './FilterList';
import type { Place } from './useLoanActions';

type Props = Place & { list: ListedLoan[] };

/** The loans or the savings boxes of one list, with their filter. */
export function LoanList({ list, ...place }: Props) {
  const isLoading = useAppSelector((state) => state.loan.getLoanListLoading);
  const filter = useFilter(noTerms);

  return (
    <>
      <LoanRows {...place} list={list.filter((item) => passes(item, filter.applied))} />
      <FloatIcon
        disabled={isLoading || !(list.length || filter.isApplied)}
        badgeCount={filter.isApplied ? 1 : 0}
        onPress={filter.open}
      />
      <FilterList filter={filter} ownerList={place.isMine ? undefined : list} />
    </>
  );
}

export function LoanRows({ list, ...place }: Props) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { isLoaded, listError, getLoanListLoading } = useAppSelector((state) => state.loan);
  const isLoggedIn = Boolean(useAppSelector(selectUid));
  const [isOffline, setOffline] = useState(false);
  useOnOpen(() => isSmsi().then(setOffline));

  // Until it is known who has logged in, and on an offline Android phone, nobody asks.
  const isUnasked = !isLoggedIn || (isOffline && !isLoaded);
  const failure = listError || (isUnasked && t('main.connectionError'));
  const isLoading = getLoanListLoading || !(isLoaded || failure);
  const empty = failure ? <EmptyComponent text={failure} /> : <EmptyLoanList />;

  return (
    <FlatList
      data={list}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item, index }) => <FacilitiesItemInfo {...place} item={item} index={index} />}
      ListEmptyComponent={isLoading ? null : empty}
      ListFooterComponent={
        <ListFooterComponent
          text={t('Loan.updateLoanAccountsList')}
          loading={isLoading}
          onPress={() => dispatch(getLoanList())}
          style={cardShadowStyle}
        />
      }
      contentContainerStyle={styles.list}
    />
  );
}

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
