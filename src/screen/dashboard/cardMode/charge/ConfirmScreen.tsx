/*
 * Shows the rows of a purchase for a last look and hands the shared confirmation a function that
 * builds the payment. buyVoucher only describes that payment, so drawing this page sends nothing.
 * The clearForm that came with the route is passed on as the completion callback.
 */
import { chargeRows } from '@/domain/payees/chargeRows';
import { useTranslation } from '@/i18n';
import type { PageProps } from '@/state/navigation';
import { CounterConfirmation } from '../../payment/CounterConfirmation';
import { buyVoucher, type Purchase } from './buyVoucher';

type Props = PageProps<'dashboardConfirmVoucher', { data: Purchase; clearForm: () => void }>;

/** Sums up a top-up or a voucher, and buys it. */
export default function ConfirmScreen({ route }: Props) {
  const { t } = useTranslation();
  // Without params both names are undefined, and the page draws nothing.
  const { data, clearForm } = route.params ?? {};
  if (!data) return null;
  return (
    <CounterConfirmation
      title={t('Voucher.confirmTransaction')}
      question={t('Voucher.doYouConfirm')}
      rows={chargeRows(data)}
      cancelText={t('Voucher.back')}
      payment={() => buyVoucher(data)}
      onComplete={clearForm}
    />
  );
}
