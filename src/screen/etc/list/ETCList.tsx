/*
 * Lists the customer's toll tags with a filter, a balance on demand and a menu of services for
 * each tag. The tags and the serials whose balance is loading come from the store, while the
 * filter and the tag with the open menu are local. Loading a balance writes into the store, from
 * where it returns to the row. Choosing a service closes the menu and opens that service's page
 * for the tag.
 */
import { useState } from 'react';
import type { TollTag } from '@/api/answers/tollTags';
import { asText, codeIn, holds } from '@/bank/digits';
import { FilterList } from '@/commons/components/FilterList';
import { type Passes, useFilter, useFound } from '@/commons/helpers/useFilter';
import { BackHeader } from '@/commons/ktv/BackHeader';
import { FloatIcon } from '@/commons/ktv/FloatIcon';
import { RefreshableList } from '@/commons/ktv/RefreshableList';
import { Screen } from '@/commons/ktv/Screen';
import { ServicesModal } from '@/commons/ktv/ServicesModal';
import { useOpeningLoad } from '@/domain/asking/useOpeningLoad';
import { ALL, typeChoices } from '@/domain/records/lists/listActions';
import { useTranslation } from '@/i18n';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import type { PageProps } from '@/state/navigation';
import { selectUserEtcList } from '@/state/selectors';
import { getEtcBalance, getEtcList } from '../etcActions';
import { ETCItem } from './ETCItem';
import { etcOpDetails, servicesOf } from './etcOpDetails';

/**
 * Both the starting values of the filter and the type its criteria follow.
 */
const noCriteria = { filterEtcSerial: '', filterStatus: '' };

/**
 * Both criteria must hold. The status passes when none is chosen, when it is the word for all in
 * either language, or when it equals the tag's own. The serial needs only a part: '۰۲۲' finds
 * 1000000000022.
 */
const passes: Passes<TollTag, typeof noCriteria> = (tag, { filterEtcSerial, filterStatus }) =>
  ['', ALL.fa, ALL.en, asText(tag.status)].includes(filterStatus) &&
  holds(tag.etcSerial, codeIn(filterEtcSerial));

/** The customer's toll tags. */
export default function ETCList({ navigation }: PageProps<'etcList'>) {
  const { t, language } = useTranslation();
  const dispatch = useAppDispatch();
  const tags = useAppSelector(selectUserEtcList);
  const etcBalanceLoading = useAppSelector((state) => state.etc.etcBalanceLoading);
  const filter = useFilter(noCriteria);
  // Used below for its serials only. The rows themselves are taken from `tags`, so a balance that
  // arrives while a filter applies is shown.
  const filteredList = useFound(tags, filter, passes);
  // Undefined while the menu is closed.
  const [menuTag, setMenuTag] = useState<TollTag>();

  // `tell` is also given the outcome of each balance request, which is a text after a failure and
  // undefined otherwise.
  const { isLoading, failure, load, tell, dialog } = useOpeningLoad(() => dispatch(getEtcList()));

  // The state is emptied first, yet `menuTag` still holds the tag of this render, so the service
  // opens for the right one. A key that is no string just closes the menu, and one without an
  // entry opens nothing.
  function closeMenu(key: unknown) {
    setMenuTag(undefined);
    if (menuTag && typeof key === 'string') etcOpDetails.get(key)?.open(navigation, menuTag);
  }

  // The status choices come from all tags and not from the filtered ones; otherwise, applying one
  // status would remove the others from the picker. The place in a row's key keeps keys distinct
  // even if a serial occurs twice.
  return (
    <Screen>
      <BackHeader title={t('ETC.etc').trim()} onBack={navigation.goBack} />
      <RefreshableList
        // With their latest balances.
        data={tags.filter(({ etcSerial }) => filteredList.some((one) => one.etcSerial === etcSerial))}
        keyOf={({ etcSerial }, place) => `${etcSerial} ${place}`}
        renderItem={(tag) => (
          <ETCItem
            tag={tag}
            loadingBalance={etcBalanceLoading.includes(tag.etcSerial)}
            getItemBalance={() => dispatch(getEtcBalance(tag.etcSerial)).then(tell)}
            onMorePress={() => setMenuTag(tag)}
          />
        )}
        isLoading={isLoading}
        failure={failure}
        onRefresh={load}
        refreshText={t('ETC.updateList')}
        emptyText={t('ETC.emptyWarning')}
        contentStyle={{ paddingBottom: 80 }}
      />
      <FloatIcon disabled={isLoading} badgeCount={filter.isApplied ? '-' : 0} onPress={filter.open} />
      <FilterList {...filter.sheet}>
        <FilterList.FilterTextInput
          numeric
          input={filter.draft.filterEtcSerial}
          placeholder={t('ETC.etcSerial')}
          onChangeText={(filterEtcSerial) => filter.change({ filterEtcSerial })}
        />
        <FilterList.FilterPicker
          input={filter.draft.filterStatus}
          placeholder={t('ETC.status')}
          pickerTitleText={t('ETC.status')}
          pickerConfirmBtnText={t('ETC.choose')}
          pickerCancelBtnText={t('ETC.cancel')}
          pickerList={typeChoices(tags.map(({ status }) => ({ type: status })))}
          onChangeText={(filterStatus) => filter.change({ filterStatus })}
        />
      </FilterList>
      <ServicesModal
        isModalVisible={menuTag}
        services={menuTag ? servicesOf(menuTag, language) : []}
        onCloseModal={closeMenu}
      />
      {dialog}
    </Screen>
  );
}
