/*
 * Serves account and card statements as pages, charts and files, and the choices for filtering
 * reports of bank transfers. The entries come from `statementOf`, which reads the filters from the
 * question. Pages and exports then share the order and the form of their rows, so a row has the
 * same number in both. The chart instead takes the entries in their original order, because it
 * needs the last balance of each day.
 */
import type { Banks, OrderTypes, Statement, StatementChart, StatementTypes } from '@/api/answers/reports';
import { builtInBanks, builtInOrderTypes } from '@/bank/orderFilters';
import { ownAccount } from '../books/accounts';
import { type Card, ownCard } from '../books/cards';
import { accountAt } from '../books/recipients';
import { type Entry, statementOf, typesOf } from '../books/statements';
import { dateText } from '../dates';
import { pdfOf, type Table, xlsxOf } from '../files';
import { OWN_IBANS } from '../numbers';
import { rowOf } from '../statementRows';
import { type CustomerQuestion, type Download, type Language, refuse, subject } from '../subject';

export const statements = subject((on) => {
  on.get<StatementTypes>('Statement/GetAllowedStatementTypes', (question) => {
    const { bank, sent, lang } = question;
    const isIt = ({ id }: { id: number }) => id === sent.number('aocId');
    // The list of loans knows a loan's card by the id of its account.
    const isItsCard = (card: Card) =>
      isIt(card) || (card.kind === 'loan' && isIt(accountAt(bank, card.account)));
    // The same `aocId` may mean a card or an account, and the flag decides where it is looked up.
    const source = sent.flag('isCard') ? ownCard(question, isItsCard) : ownAccount(question, isIt);
    return {
      statementTypes: typesOf(source).map(({ serviceKey, NameFA, NameEN }) => ({
        key: serviceKey,
        serviceKey,
        serviceName: { fa: NameFA, en: NameEN }[lang],
      })),
    };
  });

  on.post<Statement>('Statement/GetFilteredStatement', (question) => {
    const { sent } = question;
    const entries = inOrder(question);
    // `startIndex` counts from 0 and the row numbers from 1: with a start of 20 and a page of 10,
    // entries 20 to 29 are shown as rows 21 to 30.
    const start = sent.number('startIndex');
    // The totals are taken before the page is cut, so they cover the whole filtered statement and
    // stay the same from page to page.
    const [credit, debit] = [sum(deposits(entries)), sum(withdrawals(entries))];
    const isLoan = sent.text('transactionType').includes('Loan');
    return {
      invoiceItems: entries
        .slice(start, start + sent.number('pageCount'))
        .map((entry, at) => rowOf(question, entry, start + at + 1)),
      totalCreditAmount: credit,
      totalDebitAmount: debit,
      totalLoanCreditAmount: isLoan ? credit : 0,
      totalLoanDebitAmount: isLoan ? debit : 0,
    };
  });

  on.post<StatementChart>('Statement/Chart', (question) => {
    // This must not go through `inOrder`: the remaining balance of a day is read from the last
    // entry of its group, which in descending order would be the earliest one.
    const entries = statementOf(question);
    return {
      lineChart: groups(entries, ({ at }) => dateText(at, 'en', false)).map(([day, ofDay]) => ({
        date: `${day.replaceAll('/', '-')}T00:00:00`,
        totalRemain: ofDay[ofDay.length - 1].balance,
        totalDeposit: sum(deposits(ofDay)),
        totalWithdrawl: sum(withdrawals(ofDay)),
      })),
      depositPieChart: pie(deposits(entries), question.lang),
      withdrawPieChart: pie(withdrawals(entries), question.lang),
    };
  });

  // The PDF gets amounts as text, such as 50,000, while the spreadsheet below gets plain numbers
  // that can still be calculated with.
  on.post<Download>('Statement/ExportToPdf', (question) =>
    pdfOf(tableOf(question, (amount) => amount.toLocaleString('en'))),
  );
  on.post<Download>('Statement/ExportToExcel', (question) => xlsxOf(tableOf(question, (amount) => amount)));

  on.get<Banks>('SatnaPayaReport/GetBankList', ({ lang }) => ({ banks: builtInBanks(lang, OWN_IBANS) }));
  on.get<OrderTypes>('SatnaPayaReport/GetFilters', ({ sent, lang }) => ({
    orderTypes: builtInOrderTypes(lang)[sent.flag('isPaya') ? 'payaTypes' : 'satnaTypes'],
  }));
});

/**
 * `statementOf` is taken to give the oldest entry first, so without the flag the newest one leads.
 */
const inOrder = (question: CustomerQuestion) =>
  question.sent.flag('orderByAscending') ? statementOf(question) : statementOf(question).reverse();

const deposits = (entries: Entry[]) => entries.filter(({ isDebit }) => !isDebit);
const withdrawals = (entries: Entry[]) => entries.filter(({ isDebit }) => isDebit);
const sum = (entries: Entry[]) => entries.reduce((total, { amount }) => total + Number(amount), 0);

/**
 * A map keeps its keys in the order of their first use, so the groups follow the order of the
 * entries: days stay in sequence on the line chart.
 */
function groups(entries: Entry[], keyOf: (entry: Entry) => string) {
  const byKey = new Map<string, Entry[]>();
  for (const entry of entries) {
    const key = keyOf(entry);
    // `push` returns the new length, which is at least 1, so the condition holds only if the key
    // has no group yet. One expression thus both looks for the group and adds to it.
    if (!byKey.get(key)?.push(entry)) byKey.set(key, [entry]);
  }
  return [...byKey];
}

/**
 * The share is a fraction of 1, despite the name of its field: a group of 300 in a total of 1200
 * gets 0.25. Without entries there are no groups, so nothing is divided by zero.
 */
const pie = (entries: Entry[], lang: Language) =>
  groups(entries, ({ title }) => title[lang])
    .map(([title, group]) => ({ title, groupTotal: sum(group), groupPercentage: sum(group) / sum(entries) }))
    .sort((one, other) => other.groupTotal - one.groupTotal);

/** All pages, in the columns that the app names. */
function tableOf(question: CustomerQuestion, writeAmount: (amount: number) => string | number): Table {
  const { sent, lang } = question;
  const columns = sent.list('fields').filter((column) => column.text('key'));
  if (!columns.length) refuse('ستونی برای خروجی انتخاب نشده است.', 'No column is chosen for the export.');
  // A Persian head uses the title that was sent. An English one is made from the key by a space
  // before each capital that follows a small letter, so "TotalAmount" becomes "Total Amount".
  return {
    title: `${{ fa: 'بانک اولوانا - صورتحساب', en: 'Olvana Bank - Statement of' }[lang]} ${sent.text('pan')}`,
    isRtl: lang === 'fa',
    head: columns.map((column) =>
      lang === 'fa' ? column.text('title') : column.text('key').replace(/([a-z])([A-Z])/g, '$1 $2'),
    ),
    rows: inOrder(question).map((entry, at) => {
      const row = rowOf(question, entry, at + 1);
      return columns.map((column) => {
        // The app's keys may begin with a capital, but the fields of a row begin with a small
        // letter: "Balance" reads `balance`. A key that the row lacks leaves the cell empty.
        const cell = row[column.text('key').replace(/^./, (first) => first.toLowerCase())] ?? '';
        return column.text('fieldType') === 'Amount' ? writeAmount(Number(cell)) : cell;
      });
    }),
  };
}
