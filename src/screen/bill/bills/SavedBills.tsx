/*
 * Lists the saved bills in sections that fold, with a search field above. `useSavedBills` holds
 * the state and does the work; this page only draws it and passes presses back. Deleting takes two
 * steps: the row's button stores the bill in `billToDelete`, which opens the question, and the
 * answer either runs the deletion or clears it. A failure hides that question while its own dialog
 * is up.
 */
import { SectionList, StyleSheet } from 'react-native';
import type { SavedBill } from '@/api/answers/bills';
import { getBillTypeName, getBillTypeNameFromType, isMobileBill } from '@/bank/bills';
import { toFaDigit } from '@/bank/digits';
import { BackHeader } from '@/commons/ktv/BackHeader';
import { EmptyComponent, LoadFailure } from '@/commons/ktv/EmptyComponent';
import { FailureDialog } from '@/commons/ktv/FailureDialog';
import { ListFooterComponent } from '@/commons/ktv/ListFooterComponent';
import { ModalMessage } from '@/commons/ktv/ModalMessage';
import { Screen } from '@/commons/ktv/Screen';
import { SearchInput } from '@/commons/ktv/SearchInput';
import { Picture } from '@/commons/ui/Picture';
import { Pressable } from '@/commons/ui/Pressable';
import { Row } from '@/commons/ui/Row';
import { Text } from '@/commons/ui/Text';
import { colors, fonts } from '@/commons/ui/theme';
import { SavedBillListItem } from '@/domain/payees/bills/SavedBillListItem';
import { resourcesI18n, useTranslation } from '@/i18n';
import type { PageProps } from '@/state/navigation';
import { type SavedBillsParams, useSavedBills } from './useSavedBills';

/** The saved bills by their types, to be picked or deleted. */
export default function SavedBills({ navigation, route }: PageProps<'savedBills', SavedBillsParams>) {
  const { t } = useTranslation();
  const page = useSavedBills(route.params ?? {});
  // `loading` is the reading of the list: its failure goes above the sections, and its `load` is
  // the button at the foot, which also serves to try again.
  const { loading, lookup } = page;
  // An empty search result and an empty list need different words. The text waits until nothing is
  // loading and nothing has failed, or a failed load would look like having no bills.
  const noneFound = page.isSearching ? 'Bill.searchEmpty' : 'Bill.billListEmpty';

  // A saved bill may come without an `id`, so its key falls back to `billId`. The place is added
  // to keep repeated bills apart: two with id 7 at places 0 and 1 become "7-0" and "7-1".
  return (
    <Screen>
      <BackHeader title={t('Bill.savedBills')} onBack={navigation.goBack} />
      <SearchInput
        input={page.search}
        onChangeText={page.setSearch}
        placeholder={t(page.search ? 'main.search' : 'Bill.searchSavedBills')}
        placeholderStyle={styles.hint}
        style={styles.search}
      />
      <SectionList
        sections={page.sections}
        keyExtractor={({ id, billId }, place) => `${id ?? billId}-${place}`}
        renderSectionHeader={({ section: { key, isOpen } }) => (
          <SectionHeader billType={key} isOpen={isOpen} onPress={() => page.toggle(key)} />
        )}
        renderItem={({ item }) => (
          <SavedBillListItem
            billId={item.billId}
            {...linesOf(item)}
            onPress={() => page.choose(item)}
            onDelete={() => page.setBillToDelete(item)}
          />
        )}
        ListHeaderComponent={
          loading.failure ? <LoadFailure text={loading.failure} style={{ marginTop: 8 }} /> : null
        }
        ListEmptyComponent={
          loading.isLoading || loading.failure ? null : <EmptyComponent text={t(noneFound)} />
        }
        ListFooterComponent={
          <ListFooterComponent
            text={t('Bill.updateBillList')}
            loading={loading.isLoading}
            onPress={loading.load}
            style={styles.reload}
          />
        }
        contentContainerStyle={styles.list}
        initialNumToRender={20}
        keyboardDismissMode="on-drag"
        keyboardShouldPersistTaps="handled"
        stickySectionHeadersEnabled={false}
      />
      <ModalMessage
        type="confirm"
        // Phones show one dialog at a time: the question returns when the failure is dismissed.
        isModalVisible={Boolean(page.billToDelete) && !page.error}
        message={t('Bill.areYouSure')}
        confirmLoading={page.deleteLoading}
        onPressYes={page.confirmDeletion}
        onPressNo={() => page.setBillToDelete(undefined)}
      />
      <FailureDialog text={page.error} onDismiss={page.dismissError} />
      {loading.dialog}
      {lookup.dialog}
    </Screen>
  );
}

/**
 * Gives a row its two lines. The second is the same whether or not the customer has named the
 * bill; only the first depends on the title.
 */
function linesOf({ billId, title, mobile }: SavedBill) {
  const { t, byLanguage } = resourcesI18n;
  const type = getBillTypeName(billId);
  // A mobile bill is known by its phone number, with "-" where none was saved; any other by its
  // identifier. Without a title, the first line is the bare type for a mobile bill and a phrase
  // around the type for the rest.
  const [untitled, detail] = isMobileBill(billId)
    ? [type, mobile ? t('Bill.mobile', { id: toFaDigit(mobile) }) : '-']
    : [t('Bill.typeBills', { type }), t('Bill.id', { id: toFaDigit(billId) })];
  // The title may be in the other script, and must not turn the line round.
  const direction = byLanguage('\u200f', '\u200e');
  // The leading mark sets the direction of the whole line, and the isolating pair keeps the
  // title's own direction inside it. A title "Home" of type T reads "Home (T)", with the brackets
  // in place in either script. An empty title counts as none.
  return { title: title ? `${direction}\u2068${title}\u2069 (${type})` : untitled, detail };
}

/**
 * `billType` is the section's key, the same value that `toggle` takes; the header turns it into a
 * name only for display.
 */
type HeaderProps = { billType: string; isOpen: boolean; onPress: () => void };

/**
 * Keeps no state of its own: a press goes to the page, and the arrow and `aria-expanded` both
 * follow the `isOpen` that comes back, so what is seen and what a screen reader says agree.
 */
const SectionHeader = ({ billType, isOpen, onPress }: HeaderProps) => (
  <Pressable aria-expanded={isOpen} onPress={onPress}>
    <Row style={styles.header}>
      <Text weight="Bold" color={colors.grayZambezi}>
        {getBillTypeNameFromType(billType)}
      </Text>
      <Picture name={isOpen ? 'chevron-down' : 'chevron-left'} color={colors.grayZambezi} />
    </Row>
  </Pressable>
);

/**
 * The search field and the list both keep 16 at the sides, so their edges line up; the list's
 * padding is on its content, which leaves the scrolling area at full width.
 */
const styles = StyleSheet.create({
  search: { margin: 16, marginBottom: 4 },
  hint: { fontSize: fonts.xSmallFont },
  list: { paddingHorizontal: 16 },
  header: { minHeight: 44, paddingHorizontal: 4, justifyContent: 'space-between' },
  reload: { marginTop: 8, borderRadius: 8, borderWidth: 1, borderColor: colors.grayLightBorder },
});
