/*
 * Describes a loan instalment paid by card at the counter: the request to send and the receipt
 * rows for its answer. The amounts and card numbers come from the body that was sent, not from the
 * answer.
 */
import type { CardInfo, LoanPayment } from '@/api/requests';
import { virtualCounterApi } from '@/api/virtualCounterApi';
import type { CounterPayment } from '../../payment/counterPayment';
import {
  type CounterAnswer,
  cardRow,
  dateRow,
  errorRows,
  referenceRow,
  row,
} from '../../payment/receiptRows';

export const payLoan = (body: LoanPayment & { cardInfo: CardInfo }): CounterPayment<CounterAnswer> => ({
  type: 'payLoan',
  name: 'Loan.payLoan',
  historyType: 'loan',
  // A refused payment still shows the instalment amount, but neither the paid amount nor the two
  // cards.
  send: () => virtualCounterApi.payLoanCardInstallment(body),
  rows: (answer) => [
    answer.isSuccessful && row('مبلغ پرداخت شده', 'Amount', body.amount, 'Amount'),
    row('مبلغ قسط', 'Installment Amount', body.installmentAmount, 'Amount'),
    dateRow(answer),
    referenceRow(answer),
    answer.isSuccessful && cardRow('شماره کارت تسهیلات', 'Installment Card', body.destinationCardPan ?? ''),
    answer.isSuccessful && cardRow('کارت مبدا', 'Source Card', body.cardInfo.pan),
    ...errorRows(answer),
  ],
});
