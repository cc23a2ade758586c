/*
 * Shows one person's destinations as searchable rows, with a tab for each kind that the caller
 * passes. Its own state is the selected tab alone: rows come from `entriesOf`, and a wish to add,
 * edit or delete goes back through the callbacks together with its kind. Each row takes its
 * picture and number format from `looks`, so the page itself needs little knowledge of the kinds.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { toFaDigit } from '@/bank/digits';
import { BackHeader } from '@/commons/ktv/BackHeader';
import { Screen } from '@/commons/ktv/Screen';
import { SearchList } from '@/commons/ktv/SearchPage';
import { isolate } from '@/commons/ui/isolate';
import { Picture } from '@/commons/ui/Picture';
import { Row } from '@/commons/ui/Row';
import { Tabs } from '@/commons/ui/Tabs';
import { Text } from '@/commons/ui/Text';
import { colors, fonts } from '@/commons/ui/theme';
import { useTranslation } from '@/i18n';
import { useAppNavigation } from '@/state/navigation';
import { type Entry, type Kind, looks } from './kinds';
import { fullName, type Person, searchBy } from './persons';
import { RowMenu } from './rowActions';
import { rowStyles } from './rowStyles';

type Props<Tab extends Kind, Item extends Entry> = {
  person: Person | undefined;
  /** In reading order. */
  kinds: readonly Tab[];
  /**
   * Runs for each kind on each render, not just for the tab in view, so it should stay cheap.
   */
  entriesOf: (kind: Tab) => Item[];
  /** For a search that finds nothing, in place of the tab's own empty text. */
  noResultText?: string;
  onAdd: (kind: Tab) => void;
  onEdit: (kind: Tab, entry: Item) => void;
  onDelete: (kind: Tab, entry: Item) => void;
  /** Dialogs. */
  children?: ReactNode;
};

/**
 * Built once outside the component, so the same function serves all renders. It compares the name
 * and the stored number, not the formatted text or the loan mark that the row adds.
 */
const searchEntries = searchBy(({ name, number }: Entry) => [name, number]);

/** A person's destinations, in a tab for each kind. */
export function DestinationsPage<Tab extends Kind, Item extends Entry>({
  person,
  kinds,
  entriesOf,
  noResultText,
  onAdd,
  onEdit,
  onDelete,
  children,
}: Props<Tab, Item>) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  // Only the first render reads `kinds[0]`; a later change of `kinds` leaves the selection as it
  // is.
  const [selected, setSelected] = useState(kinds[0]);

  // The empty text depends on the term: with nothing typed it is the kind's own text, and with a
  // term it is `noResultText`, or again the kind's own text if the caller gave none.
  const tabs = kinds.map((kind) => ({
    key: kind,
    title: t(`PeopleInfo.${kind}`),
    content: (
      <SearchList
        items={entriesOf(kind)}
        search={searchEntries}
        delay={0}
        emptyText={(term) => (term && noResultText) || t(looks[kind].emptyText)}
        onAdd={() => onAdd(kind)}
        renderItem={(entry) => (
          <BankItem kind={kind} entry={entry}>
            <RowMenu
              // An open menu closes when its row gets another entry.
              key={`${entry.number} ${entry.name}`}
              onEdit={() => onEdit(kind, entry)}
              onDelete={() => onDelete(kind, entry)}
            />
          </BankItem>
        )}
      />
    ),
  }));

  // While there is no person the title is empty and the tabs are left out, but the dialogs in
  // `children` are still rendered.
  return (
    <Screen>
      <BackHeader title={fullName(person ?? {})} onBack={navigation.goBack} />
      {person && <Tabs tabs={tabs} selected={selected} onSelect={setSelected} />}
      {children}
    </Screen>
  );
}

function BankItem({ kind, entry, children }: { kind: Kind; entry: Entry; children: ReactNode }) {
  const { t } = useTranslation();
  const { number, name, isLoan } = entry;
  const { picture, inRow } = looks[kind];
  // Called even for an empty number, whereas `inRow` is called only for one that is not empty.
  // Without a logo the column keeps its width of 32, so the texts of all rows stay aligned.
  const logo = picture(number);
  return (
    <Row style={rowStyles.box}>
      <View style={styles.logo}>
        {logo && <Picture name={logo} size={32} color={kind === 'etc' ? colors.orangeTheme : undefined} />}
      </View>
      <View style={[rowStyles.face, styles.texts]}>
        <Text size={kind === 'iban' ? fonts.smallFont : undefined} color={number ? undefined : colors.red}>
          {number ? isolate(inRow(number)) : t('main.error')}
          {isLoan && ` (${t('PeopleInfo.loan')})`}
        </Text>
        <Text numberOfLines={1} color={name ? colors.grayDarker : colors.red}>
          {name ? toFaDigit(name) : t('main.error')}
        </Text>
      </View>
      {children}
    </Row>
  );
}

const styles = StyleSheet.create({
  logo: { width: 32 },
  texts: { gap: 4 },
});
