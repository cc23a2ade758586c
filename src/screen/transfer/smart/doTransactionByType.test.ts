/*
 * Runs every kind of transfer except card to card through the store against a mocked bank, then
 * checks what went out and what the result modal would show. The first table covers transfers that
 * succeed, and the later tests queue an upset in `bank.upsets` or break the connection before they
 * send. Between them they expect four outcomes, `done`, `failed`, `refused` and `unknown`, each
 * read from the thunk's result or from the `transferMoney` slice. All tests share one store and
 * one fetch mock, so each begins with a login and ends with `settle`.
 */
import { resourcesI18n } from '@/i18n';
import { asked, bank, fetchMock, hold, login, settle, store } from '@/screen/testing';
import { doTransactionByType } from './doTransactionByType';

type Transaction = Parameters<typeof doTransactionByType>[0];

const source = { sourceId: 111, sourceType: 'account' } as const;
const sourceAccountInfo = { accountNumber: '1204418530', accountPin: '123456', passwordType: 3 };
const body = { sourceAccountInfo, amount: '1000000', isRepetitive: false, reasonCode: 'DEBT' };
const toAccount: Transaction = {
  ...source,
  type: 'account',
  model: { ...body, destinationAccountNumber: '2017703946' },
};
/**
 * The spread `sourceAccountInfo` changes just the account number, while PIN and password type stay
 * those of the shared body. The default amount suits Paya and instant payment here; the Satna case
 * passes a larger one.
 */
const toIban = (ibanType: 'paya' | 'satna' | 'pol', amount = '1000000'): Transaction => ({
  ...source,
  type: 'iban',
  ibanType,
  model: {
    ...body,
    sourceAccountInfo: { ...sourceAccountInfo, accountNumber: '2017703946' },
    amount,
    DestinationIban: '260120000000005519204471',
  },
});
/**
 * For loans the amount is a number, whereas the other bodies carry it as a string.
 */
const loan = { destinationAccountNumber: '7700066210', amount: 1000, reasonCode: 'DEBT' };
const loanByAccount: Transaction = {
  ...source,
  type: 'accountInstallment',
  model: { ...loan, sourceAccountInfo },
};
const loanByCard: Transaction = {
  sourceId: 211,
  sourceType: 'card',
  type: 'cardInstallment',
  model: { ...loan, cardInfo: { pan: '9900113109277460', pin2: '12345' } },
};

const send = (transaction: Transaction) => store.dispatch(doTransactionByType(transaction));
const state = () => store.getState().transferMoney;

beforeEach(() => login('direct'));
afterEach(settle);

test.each([
  ['TransferMoney/Internal/DoTransfer', 'AccountTransferMoney', false, toAccount],
  ['TransferMoney/Paya/DoTransfer', 'PayaTransferMoney', true, toIban('paya')],
  ['TransferMoney/Satna/DoTransfer', 'SatnaTransferMoney', true, toIban('satna', '500000000')],
  ['InstantPayment/DoTransfer', 'InstantPayment', false, toIban('pol')],
  ['AccountInstallment/PayLoan', 'AccountInstallment', false, loanByAccount],
  ['CardInstallment/PayLoan', 'CardInstallment', false, loanByCard],
])(
  '%s takes the body as it is and ends on its receipt',
  async (path, service, payaOrSatnaWatermark, transaction) => {
    expect(await send(transaction)).toMatchObject({ end: 'done' });
    // The order of the calls matters: the transfer goes out first, and the receipt is asked for by
    // a second request.
    const [[, transfer], [receipt]] = fetchMock.mock.calls;
    expect(asked()[0]).toBe(path);
    // The parsed body must equal the whole model, so a field that is added, dropped or renamed on
    // the way fails here.
    expect(JSON.parse(String(transfer?.body))).toEqual(transaction.model);
    // The service in the receipt's address differs from the path that took the transfer:
    // `TransferMoney/Paya/DoTransfer` is followed by `PayaTransferMoney/GetReceiptDetails`.
    expect(receipt).toMatch(
      new RegExp(
        `/${service}/GetReceiptDetails\\?lang=..&isBatch=false&shouldBeSuccessful=false&hasWorkflow=false&txId=\\d+&workflowId=null$`,
      ),
    );
    expect(state()).toMatchObject({
      transactionReceiptStatus: true,
      transactionReceipt: { payaOrSatnaWatermark },
    });
  },
);

