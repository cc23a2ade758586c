import type { ComponentProps } from 'react';
import { addCardStarSeperator } from '@/bank/digits';
import { Confirmation } from '@/domain/operation/Confirmation';
import type { SummaryRow } from '@/domain/operation/Summary';
import { showReceipt } from '@/domain/operation/showReceipt';
import { useTranslation } from '@/i18n';
import { useAppNavigation } from '@/state/navigation';
import { type CounterPayment, useCounterPayment } from './counterPayment';
import type { CounterAnswer } from './receiptRows';

type Props<Said extends CounterAnswer> = Partial<Omit<ComponentProps<typeof Confirmation<Said>>, 'send'>> & {
  /** Asked at the press. */
  payment: () => CounterPayment<Said>;
  /** It has gone out, whatever the end: the form forgets its PIN and all else. */
  onComplete?: () => void;
};

/** Nobody has logged in, so no card's number is shown whole. */
const masked = (row: SummaryRow): SummaryRow =>
  row.type === 'CardPan' ? { label: row.label, value: addCardStarSeperator(String(row.value ?? '')) } : row;

/** The last page before the counter pays. The receipt takes its place, unless `onReceipt` leads elsewhere. */
export function CounterConfirmation<Said extends CounterAnswer>({
  payment,
  onComplete,
  onReceipt,
  ...props
}: Props<Said>) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const pay = useCounterPayment();
  return (
    <Confirmation<Said>
      title={t('Dashboard.confirmTransaction')}
      buttonText={t('ConfirmScreen.confirm')}
      cancelText={t('ConfirmScreen.edit')}
      {...props}
      rows={props.rows?.map(masked)}
      send={() => pay(payment())}
      onUnknown={onComplete}
      onReceipt={(outcome) => {
        onComplete?.();
        if (onReceipt) onReceipt(outcome);
        else showReceipt(navigation);
      }}
    />
  );
}
