import { virtualCounterApi } from '@/api/virtualCounterApi';
import type { SavedCard } from '@/domain/counter/dashboardSlice';
import { expirationDateOf } from '@/domain/pin/dynamicPin';
import type { CounterPayment } from '../../payment/counterPayment';
import {
  type CounterAnswer,
  cardRow,
  dateRow,
  errorRows,
  referenceRow,
  row,
} from '../../payment/receiptRows';

/** A transfer as it was checked, with what the bank said of its destination. */
export type TransferBody = {
  userCardId: number;
  sourcePass: string;
  type: string;
  source: SavedCard;
  amount: string;
  dist: string;
  distOwner: string;
  distName?: string;
  distFamily?: string;
  TransferInfo?: string;
  InquiryTransactionId?: string;
  cvv2: string;
};

/** The same for the inquiry and for the transfer. */
export const cardInfoOf = ({
  source,
  cvv2,
  sourcePass,
}: Pick<TransferBody, 'source' | 'cvv2' | 'sourcePass'>) => ({
  pan: source.cardNumber,
  cvv2,
  expirationDate: expirationDateOf(source.expYear, source.expMonth),
  pin2: sourcePass,
  oTPPassword: '',
});

export const transferCardMoney = (body: TransferBody): CounterPayment<CounterAnswer> => ({
  type: 'transfer',
  name: 'transferMoney.cardToCardTransfer',
  historyType: 'card2card',
  send: () =>
    virtualCounterApi.doCardTransfer(
      body.source.cardNumber,
      body.dist,
      body.amount,
      body.userCardId,
      body.TransferInfo,
      body.InquiryTransactionId,
      cardInfoOf(body),
      body.distName,
      body.distFamily,
    ),
  rows: (answer) => [
    dateRow(answer),
    referenceRow(answer),
    answer.isSuccessful && row('مبلغ', 'Amount', body.amount, 'Amount'),
    answer.isSuccessful && cardRow('کارت مقصد', 'Destination Card', body.dist),
    cardRow('کارت مبدا', 'Source Card', body.source.cardNumber),
    ...errorRows(answer),
    // The name that was confirmed: put together from its parts, it may say the last name twice.
    answer.isSuccessful && row('صاحب کارت مقصد', 'Destination Card Owner', body.distOwner),
  ],
});
