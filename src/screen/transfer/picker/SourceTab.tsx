/*
 * Lists the customer's own accounts or cards and stores the pressed one as the source of the
 * transfer. The rows come from the store, pass through findSources for the destination and then
 * through findHits for the search term. Loading starts on opening if there are no rows, and again
 * from the update box. The slice's loading and listError decide which messages stand under the
 * rows.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { EmptyState } from '@/commons/components/EmptyState';
import { UpdateBox } from '@/commons/components/UpdateBox';
import { useOnOpen } from '@/commons/helpers/useOnOpen';
import { PickerCardBox } from '@/domain/pickers/PickerCardBox';
import { pickerActions, type SourceType, type TransferDestination } from '@/domain/pickers/pickerSlice';
import { accountActions } from '@/domain/records/accountSlice';
import { cardActions } from '@/domain/records/cardSlice';
import type { AccountDto, CardModel } from '@/domain/records/records';
import { useTranslation } from '@/i18n';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { findHits, PickerSearch } from './PickerSearch';
import { findSources } from './sourceRules';

/**
 * Account fields are optional here and owner is added, so that one row layout and one list of
 * search fields serve both kinds.
 */
type Source = (AccountDto | CardModel) &
  Partial<Pick<AccountDto, 'owners' | 'hasAccessToGetBalance'>> & {
    owner?: string;
  };

const SEARCH_FIELDS = ['number', 'name', 'owners.fullName', 'owner', 'category.name'] as const;

/**
 * `as const` keeps the icon names and text keys as literals instead of plain strings. Each load
 * builds its action anew when called.
 */
const kinds = {
  account: {
    icon: 'DOCUMENT',
    placeholder: 'transferMoney.fullNameAndAccountNumber',
    emptyText: 'transferMoney.noActiveAccountFoundByDestination',
    load: () => accountActions.setUserAccounts([], { sagas: true }),
  },
  card: {
    icon: 'BANK_LOGO',
    placeholder: 'transferMoney.fullNameAndCardNumber',
    emptyText: 'transferMoney.noActiveCardFoundByDestination',
    load: () => cardActions.setUserCards([], { sagas: true }),
  },
} as const;

type Props = { type: SourceType; destination?: TransferDestination; onPicked: () => void };

/** The customer's accounts, or cards, that may pay. */
export function SourceTab({ type, destination, onPicked }: Props) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { icon, placeholder, emptyText, load } = kinds[type];
  const own = useAppSelector(({ account, card }): Source[] =>
    type === 'account' ? account.accounts : card.userCards,
  );
  // The type doubles as the name of the store slice: 'account' reads state.account, 'card' reads
  // state.card. Renaming one without the other breaks this lookup.
  const { loading, listError } = useAppSelector((state) => state[type]);
  const [term, setTerm] = useState('');

  useOnOpen(() => {
    // Rows that are there already are not asked for again, nor is a load that is under way
    // doubled. Renewing a filled list is left to the update box.
    if (!own.length && !loading) dispatch(load());
  });

  // The destination narrows the list before the search does, so no term can bring back a row that
  // findSources left out.
  const shown = findHits(findSources(own, type, destination), term, SEARCH_FIELDS);
  // After a failed load an empty list says nothing about what the customer has, so only the error
  // is shown. If 3 accounts are loaded and none fits, the empty text appears even beside an error.
  const isEmpty = !shown.length && (own.length > 0 || !listError);

  return (
    <View style={{ flex: 1 }}>
      <PickerSearch term={term} onChange={setTerm} placeholder={t(placeholder)} style={styles.search} />
      <ScrollView
        contentContainerStyle={styles.list}
        keyboardDismissMode="on-drag"
        keyboardShouldPersistTaps="handled"
      >
        {shown.map((item) => (
          <PickerCardBox
            // A list that is loaded anew comes without balances: its rows begin closed again.
            key={`${item.id} ${loading}`}
            title={item.category?.name ?? ''}
            subtitle={type === 'account' ? item.name : undefined}
            value={item.number}
            icon={icon}
            type={type}
            entity={item}
            showBalance
            showRefreshBalance={type === 'card' || item.hasAccessToGetBalance}
            onPress={(picked) => {
              // The source is stored before onPicked closes the page. identityType and tabKey come
              // after the spread, so they win over fields of the same name in picked.
              dispatch(
                pickerActions.setSelectedTransferSource({ ...picked, identityType: 'source', tabKey: type }),
              );
              onPicked();
            }}
          />
        ))}
        {isEmpty && !loading && <EmptyState description={t(term ? 'common.noResultFound' : emptyText)} />}
        {/* Also under the rows that an earlier load has brought. */}
        {Boolean(listError) && !loading && (
          <EmptyState title={t('common.listNotLoaded')} description={listError} />
        )}
        <UpdateBox
          description={t('dashboard.other.updateList')}
          loading={loading}
          onPress={() => dispatch(load())}
        />
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  search: { margin: 16, marginBottom: 8 },
  list: { padding: 16, paddingTop: 8, gap: 10 },
});