// Only null, undefined and, for transfers from an account, the rule of withdrawal mean that there
// is no receipt. So "0" and the empty string end as `failed`, with a receipt that tells of the
// failure, and "IB9" matches in either case of letters but not for a card.
test.each([
  ['no code', toAccount, null, 'refused'],
  ['the rule of withdrawal, of an account', toAccount, 'IB9', 'refused'],
  ['the rule of withdrawal, of a card', loanByCard, 'ib9', 'failed'],
  ['a numeric code', toAccount, 51, 'failed'],
  ['the code "0"', toAccount, '0', 'failed'],
  ['an empty code', toAccount, '', 'failed'],
])('a refusal with %s never shows a success', async (_, transaction, errorCode, end) => {
  // A transfer that succeeds comes first, because the refusal needs the id and type of a
  // transaction whose receipt the mocked bank can give.
  const earlier = await send(transaction);
  // The check also narrows the type, so that `answer` can be read below.
  if (earlier.end !== 'done') throw new Error('There is no receipt to point at');
  const { transactionId, transactionTypeString } = earlier.answer;
  await settle();
  bank.upsets.push({ kind: 'refusal', answer: { errorCode, transactionId, transactionTypeString } });

  expect(await send(transaction)).toMatchObject({ end });
  if (end === 'failed') expect(state().transactionReceiptStatus).toBe(false);
  else expect(state().transactionReceipt).toEqual({});
});

// Code 51 promises a receipt, but the answer has no transaction id, and in the first case no
// service name either. The outcome then falls back from `failed` to `refused`.
test.each([undefined, 'AccountTransferMoney'])(
  "a refusal whose receipt can't be read at %s keeps the bank's own reason",
  async (transactionTypeString) => {
    bank.upsets.push({
      kind: 'refusal',
      answer: { errorCode: 51, transactionTypeString, extendedMessage: 'Too low' },
    });
    expect(await send(toAccount)).toMatchObject({ end: 'refused', text: 'Too low' });
    expect(asked()).not.toContain('undefined/GetReceiptDetails');
  },
);

test("an accepted transfer whose receipt can't be read shows what was confirmed, as a success", async () => {
  // The `path` aims the upset at the receipt's request, so the transfer itself is still accepted.
  bank.upsets.push({
    kind: 'refusal',
    path: 'AccountTransferMoney/GetReceiptDetails',
    answer: { errorCode: 96 },
  });
  const row = { label: 'Amount', value: '1000000' };
  const card = { label: 'Card', value: '9900-1131-0927-7460', type: 'CardPan' } as const;
  await send({ ...toAccount, rows: [row, card] });
  expect(state().transactionReceiptStatus).toBe(true);
  // The customer's own rows stand in for the bank's receipt. A row of type `CardPan` keeps its
  // first six and last four digits, and the amount passes unchanged.
  const told = [row, { ...card, value: '9900-11**-****-7460' }];
  expect(state().transactionReceipt.keyValues).toEqual(expect.arrayContaining(told));
});

test('a broken connection leaves the outcome unknown, and no receipt', async () => {
  const answer = hold('TransferMoney/Internal/DoTransfer');
  // The promise isn't awaited yet: the request has to be under way before its connection is lost.
  const outcome = send(toAccount);
  await answer.lose();
  // The money may or may not have moved, so the outcome is neither a success nor a refusal.
  expect(await outcome).toEqual({ end: 'unknown', text: resourcesI18n.t('common.outcomeUnknown') });
  expect(state().transactionReceipt).toEqual({});
});
