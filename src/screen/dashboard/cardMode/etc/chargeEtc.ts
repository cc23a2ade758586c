/*
 * Describes the charge of a toll tag as a payment: how to send it, its name and kind, and the rows
 * of its receipt. The amount charged is read from the answer and the one asked for from the
 * request, so the receipt shows both.
 */
import type { TollTagSale } from '@/api/answers/counter';
import type { TollTagCharge } from '@/api/requests';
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

export const chargeEtc = (body: TollTagCharge): CounterPayment<CounterAnswer & Partial<TollTagSale>> => ({
  type: 'chargeEtc',
  name: 'ETC.etcTagCharge',
  historyType: 'bill',
  send: () => virtualCounterApi.chargeEtc(body),
  // A refusal leaves only the reference, the date, the card and the errors.
  rows: (answer) => [
    answer.isSuccessful && row('مبلغ شارژ برچسب', 'Amount', answer.etcAmount, 'Amount'),
    answer.isSuccessful && row('شارژ درخواست شده', 'Requested Amount', body.amount, 'Amount'),
    referenceRow(answer),
    dateRow(answer),
    cardRow('شماره کارت', 'Source Card', body.cardInfo.pan),
    ...errorRows(answer),
    answer.isSuccessful && row('سریال برچسب', 'ETC Serial', body.etcSerial),
  ],
});
