import type { BillPayment, CardInfo } from '@/api/requests';
import { virtualCounterApi } from '@/api/virtualCounterApi';
import { getBillTypeName } from '@/bank/bills';
import { DASHBOARD_ADD_BILL_TO_LIST, DASHBOARD_DELETE_BILL } from '@/state/actionTypes';
import type { CounterPayment } from '../../payment/counterPayment';
import {
  type CounterAnswer,
  cardRow,
  dateRow,
  errorRows,
  referenceRow,
  row,
} from '../../payment/receiptRows';
import type { CounterBill } from './dashboardPayBillSlice';

export const addBillToList = (bill: CounterBill) => ({ type: DASHBOARD_ADD_BILL_TO_LIST, payload: bill });

export const deleteBill = (billId: string) => ({ type: DASHBOARD_DELETE_BILL, payload: billId });

export function payBill(body: BillPayment & { cardInfo: CardInfo }): CounterPayment<CounterAnswer> {
  const [{ billId, payId, amount }] = body.bills;
  return {
    type: 'bill',
    name: 'Bill.cardBill',
    historyType: 'bill',
    send: () => virtualCounterApi.payBillByCard(body),
    rows: (answer) => [
      answer.isSuccessful && row('مبلغ', 'Amount', amount, 'Amount'),
      referenceRow(answer),
      dateRow(answer),
      cardRow('شماره کارت', 'Card Pan', body.cardInfo.pan),
      answer.isSuccessful && row('شناسه قبض', 'Bill Id', billId),
      answer.isSuccessful && row('شناسه پرداخت', 'Pay Id', payId),
      ...errorRows(answer),
      answer.isSuccessful && row('نوع قبض', 'Bill Type', getBillTypeName(billId)),
    ],
  };
}
