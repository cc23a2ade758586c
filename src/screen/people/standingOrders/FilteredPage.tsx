/*
 * Lays out a list page together with the sheet that filters it. The caller's hook owns the filter:
 * the fields write to its draft, and the caller decides what the applied filter lets through. The
 * one piece of state kept here is whether the day picker is open.
 */
import { type ComponentProps, type ReactNode, useState } from 'react';
import { readAmount } from '@/bank/amounts';
import { dateOf, readDay } from '@/bank/calendar';
import { addAmountSeprator, toFaDigit } from '@/bank/digits';
import { dayText } from '@/bank/periods';
import { DatePicker } from '@/commons/components/DatePicker';
import { FilterList } from '@/commons/components/FilterList';
import type { FilterState } from '@/commons/helpers/useFilter';
import { BackHeader } from '@/commons/ktv/BackHeader';
import { ChoiceField } from '@/commons/ktv/ChoiceField';
import { FloatIcon } from '@/commons/ktv/FloatIcon';
import { Screen } from '@/commons/ktv/Screen';
import { useTranslation } from '@/i18n';
import { useAppNavigation } from '@/state/navigation';

type Props = {
  title: string;
  /**
   * Just these two criteria are needed here; a caller's filter may hold more and draws the inputs
   * for them through `fields`.
   */
  filter: FilterState<{ filteredDate: string; amount: string }>;
  /**
   * Callers pass false while their list is loading, which disables the button that opens the
   * sheet.
   */
  canFilter: boolean;
  /** They stand above the date and the amount, which every filter has. */
  fields: ReactNode;
  dateLabel: string;
  days: Pick<ComponentProps<typeof DatePicker>, 'startYear' | 'endYear' | 'isToday'>;
  /**
   * The list itself. It comes before the button and the sheet, so that these are drawn over it
   * where they overlap.
   */
  children: ReactNode;
};

/** The frame of the orders and of the payments of one: header and filter. */
export function FilteredPage(props: Props) {
  const { title, filter, canFilter, fields, dateLabel, days, children } = props;
  const { t, language } = useTranslation();
  const navigation = useAppNavigation();
  const [isPickingDay, setPickingDay] = useState(false);
  // Read from the draft, so the field shows a newly picked day before the filter is applied.
  // Without a readable day the field falls back to its placeholder.
  const day = readDay(filter.draft.filteredDate);

  return (
    <Screen>
      <BackHeader title={title} onBack={navigation.goBack} />
      {children}
      <FloatIcon badgeCount={filter.isApplied ? 1 : 0} disabled={!canFilter} onPress={filter.open} />
      <FilterList {...filter.sheet}>
        {fields}
        <ChoiceField
          placeholder={dateLabel}
          value={day && toFaDigit(dayText(dateOf(day, 'jalali', 12), language))}
          onPress={() => setPickingDay(true)}
        />
        <FilterList.FilterTextInput
          numeric
          input={addAmountSeprator(filter.draft.amount)}
          placeholder={t('CardLessCash.amount')}
          onChangeText={(amount) => filter.change({ amount })}
          reads={readAmount}
        />
        <DatePicker
          {...days}
          isOpen={isPickingDay}
          title={t('TransferScreen.pickerTitleText')}
          selectedDate={filter.draft.filteredDate}
          onSubmit={(filteredDate) => filter.change({ filteredDate })}
          onCancel={() => setPickingDay(false)}
        />
      </FilterList>
    </Screen>
  );
}
