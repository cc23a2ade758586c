/*
 * Turns a purchase into the payment that the counter's confirmation carries out: how to send it,
 * and which rows its receipt shows. A top-up and a voucher part ways here, each with its own
 * request and order of rows, while type, name and history type are common. Rows guarded by
 * isSuccessful come out falsy on a refusal, which leaves the card, the reference, the date and the
 * errors.
 */
import type { VoucherSale } from '@/api/answers/counter';
import type { CardInfo } from '@/api/requests';
import { virtualCounterApi } from '@/api/virtualCounterApi';
import { getOperatorName, operatorCode } from '@/bank/operators';
import { type Charge, chargeName } from '@/domain/payees/chargeRows';
import type { CounterPayment } from '../../payment/counterPayment';
import {
  type CounterAnswer,
  cardRow,
  dateRow,
  errorRows,
  referenceRow,
  row,
} from '../../payment/receiptRows';

/** The counter sells one voucher at a time. */
export const VOUCHER_COUNT = 1;

/** A charge with the secrets of its card. */
export type Purchase = Charge & { cardInfo: CardInfo };

/**
 * The fields of the sale may be absent, so the rows read them only from a successful answer.
 */
type Answer = CounterAnswer & Partial<VoucherSale>;

export function buyVoucher(purchase: Purchase): CounterPayment<Answer> {
  const { mobileNumber } = purchase;
  // The same text goes into the request and onto the receipt.
  const amount = String(purchase.amount);
  // The spread comes first, so this otpPassword wins over one in the purchase. The purchase itself
  // is not changed.
  const cardInfo = { ...purchase.cardInfo, otpPassword: '' };
  const voucherType = operatorCode(purchase.selectedOperator);
  const types = { type: 'voucher', name: chargeName(purchase), historyType: 'card2card' } as const;
  // This row and the next are functions, as each kind of purchase puts them at a place of its own
  // and only a successful answer needs them.
  const operatorRow = () => row('اپراتور', 'Operator', getOperatorName(voucherType));
  const amountRow = () => row('مبلغ', 'Amount', amount, 'Amount');

  if (purchase.type === 'topUp')
    return {
      ...types,
      send: () => virtualCounterApi.buyTopUpVoucher({ cardInfo, voucherType, amount, mobileNumber }),
      rows: (answer) => [
        answer.isSuccessful && amountRow(),
        referenceRow(answer),
        dateRow(answer),
        answer.isSuccessful && operatorRow(),
        answer.isSuccessful && row('شماره تلفن همراه', 'Mobile Number', mobileNumber),
        ...errorRows(answer),
        cardRow('کارت مبدا', 'Source Card', cardInfo.pan),
      ],
    };

  // Unlike a top-up, this request carries a count and names the amount voucherAmount.
  const body = { cardInfo, voucherType, voucherCount: VOUCHER_COUNT, voucherAmount: amount, mobileNumber };
  return {
    ...types,
    unknownText: 'Voucher.counterUnknown',
    acceptedText: 'Voucher.codeInHistory',
    send: () => virtualCounterApi.buyPurchaseVoucher(body),
    rows: (answer) => [
      dateRow(answer),
      referenceRow(answer),
      answer.isSuccessful && operatorRow(),
      answer.isSuccessful && row('شماره سریال', 'Voucher Serial', answer.voucherSerial),
      answer.isSuccessful && row('رمز', 'Voucher PIN', answer.voucherPIN),
      answer.isSuccessful && row('نحوه شارژ', 'Voucher Charge Method', answer.voucherChargeMethod),
      ...errorRows(answer),
      cardRow('شماره کارت', 'Source Card', cardInfo.pan),
      answer.isSuccessful && amountRow(),
    ],
  };
}
