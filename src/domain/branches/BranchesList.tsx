import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { BankBranch } from '@/api/answers/branches';
import { useOnOpen } from '@/commons/helpers/useOnOpen';
import { ListFooterComponent } from '@/commons/ktv/ListFooterComponent';
import { SearchPage } from '@/commons/ktv/SearchPage';
import { cardShadowStyle, colors } from '@/commons/ui/theme';
import { useTranslation } from '@/i18n';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import type { PageProps } from '@/state/navigation';
import { selectBranches } from '@/state/selectors';
import { getBranches } from './getBranches';
import { SearchListItem } from './SearchListItem';
import { searchBranches } from './searchBranches';

type Props = PageProps<'branchesList', { onSelect: (branch: BankBranch) => void }>;

/** Picks a branch. It shows the list that it has while it asks the bank for a fresh one. */
export default function BranchesList({ navigation, route }: Props) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const list = useAppSelector(selectBranches);
  const isLoaded = useAppSelector(({ branches }) => branches.isLoaded);
  const [isLoading, setLoading] = useState(true);

  const load = async () => {
    setLoading(true);
    // A failure shows in that there is no list afterwards.
    await dispatch(getBranches());
    setLoading(false);
  };
  useOnOpen(load);

  const choose = (branch: BankBranch) => {
    route.params?.onSelect?.(branch);
    navigation.goBack();
  };

  return (
    <SearchPage
      title={t('ChequeScreen.branchesList')}
      onBack={navigation.goBack}
      items={list}
      search={searchBranches}
      isLoading={isLoading}
      failure={isLoaded ? undefined : t('main.connectionError')}
      renderItem={(branch) => <SearchListItem item={branch} onSelect={choose} isLast style={styles.card} />}
      footer={
        isLoaded ? undefined : (
          <ListFooterComponent text={t('main.retry')} onPress={load} style={cardShadowStyle} />
        )
      }
    />
  );
}

const styles = StyleSheet.create({
  card: { ...cardShadowStyle, borderRadius: 3, backgroundColor: colors.white },
});
