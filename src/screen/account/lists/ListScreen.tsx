/*
 * Shows the accounts or the cards of a profile, as the given `List` describes them, with loading,
 * filtering, balances and services. Rows come from the store through the description's selectors;
 * loading and filtering write there and hand nothing back to the screen. `isApplied` chooses
 * between the whole list and the filtered one. A row reports its id to open the services, the
 * screen finds the item for it, and the service picked in the modal is opened with that item.
 */
import { useState } from 'react';
import { FlatList, View } from 'react-native';
import type { Id } from '@/api/rows';
import { DotLoading } from '@/commons/components/DotLoading';
import { Toolbar } from '@/commons/components/Toolbar';
import { useFilter } from '@/commons/helpers/useFilter';
import { EmptyComponent, LoadFailure } from '@/commons/ktv/EmptyComponent';
import { FilterList } from '@/commons/ktv/FilterList';
import { FloatIcon } from '@/commons/ktv/FloatIcon';
import { ListFooterComponent } from '@/commons/ktv/ListFooterComponent';
import { Screen } from '@/commons/ktv/Screen';
import { ServicesModal } from '@/commons/ktv/ServicesModal';
import { Spinner } from '@/commons/ui/Spinner';
import { themeColors } from '@/commons/ui/theme';
import { balancesDropped } from '@/domain/records/balanceActions';
import { typeChoices } from '@/domain/records/lists/listActions';
import { isBalanceRunning } from '@/domain/records/lists/listSlice';
import type { ListedAccount, ListedCard } from '@/domain/records/records';
import { type TextKey, useTranslation } from '@/i18n';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import type { AppNavigation } from '@/state/navigation';
import type { Action } from '@/state/sliceReducer';
import type { AppThunk, RootState } from '@/store';
import type { Kind, Services } from '../serviceTiles';
import { ListItem } from './ListItem';
import { useProfileList } from './useProfileList';

/**
 * What differs between the two lists. `Item` ties the selectors, the filter and the services to
 * one kind of row, so those of cards can't be mixed into the accounts.
 */
export type List<Item> = {
  kind: Kind;
  texts: Record<'title' | 'update' | 'empty' | 'emptyFilter', TextKey>;
  /**
   * Must give the same array while the state is unchanged: a new one at each call would render the
   * screen after every dispatch.
   */
  selectItems: (state: RootState) => Item[];
  selectFiltered: (state: RootState) => Item[];
  /**
   * One text for the whole list, from which `isBalanceRunning` tells by id whether a given row is
   * loading.
   */
  selectBalanceLoading: (state: RootState) => string;
  load: () => AppThunk<Promise<unknown>>;
  /** Loads on opening even what is there already. */
  alwaysLoads: boolean;
  /**
   * Gets the whole list and not the rows on show, so a second filter doesn't merely narrow the
   * first.
   */
  filter: (items: Item[], numberTerm: string, typeTerm: string) => Action;
  getBalance: (id: Id) => AppThunk<Promise<number>>;
  services: Services<Item>;
  /** Services that aren't offered under "More". */
  hiddenServices: string[];
};

type Props<Item> = { list: List<Item>; navigation: AppNavigation };

const noTerms = { number: '', type: '' };

