/*
 * Lets the user edit a draft filter by account number, state, transaction type and dates. Each
 * field reads from `draft` and writes its own part through `change`. The sheet filters nothing
 * itself: the page that owns `filter` does so with the applied one.
 */
import { digitsIn } from '@/bank/digits';
import { FilterList } from '@/commons/components/FilterList';
import type { FilterState } from '@/commons/helpers/useFilter';
import { DateRangeFields } from '@/commons/ktv/DateRangeFields';
import { useTranslation } from '@/i18n';
import type { Choice, Filter } from './filter';

type Props = { filter: FilterState<Filter>; states: Choice[]; transactionTypes: Choice[] };

export function FilterSheet({ filter, states, transactionTypes }: Props) {
  const { t } = useTranslation();
  const { draft, change } = filter;

  // Pickers deal in titles, but the filter needs the whole choice with its key. The position
  // therefore leads back into `offered`, whose order has to stay that of `pickerList`. Position 0
  // gives the choice without a key, which `passes` takes as no restriction, and position 1 gives
  // `choices[0]`.
  function picker(field: 'state' | 'transactionType', label: string, choices: Choice[]) {
    const offered = [{ title: t('Cartable.all') }, ...choices];
    return (
      <FilterList.FilterPicker
        input={draft[field]?.title ?? ''}
        placeholder={label}
        pickerTitleText={label}
        pickerList={offered.map(({ title }) => title)}
        onChangeText={(_, position) => change({ [field]: offered[position] })}
      />
    );
  }

  return (
    <FilterList {...filter.sheet}>
      <FilterList.FilterTextInput
        numeric
        input={draft.accountNumber ?? ''}
        placeholder={t('main.accountNumber')}
        maxLength={19}
        onChangeText={(text) => change({ accountNumber: digitsIn(text) })}
      />
      {picker('state', t('Cartable.state'), states)}
      {picker('transactionType', t('Cartable.filterTransactionType'), transactionTypes)}
      <DateRangeFields
        from={draft.from}
        to={draft.to}
        placeholders={[t('Reprint.dateFrom'), t('Reprint.dateTo')]}
        onChange={change}
        isStacked
      />
    </FilterList>
  );
}
