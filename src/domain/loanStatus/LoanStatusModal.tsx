/*
 * Frames the loan status in a full-screen modal, with a spinner in its place while the amount is
 * loading. It sends no request and only reads the store; closing and the button both go back.
 */
import { FullScreenModal } from '@/commons/components/FullScreenModal';
import { Button } from '@/commons/ui/Button';
import { Spinner } from '@/commons/ui/Spinner';
import { colors } from '@/commons/ui/theme';
import { useTranslation } from '@/i18n';
import { useAppSelector } from '@/state/hooks';
import type { PageProps } from '@/state/navigation';
import { LoanStatus } from './LoanStatus';

/** How the loan stands that the transfer form is to pay. */
export default function LoanStatusModal({ navigation }: PageProps<'LoanStatusModal'>) {
  const { t } = useTranslation();
  // The flag comes from the transfer form's slice, since `loan2` holds no loading state.
  const isLoading = useAppSelector(({ transferMoney }) => transferMoney.loading.amount);
  const close = () => navigation.goBack();

  return (
    <FullScreenModal title={t('loan.loanStatus')} onClose={close} scrollY>
      {isLoading ? <Spinner size="small" style={{ margin: 24 }} /> : <LoanStatus />}
      <Button
        buttonText={t('common.goBack')}
        color={colors.orangeTheme}
        onPress={close}
        style={{ marginVertical: 16 }}
      />
    </FullScreenModal>
  );
}
