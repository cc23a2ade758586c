/*
 * Lists the saved destinations of one kind, with the form for a new one above them and the search
 * field below. The entries come in already filtered by the source; the search term narrows them
 * here, and the hits feed the list. A pick is dispatched and then reported to the parent, while a
 * removal waits in local state for the customer's confirmation. Loading and removing go through
 * the picker's actions, and the changed entries return as props.
 */
import { useMemo, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { BankUtilities } from '@/bank/bankUtilities';
import { cardNumberIsLoan } from '@/bank/destinationKinds';
import { asText, truncateLongerThan } from '@/bank/digits';
import { EmptyState } from '@/commons/components/EmptyState';
import { Header } from '@/commons/components/Header';
import { UpdateBox } from '@/commons/components/UpdateBox';
import { ModalMessage } from '@/commons/ktv/ModalMessage';
import { PickerCardBox } from '@/domain/pickers/PickerCardBox';
import { type DestinationType, pickerActions, selectIsDestinationCalled } from '@/domain/pickers/pickerSlice';
import { isOwnEntry } from '@/domain/pickers/savedEntries';
import { isLoanAccount } from '@/domain/records/records';
import { resourcesI18n, useTranslation } from '@/i18n';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { AddCardAccountIban } from './AddCardAccountIban';
import { chooseDestination } from './chooseDestination';
import { destinationTexts } from './destinationTexts';
import type { DestinationEntry } from './includedDestinations';
import { findHits, PickerSearch } from './PickerSearch';

/**
 * Paths into an entry: the dotted ones reach the person it belongs to, so a family name or mobile
 * number finds all that person's entries.
 */
const SEARCH_FIELDS = [
  'number',
  'name',
  'parent.name',
  'parent.family',
  'parent.email',
  'parent.mobileNumber',
] as const;

type Props = { type: DestinationType; entries: DestinationEntry[]; onPicked: () => void };

/** The form for a new destination of one kind, over the saved ones. */
export function DestinationTab({ type, entries, onPicked }: Props) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const texts = destinationTexts[type];
  const loading = useAppSelector(({ picker }) => picker.loading);
  const isLoaded = useAppSelector(selectIsDestinationCalled);
  const [term, setTerm] = useState('');
  // The entry whose removal is being asked about; while it is set, the question is open.
  const [toRemove, setToRemove] = useState<DestinationEntry>();
  const shown = useMemo(() => findHits(entries, term, SEARCH_FIELDS), [entries, term]);

  const reload = () => dispatch(pickerActions.setDestinations({ reload: true }, { sagas: true }));
  // The entry is named by its person's id together with its own. The question closes at once and
  // doesn't wait for the bank, so a refusal has to be reported elsewhere.
  const remove = () => {
    if (toRemove)
      dispatch(pickerActions.removeDestination({ type, id: toRemove.parent.id, subItemId: toRemove.id }));
    setToRemove(undefined);
  };

  // While a term is typed, the form is hidden and not unmounted, so a half-entered number survives
  // a search. The header is passed as an element for a similar reason: a component function
  // written inline would be a new type at each render and would remount the form. The empty text
  // waits for `isLoaded`, so a list that was never fetched isn't called empty.
  return (
    <View style={{ flex: 1 }}>
      <FlatList
        data={shown}
        // All own entries have the same id.
        keyExtractor={({ id, number }, index) => `${id}_${number}_${index}`}
        renderItem={({ item }) => (
          <View style={styles.row}>
            <PickerCardBox
              title={titleOf(type, item)}
              value={item.number && type === 'iban' ? `IR${item.number}` : asText(item.number)}
              icon={type === 'account' ? 'DOCUMENT' : 'BANK_LOGO'}
              type={type}
              entity={item}
              showRemove={!isOwnEntry(item)}
              onRemove={setToRemove}
              onPress={(picked) => {
                // The choice is dispatched before `onPicked`, which closes the picker.
                dispatch(chooseDestination(picked));
                onPicked();
              }}
            />
          </View>
        )}
        ListHeaderComponent={
          // Over the keyboard there is no room for both the form and the hits.
          <View style={{ display: term ? 'none' : 'flex' }}>
            <Header
              title={t(texts.list)}
              item={<AddCardAccountIban type={type} onContinuePressed={onPicked} />}
            />
          </View>
        }
        ListFooterComponent={
          <View style={styles.footer}>
            {isLoaded && !shown.length && (
              <EmptyState description={t(term ? 'common.noResultFound' : texts.empty)} />
            )}
            <UpdateBox description={t(texts.reload)} loading={loading} onPress={reload} />
            {type === 'iban' && (
              <UpdateBox description={t('dashboard.other.updateList')} loading={loading} onPress={reload} />
            )}
          </View>
        }
        initialNumToRender={12}
        maxToRenderPerBatch={12}
        windowSize={7}
        keyboardShouldPersistTaps="handled"
      />
      <PickerSearch term={term} onChange={setTerm} placeholder={t(texts.search)} style={styles.search} />
      <ModalMessage
        isModalVisible={!!toRemove}
        type="confirm"
        message={t(texts.remove)}
        onPressYes={remove}
        onPressNo={() => setToRemove(undefined)}
      />
    </View>
  );
}

/**
 * Builds the title of a saved entry. It is a plain function and not a component, so it takes its
 * texts from `resourcesI18n` instead of the hook. `mine` is either the translated word or `false`,
 * and serves both as a label and as a condition.
 */
function titleOf(type: DestinationType, entry: DestinationEntry) {
  const { t } = resourcesI18n;
  const name = entry.name ?? '';
  const mine = isOwnEntry(entry) && t('transferMoney.mine');
  if (type === 'iban') {
    // For an own IBAN the name is cut at 24 characters and the bank at 12, because the word for
    // 'mine' needs room too. If no bank is found, the brackets are left out.
    const bank = BankUtilities.getBankFromIban(entry.number).name;
    const owner = mine ? `${mine} - ${truncateLongerThan(24, name)}` : name;
    return bank ? `${owner} (${mine ? truncateLongerThan(12, bank) : bank})` : owner;
  }
  // Of the customer's own accounts the bank tells the type: a long number alone says nothing.
  const isLoan =
    type === 'card'
      ? cardNumberIsLoan(entry.number)
      : isLoanAccount(entry) && Boolean(entry.accountTypeString || !mine);
  // Empty and false parts drop out, so no separator is left over: no `mine`, the name 'Home' and a
  // loan give 'Home - ' plus the word for a loan, and an ordinary entry gives just 'Home'. An own
  // loan account gets that word only if it has a type text.
  return [mine, name, isLoan && t('common.loan')].filter(Boolean).join(' - ');
}

const styles = StyleSheet.create({
  row: { paddingHorizontal: 16, paddingTop: 10 },
  footer: { padding: 16, paddingTop: 10, gap: 10 },
  search: { marginHorizontal: 16, marginVertical: 10 },
});
