import type { ReactNode } from 'react';
import { View } from 'react-native';
import { FilterList } from '../../../commons/components/FilterList';
import { DateRangeFields } from '../../../commons/ktv/DateRangeFields';
import { useTranslation } from '../../../i18n';
import { type ReportList, type ReportType, rangeOf } from './useReportList';

type Props = {
  list: ReportList;
  types: ReportType[];
  typeLabel: string;
  /** The days stand in their fields before any is picked, so there is always something to apply. */
  showsPeriod?: boolean;
  /** Further fields. */
  children?: ReactNode;
};

export function ReportFilterSheet({ list, types, typeLabel, showsPeriod = false, children }: Props) {
  const { t, isRtl } = useTranslation();
  const { draft, change } = list;
  const offered = [{ name: isRtl ? 'همه' : 'all' }, ...types];
  const { from, to } = showsPeriod ? rangeOf(draft) : draft;
  return (
    <FilterList
      isVisible={list.isFilterModalVisible}
      applyFilterDisable={!draft.type && !from && !to}
      applyFilter={list.applyFilter}
      removeFilter={list.removeFilter}
      closeModal={list.closeFilter}
    >
      <View style={{ gap: 16, marginBottom: 32 }}>
        <FilterList.FilterPicker
          input={draft.type?.name ?? ''}
          placeholder={typeLabel}
          pickerTitleText={typeLabel}
          pickerConfirmBtnText={t('Reports.choose')}
          pickerCancelBtnText={t('Reports.cancel')}
          pickerList={offered.map(({ name }) => name)}
          onChangeText={(_, position) => change({ type: offered[position] })}
        />
        <DateRangeFields
          from={from}
          to={to}
          presetFrom={rangeOf(draft).from}
          placeholders={[t('Reports.dateFrom'), t('Reports.dateTo')]}
          // An end that was only shown stays open, so that it goes on meaning "now".
          onChange={(range) => change(range.to === to ? { from: range.from } : range)}
          isStacked
        />
        {children}
      </View>
    </FilterList>
  );
}
