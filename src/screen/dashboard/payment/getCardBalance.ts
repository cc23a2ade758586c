import { virtualCounterApi } from '@/api/virtualCounterApi';
import { operateAtCounter } from './counterPayment';
import { cardRow, dateRow, errorRows, referenceRow, row } from './receiptRows';

/** A balance ends on a receipt too, but stays out of the history. */
export const getCardBalance = (request: Parameters<typeof virtualCounterApi.getCardBalance>[0]) =>
  operateAtCounter({
    type: 'getDashboardCardBalance',
    name: 'Dashboard.getBalance',
    send: () => virtualCounterApi.getCardBalance(request),
    rows: (answer) => [
      dateRow(answer),
      referenceRow(answer),
      // As text, since an empty account has a balance too.
      answer.isSuccessful && row('موجودی', 'Balance', String(answer.balance ?? ''), 'Amount'),
      ...errorRows(answer),
      cardRow('شماره کارت', 'Source Card', request.pan),
    ],
  });
