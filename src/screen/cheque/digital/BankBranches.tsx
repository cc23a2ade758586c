import { useMemo, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { BranchItem } from '@/commons/components/BranchItem';
import { EmptyState } from '@/commons/components/EmptyState';
import { InputWithIcon } from '@/commons/components/InputWithIcon';
import { svgIcons } from '@/commons/components/svgIcons';
import { fuzzySearch } from '@/commons/helpers/fuzzySearch';
import { useOnOpen } from '@/commons/helpers/useOnOpen';
import { branchesDataToBeSaved } from '@/domain/branches/branchesDataToBeSaved';
import { getBranches } from '@/domain/branches/getBranches';
import { useTranslation } from '@/i18n';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import type { Branch } from '../digitalChequeSlice';

type Props = {
  onSelectBranch: (branch: Branch) => void;
  /** In place of all the bank's branches. */
  branches?: Branch[];
  searchKeys?: (keyof Branch)[];
};

const everywhere: (keyof Branch)[] = ['branchName', 'branchCode', 'address'];

/** Lets the customer find and choose a branch of the bank. */
export function BankBranches({ onSelectBranch, branches, searchKeys = everywhere }: Props) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const all = useAppSelector((state) => state.branches.list);
  useOnOpen(() => branches || all.length || dispatch(getBranches()));
  const [term, setTerm] = useState('');

  const list: Branch[] = branches ?? (all.length ? all : branchesDataToBeSaved);
  const found = useMemo(
    () => (term ? fuzzySearch(list, term, searchKeys, 0.5) : list),
    [list, term, searchKeys],
  );

  return (
    <View style={{ flex: 1, width: '100%' }}>
      <View style={{ height: '90%' }}>
        {found.length ? (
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

const styles = StyleSheet.create({ search: { position: 'absolute', bottom: 36, width: '100%' } });
