/*
 * Lets the user search the branches and hands the chosen one to the page that opened this one.
 * `useBranches` supplies the rows and `searchBranches` filters and ranks them.
 */
import { StyleSheet } from 'react-native';
import type { BankBranch } from '@/api/answers/branches';
import { SearchPage } from '@/commons/ktv/SearchPage';
import { cardShadowStyle, colors } from '@/commons/ui/theme';
import { useTranslation } from '@/i18n';
import type { PageProps } from '@/state/navigation';
import { selectBranches } from '@/state/selectors';
import { SearchListItem } from './SearchListItem';
import { searchBranches } from './searchBranches';
import { useBranches } from './useBranches';

type Props = PageProps<'branchesList', { onSelect: (branch: BankBranch) => void }>;

/** Picks a branch: from the list at hand, while the bank is asked for a fresh one. */
export default function BranchesList({ navigation, route }: Props) {
  const { t } = useTranslation();
  // `isWaiting` ends as soon as there are rows to show. With a list already in the store that is
  // at once, even though the request is still running.
  const { branches, isWaiting } = useBranches(selectBranches);

  const choose = (branch: BankBranch) => {
    // The callback gets the branch before the page closes. Without params the choice merely closes
    // the page.
    route.params?.onSelect?.(branch);
    navigation.goBack();
  };

  // Each row is a card of its own, so all of them get `isLast` and none draws a dividing line.
  return (
    <SearchPage
      title={t('ChequeScreen.branchesList')}
      onBack={navigation.goBack}
      items={branches}
      search={searchBranches}
      isLoading={isWaiting}
      renderItem={(branch) => <SearchListItem item={branch} onSelect={choose} isLast style={styles.card} />}
    />
  );
}

const styles = StyleSheet.create({
  card: { ...cardShadowStyle, borderRadius: 3, backgroundColor: colors.white },
});