/** All accounts or cards of the current profile, one under the other. */
export function ListScreen<Item extends ListedAccount | ListedCard>({ list, navigation }: Props<Item>) {
  const { kind, texts, services, hiddenServices } = list;
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const items = useAppSelector(list.selectItems);
  const filtered = useAppSelector(list.selectFiltered);
  const balanceLoading = useAppSelector(list.selectBalanceLoading);
  // Whether opening needs a load: with three cards in the store it doesn't, with none it does, and
  // for accounts it does either way.
  const { loading, failure, dialog, refresh } = useProfileList(
    list.load,
    list.alwaysLoads || items.length === 0,
  );
  const filter = useFilter(noTerms);
  const { draft, isApplied } = filter;
  // Keeps the id and not the item, so that the modal follows the row as the store has it now.
  const [openServices, setOpenServices] = useState<Id>();

  const shown = isApplied ? filtered : items;
  // Looks among the rows on show: if a reload or a filter takes the row away, this is undefined
  // and the modal has nothing to show.
  const chosen = shown.find(({ id }) => id === openServices);

  // Of three services, one disabled and one hidden, a single one is left. If none is left, the
  // modal gets undefined instead of an empty list.
  const offered = chosen?.services?.filter(
    ({ key, isEnabled }) => isEnabled && !hiddenServices.includes(key),
  );
  const update = () => {
    // The update button is there only while no filter is applied, so these are just the rows on
    // show. Their balances are dropped as the reload starts, without waiting for its answer.
    dispatch(balancesDropped(items));
    refresh();
  };
  // The modal calls this for a choice, with the service's key, and for closing; anything but a
  // string only closes it.
  const handleServicesPress = (key: string | object) => {
    setOpenServices(undefined);
    // `chosen` is still the row of this render, although the id has just been cleared: the new
    // state arrives with the next render. A key without an entry in `services` does nothing.
    if (chosen && typeof key === 'string') services[key]?.open(chosen, { navigation, dispatch });
  };

  // The loading sign takes the place of the list only while there are no rows; otherwise they stay
  // and the footer shows the loading. A failure stands above the rows and silences the text for an
  // empty list, so a failed load isn't told as having no accounts or cards.
  return (
    <Screen notchBottomColor={themeColors.background}>
      <Toolbar title={t(texts.title)} navigation={navigation} onBack={navigation.goBack} />
      {loading && shown.length === 0 ? (
        kind === 'account' ? (
          <DotLoading text={t('common.loadingData')} />
        ) : (
          <Spinner style={{ flex: 1 }} />
        )
      ) : (
        <FlatList
          data={shown}
          keyExtractor={({ id }) => String(id)}
          renderItem={({ item, index }) => (
            <ListItem
              kind={kind}
              item={item}
              index={index}
              navigation={navigation}
              getBalance={list.getBalance}
              getBalanceLoading={isBalanceRunning(balanceLoading, item.id)}
              showServicesModal={setOpenServices}
            />
          )}
          initialNumToRender={2}
          // Few rows at a time: slow phones keep scrolling smoothly.
          maxToRenderPerBatch={4}
          windowSize={7}
          showsVerticalScrollIndicator={false}
          ListHeaderComponent={
            failure ? <LoadFailure text={failure} style={{ margin: 10, marginBottom: 0 }} /> : null
          }
          ListEmptyComponent={
            failure ? null : <EmptyComponent text={t(isApplied ? texts.emptyFilter : texts.empty)} />
          }
          ListFooterComponent={
            isApplied ? (
              <View style={{ height: 16 }} />
            ) : (
              <ListFooterComponent text={t(texts.update)} loading={loading} onPress={update} />
            )
          }
          // Lets the last row be scrolled out from under the filter's button.
          contentContainerStyle={{ paddingBottom: 60 }}
        />
      )}
      <FloatIcon
        icon="filter"
        disabled={loading || items.length === 0}
        badgeCount={isApplied ? 1 : 0}
        onPress={filter.open}
      />
      <ServicesModal
        isModalVisible={chosen}
        services={offered?.length ? offered : undefined}
        onCloseModal={handleServicesPress}
      />
      <FilterList
        {...filter.sheet}
        type={kind}
        itemNumberTerm={draft.number}
        itemTypeTerm={draft.type}
        itemTypeList={typeChoices(items)}
        changeItemNumberTerm={(number) => filter.change({ number })}
        changeItemTypeTerm={(type) => filter.change({ type })}
        applyFilter={() => {
          // Both steps are needed: this one is the sheet's own, the dispatch stores the matching
          // rows. Without the dispatch, an applied filter would show the rows of the one before.
          filter.sheet.applyFilter();
          dispatch(list.filter(items, draft.number, draft.type));
        }}
      />
      {dialog}
    </Screen>
  );
}
