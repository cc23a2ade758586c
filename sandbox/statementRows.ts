/*
 * Converts one booked entry into the row layout of the requested statement type. The values that
 * several layouts share, such as amount, sides and description, are worked out first; then the
 * type's name selects the layout. The tests run from top to bottom and the first match returns,
 * with the general account row as the fallback.
 */
import type { StatementRow } from '@/api/answers/reports';
import { builtInBanks, builtInOrderTypes } from '@/bank/orderFilters';
import { bankCodeOf, type Entry, sideOf, stateOf } from './books/statements';
import { dateText } from './dates';
import { OWN_IBANS } from './numbers';
import type { Question } from './subject';

/** An entry in the columns of the statement that is asked for. What is unknown is empty, never null. */
export function rowOf({ bank, sent, lang }: Question, entry: Entry, rowNumber: number): StatementRow {
  const kind = sent.text('transactionType');
  const { id, isDebit, voucher } = entry;
  const [date, time] = dateText(entry.at, lang).split(' ');
  const amount = Number(entry.amount);
  // An entry fills one of the two columns and leaves 0 in the other: a debit of 500 gives [500,
  // 0].
  const [debit, credit] = isDebit ? [amount, 0] : [0, amount];
  const [payer, payee] = [sideOf(bank, entry, 'from'), sideOf(bank, entry, 'to')];
  const bankOf = (iban: string) =>
    builtInBanks(lang, OWN_IBANS).find(({ code }) => code === bankCodeOf(iban))?.name ?? '';
  const title = entry.title[lang];
  // Names the other side: the payee when money left, the payer when it came in. Empty parts drop
  // out, so a missing note leaves no dangling dash.
  const description = [title, (isDebit ? payee : payer).name, entry.note].filter(Boolean).join(' - ');
  const place = { fa: 'بانکداری الکترونیک', en: 'Electronic banking' }[lang];

  if (kind.includes('Loan'))
    return {
      loanRowNumber: rowNumber,
      effectiveDate: `${date} ${time}`,
      documentDescription: description,
      loanDebitAmount: debit,
      loanCreditAmount: credit,
      paymentLocationName: place,
    };
  if (kind.endsWith('Report')) {
    // Any report type but `PayaReport` takes the Satna texts. Of the order types, place 1 serves
    // debits and place 0 credits.
    const orderTypes = builtInOrderTypes(lang)[kind === 'PayaReport' ? 'payaTypes' : 'satnaTypes'];
    const states = orderTypes[isDebit ? 1 : 0].transactionStatuses;
    return {
      rank: rowNumber,
      statementDate: date,
      statementTime: time,
      paymentID: id,
      amount,
      debtorName: payer.name,
      debtorIbanNo: payer.iban,
      debtorBank: bankOf(payer.iban),
      creditorName: payee.name,
      creditorIbanNo: payee.iban,
      creditorBank: bankOf(payee.iban),
      satnaPayaDescription: description,
      statusDescription: states.find(({ value }) => value === stateOf(entry))?.name,
      branchCode: 1001,
      rejectReason: '',
    };
  }
  // Seconds are cut from the ISO time: "2024-05-04T10:00:09Z" gives "09". An entry without a
  // voucher falls back on its title and empty texts.
  if (kind === 'PurchaseVoucherStatement')
    return {
      valueDate: date,
      valueTimeComplete: `${time}:${entry.at.slice(17, 19)}`,
      providerName: voucher?.provider[lang] ?? '',
      voucherType: voucher?.kind[lang] ?? title,
      shortDescription: description,
      voucherSerial: voucher?.serial ?? '',
      voucherPassword: voucher?.pin ?? '',
      voucherAmount: amount,
    };
  // The bank code follows "IR" and two check digits, hence characters 4 to 6; the bank's own IBANs
  // give "099" there.
  if (kind === 'InstantPaymentStatement')
    return {
      polDate: date,
      polTime: time,
      amount,
      requesterName: payer.name,
      desAccountOwnerName: payee.name,
      desBankCode: payee.iban.slice(4, 7),
      desBankName: bankOf(payee.iban),
      destinationAccountIBAN: payee.iban,
      ipMessageId: String(id),
      transactionDescription: description,
    };
  return {
    rowNumber,
    valueDate: date,
    valueTime: time,
    requestNumber: id,
    requestLetterNumber: '',
    chequeNo: '',
    debitAmount: debit,
    creditAmount: credit,
    balanceAfterTransaction: entry.balance,
    paymentLocation: place,
    shortDescription: title,
    transactionIdentity: '',
    longDescription: description,
  };
}
