import { StyleSheet } from 'react-native';
import type { BankBranch } from '@/api/answers/branches';
import { useOnOpen } from '@/commons/helpers/useOnOpen';
import { SearchPage } from '@/commons/ktv/SearchPage';
import { cardShadowStyle, colors } from '@/commons/ui/theme';
import { useTranslation } from '@/i18n';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import type { PageProps } from '@/state/navigation';
import { selectBranches } from '@/state/selectors';
import { branchesDataToBeSaved } from './branchesDataToBeSaved';
import { getBranches } from './getBranches';
import { SearchListItem } from './SearchListItem';
import { searchBranches } from './searchBranches';

type Props = PageProps<'branchesList', { onSelect: (branch: BankBranch) => void }>;

/** Picks a branch: from the list at hand, while the bank is asked for a fresh one. */
export default function BranchesList({ navigation, route }: Props) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const list = useAppSelector(selectBranches);
  useOnOpen(() => dispatch(getBranches()));

  const choose = (branch: BankBranch) => {
    route.params?.onSelect?.(branch);
    navigation.goBack();
  };

  return (
    <SearchPage
      title={t('ChequeScreen.branchesList')}
      onBack={navigation.goBack}
      items={list.length ? list : branchesDataToBeSaved}
      search={searchBranches}
      renderItem={(branch) => <SearchListItem item={branch} onSelect={choose} isLast style={styles.card} />}
    />
  );
}

const styles = StyleSheet.create({
  card: { ...cardShadowStyle, borderRadius: 3, backgroundColor: colors.white },
});
