/*
 * Builds the counter payment that sends a finished registration to the bank and turns the answer
 * into a history entry and receipt rows. Entry and receipt both take their time from timeOf: the
 * entry asks for it in English and hands it to jalaliMoment, the receipt asks for it in the app's
 * language.
 */
import type { Operation } from '@/api/answers/transfers';
import { virtualCounterApi } from '@/api/virtualCounterApi';
import { readMoment } from '@/bank/dates';
import { dayAndTimeText } from '@/bank/periods';
import { findServiceMessage } from '@/bank/serviceMessages';
import { resourcesI18n } from '@/i18n';
import { jalaliMoment } from '../../history/jalaliMoment';
import type { CounterPayment } from '../../payment/counterPayment';
import { type CounterAnswer, cardRow, errorRows, referenceRow, row } from '../../payment/receiptRows';
import type { Registration } from './registration';

type Answer = CounterAnswer & Partial<Pick<Operation, 'executionDate'>>;

/** This one answer tells its time in ISO form. Any other text is finished already, and may be Jalali. */
function timeOf({ executionDate }: Answer, language: 'fa' | 'en') {
  // An answer without a date gets the present time, read anew on each call.
  if (!executionDate) return dayAndTimeText(new Date(), language);
  // A text such as 2025-03-01T10:00 passes the pattern and is parsed. One such as 1403/12/11 fails
  // it and is returned as it came, so a Jalali year is never read as a Gregorian one.
  const date = /^2\d{3}-/.test(executionDate) && readMoment(executionDate);
  return date ? dayAndTimeText(date, language) : executionDate;
}

export const payFee = (record: Registration): CounterPayment<Answer> => ({
  type: 'bill',
  name: 'Investment.registration',
  historyType: 'Investment',
  remembersRefusal: true,
  send: () => virtualCounterApi.payInvestmentFee(record),
  describe: ({ isSuccessful }) => findServiceMessage('Investment/Registeration', isSuccessful) ?? '',
  entry: (answer) => ({ name: 'Investment', dateTime: jalaliMoment(timeOf(answer, 'en')) }),
  rows: (answer) => [
    answer.isSuccessful && row('کد ملی صاحب سهام', 'National ID', record.nationalCode),
    row('مبلغ', 'Amount', record.amount, 'Amount'),
    cardRow('کارت مبدا', 'Card Pan', record.cardInfo.pan),
    referenceRow(answer),
    row('تاریخ و ساعت', 'Date and Time', timeOf(answer, resourcesI18n.language)),
    ...errorRows(answer),
  ],
});
