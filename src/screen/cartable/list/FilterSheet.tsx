import { useState } from 'react';
import { View } from 'react-native';
import { digitsIn } from '../../../bank/digits';
import { FilterList } from '../../../commons/components/FilterList';
import { DateRangeFields } from '../../../commons/ktv/DateRangeFields';
import { useTranslation } from '../../../i18n';
import type { Choice, Filter } from './filter';

type Props = {
  isVisible: boolean;
  states: Choice[];
  transactionTypes: Choice[];
  /** Without a filter, the former one is removed. */
  onApply: (filter?: Filter) => void;
  onClose: () => void;
};

/** What is chosen here counts once it is applied, and stays for the next opening. */
export function FilterSheet({ isVisible, states, transactionTypes, onApply, onClose }: Props) {
  const { t } = useTranslation();
  const [draft, setDraft] = useState<Filter>({});
  const change = (part: Filter) => setDraft({ ...draft, ...part });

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
    <FilterList
      isVisible={isVisible}
      applyFilterDisable={!Object.values(draft).some(Boolean)}
      applyFilter={() => onApply(draft)}
      removeFilter={() => {
        setDraft({});
        onApply();
      }}
      closeModal={onClose}
    >
      <View style={{ gap: 16, marginBottom: 32 }}>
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
      </View>
    </FilterList>
  );
}
