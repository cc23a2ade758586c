import type { ReactNode } from 'react';
import { FilterList } from '@/commons/components/FilterList';
import { DateRangeFields } from '@/commons/ktv/DateRangeFields';
import { ALL } from '@/domain/records/lists/listActions';
import { useTranslation } from '@/i18n';
import { type ReportList, type ReportType, rangeOf } from './useReportList';

type Props = {
  filter: ReportList['filter'];
  types: ReportType[];
  typeLabel: string;
  /** The days stand in their fields before any is picked, so there is always something to apply. */
  showsPeriod?: boolean;
  /** Further fields. */
  children?: ReactNode;
};

export function ReportFilterSheet({ filter, types, typeLabel, showsPeriod = false, children }: Props) {
  const { t, language } = useTranslation();
  const { draft, change, sheet } = filter;
  const offered = [{ name: ALL[language] }, ...types];
  const { from, to } = showsPeriod ? rangeOf(draft) : draft;
  return (
    <FilterList {...sheet} applyFilterDisable={!showsPeriod && sheet.applyFilterDisable}>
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
    </FilterList>
  );
}
