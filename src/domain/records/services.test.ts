/*
 * Checks what some of the service calls send to the bank, with `fetch` mocked. Each row holds the
 * expected address, the call and, where there is one, the body; `sends` is run on each.
 */
import { type Case, fetchMock, sends } from '@/api/testing';
import { TokenManager } from '@/storage';
import { AccountServiceProvider, CardServiceProvider, DashboardServiceProvider } from './services';

beforeEach(async () => {
  await TokenManager.setToken('token');
  // A new `Response` for each request, because a body can be read only once.
  fetchMock.mockImplementation(async () => new Response('{}'));
});

const change = { cardInfo: { pan: '9900' }, ticket: 'A1', newPIN: 'x==' };
/**
 * Leaves out `isBatch`, `batchId` and `workflowId`, so its rows show what is sent instead: `false`
 * for the first, `null` for the ids.
 */
const receipt = { hasWorkflow: false, txId: 7 };

test.each<Case>([
  ['AccountList/GetAccounts?lang=fa', () => AccountServiceProvider.getUserAccounts('owner')],
  ['Account/GetInfo?lang=fa', () => AccountServiceProvider.getAccountInfo('12'), { AccountNumber: '12' }],
  ['Card/ChangeCardPIN?lang=fa', () => CardServiceProvider.changeCardPIN(change), change],
  ['SyncUserInfo?lang=fa', () => DashboardServiceProvider.syncUserInfo(), {}],
  [
    'ChangeCardPIN/GetReceiptDetails?lang=fa&isBatch=false&shouldBeSuccessful=false&hasWorkflow=false&batchId=null&txId=7&workflowId=null',
    () => CardServiceProvider.fetchChangeCardPINReceipt(receipt),
  ],
  [
    'Other/GetReceiptDetails?lang=fa&isBatch=true&shouldBeSuccessful=false&hasWorkflow=true&batchId=1&txId=null&workflowId=2',
    () =>
      CardServiceProvider.fetchChangeCardPINReceipt({
        ...{ isBatch: true, hasWorkflow: true, batchId: 1, txId: null, workflowId: 2 },
        transactionTypeString: 'Other',
      }),
  ],
  [
    'ChangeCardPin?lang=fa&isBatch=false&shouldBeSuccessful=false&hasWorkflow=false&batchId=null&txId=7&workflowId=null',
    () => CardServiceProvider.fetchChangeCardPinReceipt(receipt),
  ],
])('%s', sends);
