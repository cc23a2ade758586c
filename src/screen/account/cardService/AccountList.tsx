/*
 * Draws a list of accounts along with its loading, failure and empty states, and offers the row
 * that the pages put into it. The page owns the accounts and the `usePageLoad` result; the list
 * displays them and calls `load` from its footer. A failure goes into the header, so accounts that
 * are already there remain visible beneath it.
 */
import type { ReactElement, ReactNode } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { displayFormatNumber } from '@/bank/bankDirectory';
import { toFaDigit } from '@/bank/digits';
import type { usePageLoad } from '@/commons/helpers/usePageLoad';
import { EmptyComponent, LoadFailure } from '@/commons/ktv/EmptyComponent';
import { ListFooterComponent } from '@/commons/ktv/ListFooterComponent';
import { isolate } from '@/commons/ui/isolate';
import { Picture } from '@/commons/ui/Picture';
import { Row } from '@/commons/ui/Row';
import { Text } from '@/commons/ui/Text';
import { colors, fonts } from '@/commons/ui/theme';
import { useTranslation } from '@/i18n';

type Props<Account> = {
  accounts: Account[];
  renderAccount: (account: Account) => ReactElement;
  /**
   * The page calls the hook and passes the whole result down, which lets it use `isLoading` for
   * its own controls too.
   */
  loading: ReturnType<typeof usePageLoad>;
  reloadText: string;
};

/** What the lists of a card's linked and addable accounts have in common. */
export function AccountList<Account extends { accountNumber: string }>(props: Props<Account>) {
  const { accounts, renderAccount, reloadText } = props;
  const { isLoading, failure, load, dialog } = props.loading;
  const { t } = useTranslation();

  // The place in the key keeps two entries with one number apart, such as '12 0' and '12 1'. The
  // empty text needs a finished load without a failure, since before that an empty list proves
  // nothing.
  return (
    <>
      <FlatList
        data={accounts}
        keyExtractor={({ accountNumber }, place) => `${accountNumber} ${place}`}
        renderItem={({ item }) => renderAccount(item)}
        ListHeaderComponent={failure ? <LoadFailure text={failure} /> : null}
        ListEmptyComponent={isLoading || failure ? null : <EmptyComponent text={t('main.emptyWarning')} />}
        ListFooterComponent={
          <ListFooterComponent text={reloadText} loading={isLoading} onPress={load} style={styles.reload} />
        }
        contentContainerStyle={styles.list}
      />
      {dialog}
    </>
  );
}

/**
 * `selected` changes just the row's colours; a tick or a menu has to come in as `children`.
 */
type RowProps = { name?: string; number: string; selected?: boolean; children: ReactNode };

/** `children` stand at the row's end. */
export const AccountRow = ({ name, number, selected, children }: RowProps) => (
  <Row style={[styles.row, selected && styles.selected]}>
    <Picture name="account" size={26} color={colors.blue} />
    <View style={styles.texts}>
      <Text align="start" numberOfLines={1} size={fonts.smallFont} color={colors.grayZambezi}>
        {toFaDigit(name)}
      </Text>
      <Text align="start" numberOfLines={1} weight="Bold" color={colors.blueDark}>
        {isolate(displayFormatNumber(number) ?? '')}
      </Text>
    </View>
    {children}
  </Row>
);

/**
 * `selected` follows `row` in the style array, so its border and background colours win. The texts
 * take the free width through `flex: 1`, which pushes the children to the end.
 */
const styles = StyleSheet.create({
  list: { padding: 16, paddingBottom: 64, gap: 10 },
  reload: { borderRadius: 8, borderWidth: 1, borderColor: colors.grayLightBorder },
  row: {
    minHeight: 68,
    paddingHorizontal: 14,
    gap: 12,
    borderRadius: 8,
    borderWidth: 1,
    borderColor: colors.grayLightBorder,
    backgroundColor: colors.white,
  },
  selected: { borderColor: colors.orangeTheme, backgroundColor: colors.lightXNewOrange },
  texts: { flex: 1, gap: 2 },
});
