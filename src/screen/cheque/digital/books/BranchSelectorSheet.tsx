/*
 * Lets the customer pick the branch for a cheque book in a full-screen modal. The choice isn't
 * returned through navigation: it goes into the store, where the ordering page can read it, and
 * the modal then closes.
 */
import { View } from 'react-native';
import { FullScreenModal } from '@/commons/components/FullScreenModal';
import { colors } from '@/commons/ui/theme';
import { useTranslation } from '@/i18n';
import { useAppDispatch } from '@/state/hooks';
import type { PageProps } from '@/state/navigation';
import { type Branch, dashboardChequeActions } from '../../digitalChequeSlice';
import { Heading } from '../../pieces/Heading';
import { BankBranches } from '../BankBranches';

/**
 * The title names the heading inside the modal; the modal's own title is fixed. Without parameters
 * the heading is empty.
 */
type Props = PageProps<'branchSelectorSheet', { title: string }>;

/** The branch at which a book is ordered. */
export default function BranchSelectorSheet({ navigation, route }: Props) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();

  // Closing without a choice doesn't come through here, so a branch chosen earlier stays in the
  // store.
  function choose(branch: Branch) {
    dispatch(dashboardChequeActions.setBranch(branch));
    navigation.goBack();
  }

  return (
    <FullScreenModal
      title={t('common.addRequest')}
      onClose={navigation.goBack}
      hasDrawer
      navigation={navigation}
    >
      <Heading title={route.params?.title ?? ''} icon="LocationIcon" />
      <View style={{ height: 1, marginBottom: 12, backgroundColor: colors.grayLightBorder }} />
      <BankBranches onSelectBranch={choose} />
    </FullScreenModal>
  );
}
