/*
 * Provides the filter of the statement list: the test that a row must pass, and the sheet on which
 * the criteria are edited. Edits go into the draft of the shared filter state. The choices for
 * title and kind are gathered from the loaded rows, so the sheet offers what actually occurs
 * there.
 */
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { readAmount } from '@/bank/amounts';
import { addSeparator, holds } from '@/bank/digits';
import { FilterList } from '@/commons/components/FilterList';
import { SheetModalNew } from '@/commons/components/SheetModalNew';
import type { FilterState, Passes } from '@/commons/helpers/useFilter';
import { ChoiceField } from '@/commons/ktv/ChoiceField';
import { Pressable } from '@/commons/ui/Pressable';
import { Text } from '@/commons/ui/Text';
import { useTranslation } from '@/i18n';
import { DEPOSIT, type PreparedRow } from './preProcessData';

/** What is missing or empty lets every row pass. */
export type Criteria = Partial<Pick<PreparedRow, 'title' | 'type' | 'description' | 'amount'>>;

/**
 * The criteria are joined by "and": title A with amount 500 keeps just the rows that have both. An
 * amount of 0 counts as no criterion. The kind is compared with undefined instead, so a kind whose
 * value is 0 would still filter.
 */
export const matches: Passes<PreparedRow, Criteria> = (row, { title, type, description, amount }) =>
  (!title || row.title === title) &&
  (type === undefined || row.type === type) &&
  (!description || holds(row.description, description)) &&
  (!amount || row.amount === amount);

type Props = {
  filter: FilterState<Criteria>;
  /** Those loaded so far. */
  rows: PreparedRow[];
};

export function StatementFilter({ filter, rows }: Props) {
  const { t } = useTranslation();
  const { draft, change } = filter;
  // The Set keeps the order of first occurrence: titles A, B, A give A, B. Empty titles are
  // removed later by the title field, but kinds are not put through filter(Boolean), which would
  // also drop a kind of 0.
  const distinct = <Field extends 'title' | 'type'>(field: Field) => [
    ...new Set(rows.map((row) => row[field])),
  ];

  // The amount is kept in the draft without separators: addSeparator groups it for display, and
  // readAmount is given to the input for reading the typed text. As in the rows, a kind other than
  // DEPOSIT gets the withdrawal label.
  return (
    <FilterList {...filter.sheet}>
      <TransactionFilter
        placeholder={t('Statement.transactionType')}
        chosen={draft.title}
        choices={() => distinct('title').filter(Boolean)}
        titleOf={(title) => title}
        onSelect={(title) => change({ title })}
      />
      <TransactionFilter
        placeholder={t('Statement.type')}
        chosen={draft.type}
        choices={() => distinct('type')}
        titleOf={(type) => t(type === DEPOSIT ? 'Statement.chartVariz' : 'Statement.chartBardasht')}
        onSelect={(type) => change({ type })}
      />
      <FilterList.FilterTextInput
        placeholder={t('Statement.description')}
        input={draft.description}
        onChangeText={(description) => change({ description })}
      />
      <FilterList.FilterTextInput
        numeric
        placeholder={t('Statement.amount')}
        input={addSeparator(draft.amount, ',', 3)}
        onChangeText={(amount) => change({ amount })}
        reads={readAmount}
      />
    </FilterList>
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
  // A copy of the choices taken at the last opening. Rows that arrive while the sheet is open
  // don't change it.
  const [data, setData] = useState<Value[]>([]);
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <ChoiceField
        placeholder={placeholder}
        value={chosen === undefined ? undefined : titleOf(chosen)}
        icon="down-bar"
        onPress={() => {
          // Gathered anew on each opening, so pages loaded since the last one count. The values
          // must be distinct, because they serve as the React keys.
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
                // Closing the sheet in another way skips onSelect, so the former choice stays.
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
