import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { addSeparator, digitsIn } from '../../../bank/digits';
import { FilterList } from '../../../commons/components/FilterList';
import { SheetModalNew } from '../../../commons/components/SheetModalNew';
import { ChoiceField } from '../../../commons/ktv/ChoiceField';
import { FloatIcon } from '../../../commons/ktv/FloatIcon';
import { Pressable } from '../../../commons/ui/Pressable';
import { Text } from '../../../commons/ui/Text';
import { useTranslation } from '../../../i18n';
import { DEPOSIT, type PreparedRow } from './preProcessData';

/** What is missing or empty lets every row pass. */
export type Filter = Partial<Pick<PreparedRow, 'title' | 'type' | 'description' | 'amount'>>;

const matches = (row: PreparedRow, { title, type, description, amount }: Filter) =>
  (!title || row.title === title) &&
  (type === undefined || row.type === type) &&
  (!description || row.description.includes(description)) &&
  (!amount || row.amount === amount);

type Props = {
  /** Those loaded so far. */
  rows: PreparedRow[];
  haveFilter: boolean;
  /** Takes the rows that match, or nothing when the filter is removed. */
  onFilter: (filteredList?: PreparedRow[]) => void;
};

/** The floating button and its sheet, which keeps its values while it is closed. */
export function StatementFilter({ rows, haveFilter, onFilter }: Props) {
  const { t } = useTranslation();
  const [isVisible, setVisible] = useState(false);
  const [filter, setFilter] = useState<Filter>({});
  const change = (fields: Filter) => setFilter((former) => ({ ...former, ...fields }));
  const close = () => setVisible(false);
  const distinct = <Field extends 'title' | 'type'>(field: Field) => [
    ...new Set(rows.map((row) => row[field])),
  ];

  return (
    <>
      <FloatIcon disabled={!rows.length} badgeCount={haveFilter ? 1 : 0} onPress={() => setVisible(true)} />
      <FilterList
        isVisible={isVisible}
        closeModal={close}
        applyFilterDisable={Object.values(filter).every((value) => value === '')}
        applyFilter={() => {
          onFilter(rows.filter((row) => matches(row, filter)));
          close();
        }}
        removeFilter={() => {
          setFilter({});
          onFilter(undefined);
          close();
        }}
      >
        <View style={{ gap: 14, marginBottom: 28 }}>
          <TransactionFilter
            placeholder={t('Statement.transactionType')}
            chosen={filter.title}
            choices={() => distinct('title').filter(Boolean)}
            titleOf={(title) => title}
            onSelect={(title) => change({ title })}
          />
          <TransactionFilter
            placeholder={t('Statement.type')}
            chosen={filter.type}
            choices={() => distinct('type')}
            titleOf={(type) => t(type === DEPOSIT ? 'Statement.chartVariz' : 'Statement.chartBardasht')}
            onSelect={(type) => change({ type })}
          />
          <FilterList.FilterTextInput
            placeholder={t('Statement.description')}
            input={filter.description}
            onChangeText={(description) => change({ description })}
          />
          <FilterList.FilterTextInput
            numeric
            placeholder={t('Statement.amount')}
            input={addSeparator(filter.amount, ',', 3)}
            onChangeText={(text) => change({ amount: digitsIn(text) })}
          />
        </View>
      </FilterList>
    </>
  );
}

type ChoiceProps<Value> = {
  placeholder: string;
  chosen?: Value;
  /** Asked when the sheet opens, so that a new page of a long list costs nothing here. */
  choices: () => Value[];
  titleOf: (value: Value) => string;
  onSelect: (value: Value) => void;
};

/** A field for one of the titles or kinds that occur in the list. */
function TransactionFilter<Value extends string | number>({
  placeholder,
  chosen,
  choices,
  titleOf,
  onSelect,
}: ChoiceProps<Value>) {
  const [data, setData] = useState<Value[]>([]);
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <ChoiceField
        placeholder={placeholder}
        value={chosen === undefined ? undefined : titleOf(chosen)}
        icon="down-bar"
        onPress={() => {
          setData(choices());
          setOpen(true);
        }}
      />
      <SheetModalNew isOpen={isOpen} onClose={() => setOpen(false)}>
        <ScrollView style={{ maxHeight: 400 }} contentContainerStyle={{ padding: 16 }}>
          {data.map((value) => (
            <Pressable
              key={value}
              style={{ padding: 12 }}
              onPress={() => {
                onSelect(value);
                setOpen(false);
              }}
            >
              <Text>{titleOf(value)}</Text>
            </Pressable>
          ))}
        </ScrollView>
      </SheetModalNew>
    </>
  );
}
