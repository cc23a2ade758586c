/*
 * Shows a looked-up loan and the chosen amount for a last confirmation, then lets
 * CounterConfirmation run payLoan. Everything comes in through the route, including clearForm,
 * which empties the form on the page before once the payment completes.
 */
import type { LoanStatus } from '@/api/answers/loans';
import type { CardInfo } from '@/api/requests';
import { instalmentFields } from '@/bank/instalments';
import { instalmentRows } from '@/domain/payees/loan/instalmentRows';
import { useTranslation } from '@/i18n';
import type { PageProps } from '@/state/navigation';
import { CounterConfirmation } from '../../payment/CounterConfirmation';
import { payLoan } from './payLoanAtCounter';

type Params = {
  payInfo: { amount: string; cardInfo: CardInfo };
  desLoanInfo: LoanStatus;
  clearForm: () => void;
};

export default function LoanConfirmScreen({ route }: PageProps<'dashboardConfirmLoan', Params>) {
  const { t } = useTranslation();
  const { payInfo, desLoanInfo, clearForm } = route.params ?? {};
  // Route params may be absent, and both the rows and the payment need the loan and the paying
  // card, so without them the page stays blank.
  if (!payInfo || !desLoanInfo) return null;
  const { amount, cardInfo } = payInfo;
  return (
    <CounterConfirmation
      question={t('ConfirmScreen.requestConfirmation')}
      rows={instalmentRows(desLoanInfo, amount || '0', [
        { label: t('Loan.cardSource'), value: cardInfo.pan, type: 'CardPan' },
        { label: t('Loan.cardLoan'), value: desLoanInfo.cardNumber, type: 'CardPan' },
      ])}
      cancelText={t('Loan.back')}
      // An empty amount is the bank's to refuse.
      payment={() => payLoan({ cardInfo, ...instalmentFields(desLoanInfo, amount), amount: amount || 0 })}
      onComplete={clearForm}
    />
  );
}
