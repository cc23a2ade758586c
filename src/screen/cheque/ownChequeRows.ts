/*
 * Builds the detail rows of a receipt that the phone makes itself from the request it sent. One
 * function serves the different cheque requests, so it accepts the various spellings of a field
 * and takes the first one present. It returns the full set of rows in a fixed order, and a field
 * that the request lacks simply leaves its row without a value.
 */
import type { ReceiptRow } from '@/api/answers/transfers';
import type { AccountInfo } from '@/api/requests';
import { dayOf, writeDay } from '@/bank/calendar';
import { getDateFromString } from '@/bank/dates';
import { asText, holds, type Told } from '@/bank/digits';
import { resourcesI18n } from '@/i18n';

type Person = { idCode?: string; name?: string | null };

/** The requests about cheques spell their fields differently. */
type Request = Partial<Record<'sayyadId' | 'sayadId' | 'seriesNo' | 'serialNo' | 'dueDate', string | null>> &
  Partial<Record<'toIban' | 'holderIban' | 'letterNumber' | 'letterDate', string>> &
  Partial<Record<'amount' | 'Amount' | 'cashingAmount' | 'pageCount', Told>> &
  Partial<Record<'receivers' | 'persons' | 'guarantors', Person[]>> & {
    sourceAccountInfo?: Pick<AccountInfo, 'accountNumber'>;
  };

/** A cheque's day is Jalali in both languages. */
const dayOfCheque = (date?: string | null) =>
  date && holds(date, 'T') ? writeDay(dayOf(new Date(date), 'jalali'), 2) : getDateFromString(date);

/**
 * A person without a name, or with an empty one, is shown by the id code, so a person named A and
 * a nameless one with code 123 give "A - 123". A missing list gives an empty string.
 */
const namesOf = (persons: Person[] = []) => persons.map(({ name, idCode }) => name || idCode).join(' - ');

/** What the phone's own receipt says of a request about a cheque or a cheque book. */
export function ownChequeRows(request: Request): ReceiptRow[] {
  const { t } = resourcesI18n;
  // Without a series number the joined row has no value, even when a serial is there.
  const { seriesNo, serialNo } = request;
  // An empty `toIban` gives way to `holderIban`. The row below drops a leading IR in either case
  // and puts one back, so "ir12" and "12" both read "IR12".
  const iban = request.toIban || request.holderIban;
  return [
    { label: t('dashboard.cheque.sayyadId'), value: request.sayyadId ?? request.sayadId },
    { label: t('dashboard.cheque.serieSerial'), value: seriesNo && `${seriesNo}/${serialNo}` },
    { label: t('common.accountNumber'), value: request.sourceAccountInfo?.accountNumber },
    { label: t('dashboard.cheque.sheets'), value: request.pageCount },
    {
      label: t('dashboard.cheque.chequeAmount'),
      value: request.amount ?? request.Amount ?? request.cashingAmount,
      type: 'Amount',
    },
    { label: t('dashboard.cheque.dueDate'), value: dayOfCheque(request.dueDate) },
    { label: t('dashboard.cheque.destinationIban'), value: iban && `IR${asText(iban).replace(/^IR/i, '')}` },
    { label: t('common.receivers'), value: namesOf(request.receivers ?? request.persons) },
    { label: t('dashboard.cheque.management.GuarantorInfo'), value: namesOf(request.guarantors) },
    { label: t('dashboard.cheque.management.courtLetterNumber'), value: request.letterNumber },
    { label: t('dashboard.cheque.management.courtLetterDate'), value: getDateFromString(request.letterDate) },
  ];
}
