/*
 * Shows the finished registration and pays for it through the shared confirmation. Without a
 * record there are no rows and the page is not ready, which is what the cast in payment leans on.
 * Afterwards it takes itself and the forms below it off the stack, so a step back from the receipt
 * does not reach them.
 */
import { useTranslation } from '@/i18n';
import type { PageProps } from '@/state/navigation';
import { CounterConfirmation } from '../../payment/CounterConfirmation';
import { payFee } from './payFee';
import type { Registration } from './registration';

type Props = PageProps<'dashbaoardInvestmentConfirm', { regParams: Registration }>;

/** This page and the three forms under it. */
const PAGES = 4;

/**
 * The four are the confirmation, the payment, the completion and the pre-registration. The terms
 * do not count, as the pre-registration replaced them.
 */
export default function ConfirmScreen({ navigation, route }: Props) {
  const { t } = useTranslation();
  const record = route.params?.regParams;
  return (
    <CounterConfirmation
      title={t('Investment.confirmTransaction')}
      cancelText={t('Investment.correctInfo')}
      isReady={Boolean(record)}
      rows={
        record && [
          { label: t('Bill.operation'), value: t('Investment.registration') },
          { label: t('Bill.sourceCard'), value: record.cardInfo.pan, type: 'CardPan' },
          { label: t('Investment.amount'), value: record.amount, type: 'Amount' },
          { label: t('Investment.stockOwnerNationalCode'), value: record.nationalCode },
        ]
      }
      payment={() => payFee(record as Registration)}
      onComplete={() => navigation.pop(PAGES)}
      onReceipt={() => navigation.navigate('receiptScreen')}
    />
  );
}
