/*
 * Lists the payments kept in the store's `dashboardReprint` slice and opens the receipt of any of
 * them again. The filter has two states: the sheet's fields edit `draft`, while the list reads
 * `applied`, and only when `isApplied` is true. A row's menu calls `onReceipt`, which puts the
 * receipt into the store and then opens the receipt page. Both the picker's choices and the rows
 * come from the same list, so a type that has not been paid cannot be picked.
 */
import { FlatList, StyleSheet, View } from 'react-native';
import { FilterList } from '@/commons/components/FilterList';
import { useFilter } from '@/commons/helpers/useFilter';
import { BackHeader } from '@/commons/ktv/BackHeader';
import { DateRangeFields } from '@/commons/ktv/DateRangeFields';
import { DropDown } from '@/commons/ktv/DropDown';
import { EmptyComponent } from '@/commons/ktv/EmptyComponent';
import { FloatIcon } from '@/commons/ktv/FloatIcon';
import { Screen } from '@/commons/ktv/Screen';
import { isolate } from '@/commons/ui/isolate';
import { Row } from '@/commons/ui/Row';
import { Text } from '@/commons/ui/Text';
import { cardShadowStyle, colors, fonts } from '@/commons/ui/theme';
import { useTranslation } from '@/i18n';
import { SET_RECEIPTE } from '@/state/actionTypes';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import type { PageProps } from '@/state/navigation';
import type { LocalTransaction } from './dashboardReprintSlice';
import { defaultDays, filterHistory, type HistoryFilter, typeLabel, typesIn } from './historyFilter';

/**
 * Carries the stored receipt alone; the entry's type, reference and dates stay behind in the list.
 */
const rePrintReceipt = ({ receiptDetails }: LocalTransaction) => ({
  type: SET_RECEIPTE,
  payload: { receiptDetails },
});

/** What the counter has paid since the app started. It asks the bank nothing. */
export default function DashboardReprint({ navigation }: PageProps<'dashboardReprint'>) {
  const { t, byLanguage } = useTranslation();
  const dispatch = useAppDispatch();
  const list = useAppSelector(({ dashboardReprint }) => dashboardReprint.list);
  // The sheet starts with the default days filled in, but they narrow nothing by themselves: while
  // `isApplied` is false the whole list shows, older days included.
  const filter = useFilter<HistoryFilter>({ ...defaultDays(), reference: '' });
  const { draft, change } = filter;
  // The picker reports a place, not a type, so its labels and `types[place]` must come from this
  // same array in the same order. For entries of types A, B, A with different labels it holds A
  // and B, and place 1 means B.
  const types = typesIn(list);

  const onReceipt = (entry: LocalTransaction) => {
    // The receipt has to be in the store before the page opens, because the navigation below
    // passes no params.
    dispatch(rePrintReceipt(entry));
    navigation.navigate('receiptScreen');
  };

  return (
    <Screen>
      <BackHeader
        title={byLanguage('تاریخچه تراکنش ها', 'Transactions History')}
        onBack={navigation.goBack}
      />
      <View style={styles.wide}>
        <FlatList
          data={filter.isApplied ? filterHistory(list, filter.applied) : list}
          renderItem={({ item }) => <ReprintItem item={item} onReceipt={onReceipt} />}
          ListEmptyComponent={<EmptyComponent text={t('TransferScreen.emptyWarning')} />}
          contentContainerStyle={styles.list}
          windowSize={5}
        />
        <FloatIcon
          disabled={list.length === 0}
          badgeCount={filter.isApplied ? '-' : 0}
          onPress={filter.open}
        />
      </View>
      <FilterList
        {...filter.sheet}
        removeFilter={() => {
          // The reset comes first and the type and reference are put back after it; the other way
          // round, the reset would have the last word. `draft` is the one this render captured, so
          // it still holds both values here.
          filter.sheet.removeFilter();
          // Only the days go back to what they were.
          change({ type: draft.type, reference: draft.reference });
        }}
      >
        <FilterList.FilterPicker
          placeholder={t('Statement.transactionType')}
          pickerTitleText={t('Statement.transactionType')}
          pickerConfirmBtnText={t('Statement.choose')}
          pickerCancelBtnText={t('Statement.cancel')}
          pickerList={types.map(typeLabel)}
          input={draft.type && typeLabel(draft.type)}
          onChangeText={(_, place) => change({ type: types[place] })}
        />
        <DateRangeFields
          from={draft.from}
          to={draft.to}
          placeholders={[t('Reprint.dateFrom'), t('Reprint.dateTo')]}
          onChange={change}
          isStacked
        />
        <FilterList.FilterTextInput
          numeric
          placeholder={t('Reprint.referenceNumber')}
          input={draft.reference}
          onChangeText={(reference) => change({ reference })}
        />
      </FilterList>
    </Screen>
  );
}

/**
 * One payment of the list. A reference that is null, missing or 0 shows as "-". The time shown is
 * the bank's own text, while the filter compares `executionDate`, so the two may be written in
 * different calendars.
 */
function ReprintItem({
  item,
  onReceipt,
}: {
  item: LocalTransaction;
  onReceipt: (item: LocalTransaction) => void;
}) {
  const { t } = useTranslation();
  return (
    <View style={styles.item}>
      <Row>
        <Text color={colors.blueDark} style={styles.wide}>
          {`${t('Reprint.transactionType')} : ${typeLabel(item.transactionType)}`}
        </Text>
        <DropDown
          icon="more"
          size={28}
          revert
          data={[{ title: t('Reprint.getReceipt'), onPress: () => onReceipt(item) }]}
        />
      </Row>
      <Row style={styles.details}>
        <Text size={fonts.smallFont} color={colors.grayZambezi}>
          {`${t('Reprint.referenceNumber')} : ${item.retrievalReferenceNumber || '-'}`}
        </Text>
        <Text size={fonts.smallFont} color={colors.grayZambezi}>
          {isolate(item.dateTime)}
        </Text>
      </Row>
    </View>
  );
}

/**
 * `wide` serves twice: it makes the list's container fill the page, and it lets the type's text
 * take the free width so that the menu stays at the row's edge.
 */
const styles = StyleSheet.create({
  wide: { flex: 1 },
  list: { padding: 16, paddingBottom: 80, gap: 12 },
  item: { ...cardShadowStyle, padding: 12, gap: 8, borderRadius: 8, backgroundColor: colors.white },
  details: { justifyContent: 'space-between', flexWrap: 'wrap', columnGap: 12 },
});
