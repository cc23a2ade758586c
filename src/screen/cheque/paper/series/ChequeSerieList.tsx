/*
 * Shows the cheques of one book with a filter, a menu for each cheque and a button that loads the
 * list anew. `useLoad` brings the list, `useFilter` holds the terms, and `useChequeActions`
 * supplies both the menus and the state of an inquiry started from them. Filtering happens on the
 * loaded list, without asking the bank again. The list's own failure appears in its header, while
 * that of an inquiry opens a dialog.
 */
import { FlatList, StyleSheet, View } from 'react-native';
import type { Cheque } from '@/api/answers/cheques';
import { holds, toFaDigit } from '@/bank/digits';
import { useFilter } from '@/commons/helpers/useFilter';
import { BackHeader } from '@/commons/ktv/BackHeader';
import { DropDown } from '@/commons/ktv/DropDown';
import { EmptyComponent, LoadFailure } from '@/commons/ktv/EmptyComponent';
import { FailureDialog } from '@/commons/ktv/FailureDialog';
import { FilterList } from '@/commons/ktv/FilterList';
import { FloatIcon } from '@/commons/ktv/FloatIcon';
import { FullScreenLoading } from '@/commons/ktv/FullScreenLoading';
import { ListFooterComponent } from '@/commons/ktv/ListFooterComponent';
import { Screen } from '@/commons/ktv/Screen';
import type { MenuItem } from '@/commons/ui/Menu';
import { Row } from '@/commons/ui/Row';
import { Spinner } from '@/commons/ui/Spinner';
import { Text } from '@/commons/ui/Text';
import { cardShadowStyle, colors, fonts } from '@/commons/ui/theme';
import { ALL, typeChoices } from '@/domain/records/lists/listActions';
import type { AccountDto } from '@/domain/records/records';
import { useTranslation } from '@/i18n';
import type { PageProps } from '@/state/navigation';
import { useLoad } from '@/state/useRead';
import { getChequeSerieList } from '../reads';
import { useChequeActions } from './useChequeActions';

type Props = PageProps<'chequeSerieList', { account: AccountDto; serie: string }>;

/**
 * The filter's starting terms; their shape also serves as the type of the terms.
 */
const noTerms = { serial: '', status: '' };

/**
 * A cheque must meet both terms. Any of the `ALL` values as status lifts that condition, so serial
 * '12' with such a status is judged by the serial alone. The status is compared by its text, not
 * by `statusKey`, because the choices in the sheet are made from those texts.
 */
const filterChequeList = (cheques: Cheque[], { serial, status }: typeof noTerms) =>
  cheques.filter(
    (cheque) =>
      holds(cheque.serial, serial) && (Object.values(ALL).includes(status) || holds(cheque.status, status)),
  );

/** The cheques of one book. */
export default function ChequeSerieList({ navigation, route }: Props) {
  const { t } = useTranslation();
  const { account, serie = '' } = route.params ?? {};
  // Without an account the argument is undefined, as there is no number to ask with.
  const { answer, isLoading, failure, ask } = useLoad(
    getChequeSerieList,
    account && { accountNumber: account.number, serie },
  );
  // The whole list, before filtering. The sheet's status choices and the filter button depend on
  // it, so a filter that hides every cheque can still be opened and changed.
  const cheques = answer ?? [];
  const filter = useFilter(noTerms);
  const { actionsOf, inquiry } = useChequeActions(account, serie);

  // The key joins the serial with the place, so two entries with serial 123 become '123 0' and
  // '123 1' and don't clash. The empty text depends on the filter: it tells a book without cheques
  // from terms that match none. The update button stands below the list after a success too, not
  // just after a failure.
  return (
    <Screen>
      <BackHeader title={`${t('ChequeScreen.serieCheque')} ${toFaDigit(serie)}`} onBack={navigation.goBack} />
      {isLoading ? (
        <Spinner style={styles.filling} />
      ) : (
        <FlatList
          data={filterChequeList(cheques, filter.applied)}
          keyExtractor={({ serial }, place) => `${serial} ${place}`}
          renderItem={({ item }) => <ChequeListItem chequeItem={item} actions={actionsOf(item)} />}
          initialNumToRender={12}
          ListHeaderComponent={failure ? <LoadFailure text={failure} style={styles.failure} /> : null}
          ListEmptyComponent={
            failure ? null : (
              <EmptyComponent
                text={t(`ChequeScreen.${filter.isApplied ? 'emptyFilterWarning' : 'emptyWarning'}`)}
              />
            )
          }
          ListFooterComponent={
            <ListFooterComponent text={t('ChequeScreen.updateChequeList')} onPress={ask} />
          }
          contentContainerStyle={styles.list}
        />
      )}
      <FloatIcon badgeCount={filter.isApplied ? 1 : 0} disabled={!cheques.length} onPress={filter.open} />
      <FilterList
        type="cheque"
        {...filter.sheet}
        itemNumberTerm={filter.draft.serial}
        itemTypeTerm={filter.draft.status}
        itemTypeList={typeChoices(cheques.map(({ status }) => ({ type: status })))}
        changeItemNumberTerm={(serial) => filter.change({ serial })}
        changeItemTypeTerm={(status) => filter.change({ status })}
      />
      <FullScreenLoading loading={inquiry.isLoading} />
      <FailureDialog text={inquiry.failure} onDismiss={inquiry.dismiss} />
    </Screen>
  );
}

/**
 * Looked up by the bank's `statusKey`; a status with any other key gets the blue given in the row.
 */
const statusColors: Partial<Record<string, string>> = { PS: '#059A00', TB: colors.red };

/**
 * The menu arrives ready-made. When it is empty, the button stays in place but is greyed and
 * disabled, so the rows keep the same layout.
 */
function ChequeListItem({ chequeItem, actions }: { chequeItem: Cheque; actions: MenuItem[] }) {
  const { t, byLanguage } = useTranslation();
  const { serial, status, statusKey } = chequeItem;
  return (
    <Row style={styles.row}>
      <View style={styles.filling}>
        <Row style={styles.serial}>
          <Text color={colors.grayZambezi}>{t('ChequeScreen.chequeSeril') + byLanguage(' :', ':')}</Text>
          <Text weight="Bold">{toFaDigit(serial)}</Text>
        </Row>
        <Text size={fonts.smallFont} color={statusColors[statusKey] ?? '#1D9CE6'}>
          {status}
        </Text>
      </View>
      <DropDown
        icon="more"
        size={26}
        data={actions}
        disable={!actions.length}
        iconColor={actions.length ? undefined : colors.gray}
      />
    </Row>
  );
}

/**
 * The rows carry their own top and side margins, so the failure text repeats the same 10 to line
 * up with them.
 */
const styles = StyleSheet.create({
  list: { paddingBottom: 64 },
  failure: { marginTop: 10, marginHorizontal: 10 },
  row: {
    ...cardShadowStyle,
    minHeight: 66,
    marginTop: 10,
    marginHorizontal: 10,
    paddingHorizontal: 12,
    backgroundColor: colors.white,
  },
  serial: { gap: 6 },
  filling: { flex: 1 },
});
