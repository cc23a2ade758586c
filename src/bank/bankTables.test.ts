/*
 * Checks the lookups of error, transaction and service texts in Persian and in English, and the
 * size of the tables behind them. Each row hands over a function instead of a finished text, so
 * that the same lookup runs once before and once after the language changes. The language is
 * shared state: a row expects Persian at its start and switches back to it at its end.
 */
import { resourcesI18n } from '@/i18n';
import { errorCodeTable, findErrorText, getErrorMsg } from './errorCodes';
import { findServiceMessage, serviceMessageTable } from './serviceMessages';
import { findTransactionName, transactionTypeTable } from './transactionTypes';

const INVESTMENT = 'Investment/Registeration';
const WITHDRAWAL_RULE = 'با توجه به قاعده برداشت امکان انجام تراکنش وجود ندارد';

// `getErrorMsg` hands back a code that it finds no text for, with its type kept: `toBe` wants the
// number 103, not "103". The code "ib9" has a text too, but only `findErrorText` gives it.
test.each([
  ['an error code', () => getErrorMsg(116), 'موجودي کافي نيست', 'Insufficient Amount'],
  ['its text', () => getErrorMsg('116'), 'موجودي کافي نيست', 'Insufficient Amount'],
  ['its text with a tail', () => getErrorMsg('116abc'), 'موجودي کافي نيست', 'Insufficient Amount'],
  ['a code of letters', () => getErrorMsg('ib9'), 'ib9', 'ib9'],
  ['an unknown code', () => getErrorMsg(103), 103, 103],
  [
    'the code of an answer',
    () => findErrorText('ib9'),
    WITHDRAWAL_RULE,
    'Transaction can not be done due to withdraw rule',
  ],
  ['an answer without a code', () => findErrorText(null), undefined, undefined],
  ['a transaction type', () => findTransactionName(50), 'انسداد کارت', 'Block Card'],
  ['an unknown type', () => findTransactionName(27), undefined, undefined],
  [
    'a service',
    () => findServiceMessage('BlockCard/Block', false),
    'خطا در انسداد کارت',
    'Requesting to block your card was unsuccessful.',
  ],
  [
    'a service without English texts',
    () => findServiceMessage(INVESTMENT, true),
    'پذیره نویسی با موفقیت انجام شد',
    'پذیره نویسی با موفقیت انجام شد',
  ],
])('finds the text for %s', async (_, find, persian, english) => {
  expect(find()).toBe(persian);
  await resourcesI18n.changeLanguage('en');
  expect(find()).toBe(english);
  await resourcesI18n.changeLanguage('fa');
});

test.each([
  ['error codes', errorCodeTable.map(({ ErrorCode }) => ErrorCode), 184],
  ['transaction types', transactionTypeTable.map(({ TransactionTypeId }) => TransactionTypeId), 102],
  ['services', serviceMessageTable.map(({ Service }) => Service), 24],
])('lists all %s, none twice', (_, keys, count) => {
  // A repeated key lowers the second number only: 24 services with one listed twice would give
  // [24, 23].
  expect([keys.length, new Set(keys).size]).toEqual([count, count]);
});
