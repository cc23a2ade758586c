/*
 * Shows branches in a list with a search field below it, and hands the pressed one to the caller.
 * The branches are either those the caller passes or the bank's own, which come through the store
 * and are asked for when it has none. The search narrows whichever list is in use, and a spinner
 * or an empty state takes its place when there is nothing to show.
 */
import { useMemo, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { BranchItem } from '@/commons/components/BranchItem';
import { EmptyState } from '@/commons/components/EmptyState';
import { InputWithIcon } from '@/commons/components/InputWithIcon';
import { svgIcons } from '@/commons/components/svgIcons';
import { fuzzySearch } from '@/commons/helpers/fuzzySearch';
import { Spinner } from '@/commons/ui/Spinner';
import { colors } from '@/commons/ui/theme';
import { useBranches } from '@/domain/branches/useBranches';
import { useTranslation } from '@/i18n';
import { useAppSelector } from '@/state/hooks';
import type { RootState } from '@/store';
import type { Branch } from '../digitalChequeSlice';

type Props = {
  onSelectBranch: (branch: Branch) => void;
  /** In place of all the bank's branches. */
  branches?: Branch[];
  /**
   * The fields that are searched. Pass an array that stays the same between renders, or the search
   * runs again at each one.
   */
  searchKeys?: (keyof Branch)[];
};

const selectPlaces = (state: RootState) => state.branches.list;

/**
 * Kept outside the component so that the default is one and the same array, which `useMemo`
 * compares by identity.
 */
const everywhere: (keyof Branch)[] = ['branchName', 'branchCode', 'address'];

/** Lets the customer find and choose a branch of the bank. */
export function BankBranches({ onSelectBranch, branches, searchKeys = everywhere }: Props) {
  const { t } = useTranslation();
  const isMissing = useAppSelector(selectPlaces).length === 0;
  // The second argument holds back the request when the caller brought branches or the store
  // already has some.
  const all = useBranches(selectPlaces, !branches && isMissing);
  const [term, setTerm] = useState('');

  // An empty array from the caller still counts as its list: it leads to the empty state, not to
  // the bank's branches.
  const list: Branch[] = branches ?? all.branches;
  // Without a term the list passes through whole and in its own order.
  const found = useMemo(
    () => (term ? fuzzySearch(list, term, searchKeys, 0.5) : list),
    [list, term, searchKeys],
  );

  return (
    <View style={{ flex: 1, width: '100%' }}>
      <View style={{ height: '90%' }}>
        {!branches && all.isWaiting ? (
          <Spinner size="small" color={colors.orageNew} />
        ) : found.length ? (
          <FlatList
            data={found}
            keyExtractor={(_, index) => String(index)}
            keyboardShouldPersistTaps="handled"
            renderItem={({ item, index }) => (
              <BranchItem
                code={item.branchCode ?? ''}
                name={item.branchName ?? ''}
                address={item.address ?? ''}
                first={index === 0}
                last={index === found.length - 1}
                onBranchPress={() => onSelectBranch(item)}
              />
            )}
            showsVerticalScrollIndicator={false}
          />
        ) : (
          <EmptyState type="info" description={t('common.branchesNotFoundResult')} />
        )}
      </View>
      <View style={styles.search}>
        <InputWithIcon
          Suffix={svgIcons.SearchIcon}
          onChangeText={setTerm}
          placeholder={`${t('common.doSearch')}...`}
          value={term}
        />
      </View>
    </View>
  );
}

/**
 * Lies over the bottom of the page, outside the flow, so the list above keeps its 90% of the
 * height.
 */
const styles = StyleSheet.create({ search: { position: 'absolute', bottom: 36, width: '100%' } });
