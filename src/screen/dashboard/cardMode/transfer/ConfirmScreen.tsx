/*
 * Shows a prepared transfer for a last look and hands its payment to CounterConfirmation. Both
 * card numbers are masked in the rows, while the payment gets the body as it came.
 */
import { addCardStarSeperator } from '@/bank/digits';
import { useTranslation } from '@/i18n';
import type { PageProps } from '@/state/navigation';
import { CounterConfirmation } from '../../payment/CounterConfirmation';
import { row } from '../../payment/receiptRows';
import { type TransferBody, transferCardMoney } from './transferCardMoney';

type Props = PageProps<'dashboardCardConfirm', { body: TransferBody; onComplete: () => void }>;

export default function ConfirmScreen({ route }: Props) {
  const { t } = useTranslation();
  // The parameters may be absent. Without a body there are no rows and isReady is false, which
  // matters because the payment below casts the body without checking it.
  const { body, onComplete } = route.params ?? {};
  return (
    <CounterConfirmation
      question={t('Voucher.doYouConfirm')}
      isReady={Boolean(body)}
      rows={
        body && [
          row('نوع عملیات', 'Operation type', body.type),
          row('کارت مبدا', 'source card', addCardStarSeperator(body.source.cardNumber)),
          row('مبلغ', 'amount', body.amount, 'Amount'),
          row('کارت مقصد', 'destination card', addCardStarSeperator(body.dist)),
          row('صاحب کارت مقصد', 'destination owner', body.distOwner),
        ]
      }
      payment={() => transferCardMoney(body as TransferBody)}
      onComplete={onComplete}
    />
  );
}
