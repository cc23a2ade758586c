/*
 * Checks how the bank's answer about one cartable item becomes the detail that the pages show, for
 * single items, batches and refusals, and how a workflow's description is worded. The bank call is
 * replaced by a spy, so each detail test first sets its answer and then reads it through
 * `getCartableDetail`.
 */
import { bankApi } from '@/api/bankApi';
import { workFlowDescriptionGen } from '@/domain/operation/workFlowDescription';
import { resourcesI18n } from '@/i18n';
import { getCartableDetail } from './helpers';

/**
 * `body` is spread last, so a test can override `isSuccessful`, as the refusal does.
 */
const answer = (body: object) =>
  jest
    .spyOn(bankApi, 'getDashboardDetail')
    .mockResolvedValue({ data: { isSuccessful: true, ...body } } as never);

const item = { serviceName: 'Transfer', accountNumber: '12', keyValues: [] };
const column = (header: string, type = '') => ({ header, type });

test('a single transaction', async () => {
  // The key `SayyadId` stands twice on purpose: the first match wins, so `sayyadId` is 'first'.
  const keyValues = [
    { key: 'Amount', value: 5 },
    { key: 'SayyadId', value: 'first' },
    { key: 'SayyadId', value: 'second' },
  ];
  answer({ ...item, keyValues, tbs: 'data' });
  expect(await getCartableDetail(7, 'Pichak')).toEqual({
    ...item,
    serviceKey: 'Pichak',
    keyValues,
    isBatch: false,
    batchDetails: [],
    sayyadId: 'first',
    tbs: 'data',
  });
});

const headers = [column('To'), column('Amount', 'Amount'), column('Id')];

// Cells are matched to headers by position. Without a fourth header the reason has neither label
// nor type; with one, an empty cell still becomes null but keeps its label.
test.each([
  ['no column for the reason', headers, ['34', 5, 8], { value: null, label: null, type: null }],
  [
    'no reason',
    [...headers, column('Reason')],
    ['34', 5, 8, ''],
    { value: null, label: 'Reason : ', type: '' },
  ],
  [
    'a reason',
    [...headers, column('Reason')],
    ['34', 5, 8, 'R'],
    { value: 'R', label: 'Reason : ', type: '' },
  ],
])('a batch with %s', async (_, columns, row, reason) => {
  answer({ ...item, batchDetails: { headers: columns, rows: [row] } });
  const { isBatch, batchDetails } = await getCartableDetail(7, 'BatchTransferMoney');
  expect(isBatch).toBe(true);
  expect(batchDetails).toEqual([
    {
      dest: { value: '34', label: 'To : ', type: '' },
      amount: { value: 5, label: 'Amount : ', type: 'Amount' },
      transactionId: { value: 8, label: 'Id : ', type: '' },
      reason,
    },
  ]);
});

test('a batch is still one where the bank leaves its empty lists out', async () => {
  // An empty object is still truthy, which is all that `isBatch` looks at.
  answer({ ...item, keyValues: null, batchDetails: {} });
  expect(await getCartableDetail(7, 'BatchTransferMoney')).toMatchObject({
    keyValues: [],
    isBatch: true,
    batchDetails: [],
  });
});

test('a refusal fails with the words of the bank', async () => {
  answer({ isSuccessful: false, message: 'No' });
  await expect(getCartableDetail(7, 'Pichak')).rejects.toBe('No');
});

// The first expectation needs the initial language, so it must come before the switch to English.
test('says what waits for signatures, in words when the type is unknown', async () => {
  expect(workFlowDescriptionGen(50)).toMatch(/^عملیات انسداد کارت طبق جریان کاری/);
  await resourcesI18n.changeLanguage('en');
  expect(workFlowDescriptionGen(50)).toMatch(/^Block Card transaction was added/);
  expect(workFlowDescriptionGen(999)).toMatch(/^The transaction was added/);
});
