/*
 * Tests statements through the same requests that a customer sends: paging, totals, filters, the
 * kept list of latest transactions, and access to accounts and loans. Each request merges its own
 * fields over a set of defaults. The bank's clock stands still and its state is reset before each
 * test, so the expected counts and balances don't depend on the day or on a transfer made by
 * another test.
 */
import { createBank } from './bank';
import { balanceOf, move } from './books/transactions';
import { customer } from './visitor';

const bank = createBank({ now: () => new Date('2024-05-04T10:00:00Z') });
const all = {
  pan: '1234567890',
  isAccountInvoice: true,
  transactionType: 'AccountTotalStatement',
  pageCount: 5000,
  orderByAscending: true,
  showDebit: true,
  showCredit: true,
};

const statement = async (body: object, username = 'demo', company = '') =>
  (await customer(bank, username, company))('Statement/GetFilteredStatement', { ...all, ...body });

beforeEach(bank.reset);

test('a long statement ends on the balance, and its totals cover all pages', async () => {
  // `startIndex` counts from 0 and rows from 1, so index 1000 leaves just row 1001, although eight
  // are asked for. In ascending order that is the newest row.
  const last = await statement({ pan: '2400420019', startIndex: 1000, pageCount: 8 }, 'company', '42');
  const balance = Number(balanceOf(bank, '2400420019'));
  expect(last.invoiceItems).toMatchObject([{ rowNumber: 1001, balanceAfterTransaction: balance }]);
  // This holds only if the totals include the thousand rows before this page.
  expect(last.totalCreditAmount - last.totalDebitAmount).toBe(balance);
});

// Fields not named in a case come from `all`. The two Satna cases show that the bank filter can
// both find a row and exclude everything.
test.each([
  [{ count: 3 }, 3],
  [{ startDate: '2024-05-02T10:30:00.000Z', endDate: '2024-05-02T16:29:00.000Z' }, 1],
  [{ transactionType: 'SatnaReport', orderType: 2, bankId: 54, stateId: 11 }, 1],
  [{ transactionType: 'SatnaReport', orderType: 2, bankId: 12 }, 0],
  [{ transactionType: 'InstantPaymentStatement' }, 2],
  [{ pan: '9900111234567896', isAccountInvoice: false, transactionType: 'PurchaseVoucherStatement' }, 5],
])('%j holds %i rows', async (body, count) => {
  expect((await statement(body)).invoiceItems).toHaveLength(count);
});

test('the latest transactions stay the same on all pages, until they are asked for anew', async () => {
  const ask = await customer(bank, 'demo');
  const page = async (startIndex: number, clearCache: boolean) => {
    // `count` limits the list to the latest four, and `pageCount` splits these into two pages.
    const body = { ...all, count: 4, pageCount: 2, startIndex, clearCache };
    const { invoiceItems } = await ask('Statement/GetFilteredStatement', body);
    return invoiceItems.map(
      ({ balanceAfterTransaction }: Record<string, unknown>) => balanceAfterTransaction,
    );
  };
  // The first page has to be asked for first, since its `clearCache` renews the list from which
  // the second is cut.
  const latest = [...(await page(0, true)), ...(await page(2, false))];
  const title = { fa: 'خرید', en: 'Purchase' };
  move(bank, { from: all.pan, to: 'shops', amount: 1n, service: 'AccountTransferMoney', title });
  expect([...(await page(0, false)), ...(await page(2, false))]).toEqual(latest);
  // Balances a, b, c, d become b, c, d, d - 1: the oldest row drops out and the transfer of 1
  // joins at the end.
  expect([...(await page(0, true)), ...(await page(2, false))]).toEqual([...latest.slice(1), latest[3] - 1]);
});

test("another customer's account has no statement", async () => {
  expect(await statement({}, 'direct')).toMatchObject({ isSuccessful: false });
});

test("each of the customer's own loans has statements, also one that is listed by its card", async () => {
  const ask = await customer(bank, 'demo');
  const { statusList } = await ask('BatchLoanStatus/GetList');
  for (const { loanAocId, loanIdType } of statusList) {
    if (!loanIdType.startsWith('My')) continue;
    // A loan of type `MyCard` is looked up as a card, so the flag must go along with its id.
    const query = `aocId=${loanAocId}&isCard=${loanIdType === 'MyCard'}`;
    const { statementTypes } = await ask(`Statement/GetAllowedStatementTypes?${query}`);
    expect(statementTypes).not.toHaveLength(0);
  }
});
