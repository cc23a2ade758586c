/*
 * Shows the charge of a toll tag for a last look, and builds the payment when it is confirmed. All
 * the data came with the route, so the payment does not depend on the form it came from.
 */
import type { TollTagCharge } from '@/api/requests';
import { tagChargeRows } from '@/domain/payees/tags/tagCharge';
import { useTranslation } from '@/i18n';
import type { PageProps } from '@/state/navigation';
import { CounterConfirmation } from '../../payment/CounterConfirmation';
import { chargeEtc } from './chargeEtc';

type Props = PageProps<'dashboardEtcConfirm', { etcInfo: TollTagCharge; clearForm: () => void }>;

/** The form is emptied before the charge goes out, whatever becomes of it. */
export default function ConfirmScreen({ route }: Props) {
  const { t } = useTranslation();
  const { etcInfo, clearForm } = route.params ?? {};
  if (!etcInfo) return null;
  return (
    <CounterConfirmation
      question={t('ETC.requestConfirmation')}
      rows={tagChargeRows({ ...etcInfo, cardNumber: etcInfo.cardInfo.pan })}
      cancelText={t('Loan.back')}
      payment={() => {
        // The voucher's page passes clearForm as onComplete; here it runs within payment, so a
        // refused charge has to be typed again.
        clearForm?.();
        return chargeEtc(etcInfo);
      }}
    />
  );
}
