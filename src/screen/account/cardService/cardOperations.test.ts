/*
 * Checks the card operations against a replaced fetch: what they send, what the receipt shows when
 * the bank's own cannot be had, and what they change in the store. answerWith sets the answer to
 * the operation and, if given, to the request for its receipt. The thunks are dispatched to the
 * real store, whose state is then read.
 */
import type { Outcome } from '@/domain/operation/perform';
import { getCardsList } from '@/domain/records/lists/cardsListActions';
import { hasService } from '@/domain/records/records';
import { asked, fetchMock, login, settle, store } from '@/screen/testing';
import { GET_ACCOUNT_TO_CARD_LIST_SUCCESS } from '@/state/actionTypes';
import type { AppThunk } from '@/store';
import {
  addAccountsToCard,
  blockCard,
  changeAccountDefault,
  removeAccountFromCard,
  renewAndReplica,
} from './cardOperations';

const card = { pan: '9900113109277460', cvv2: '', expirationDate: '0000', pin2: '12345' };
/**
 * The accounts a, b and c get the slots 1, 2 and 3, so a is the default one.
 */
const [a, b, c] = ['a', 'b', 'c'].map((accountNumber, place) => ({ accountNumber, index: place + 1 }));
const order = { cardInfo: card, branchCode: '1001', mobileNumber: '09120000002' };
const accepted = { isSuccessful: true, transactionId: 7 };
const readable = { isSuccessful: true, keyValues: [{ label: 'Card', value: '1' }] };

/** Without `receipt` the connection breaks when it is asked for. */
const answerWith = (operation: object, receipt?: object) =>
  fetchMock.mockImplementation(async (url) => {
    // The operation and its receipt are told apart by the address, since both go through the same
    // fetch.
    const body = String(url).includes('GetReceiptDetails') ? receipt : operation;
    // fetch itself rejects with a TypeError when the connection breaks.
    if (!body) throw new TypeError('Failed to fetch');
    // Each call needs a new Response, because a body can be read only once.
    return new Response(JSON.stringify(body));
  });

beforeEach(() => login('direct'));

// Each row has the receipt's type, the thunk, the path of the request, the service that gives the
// receipt, and the expected body. The spelling of otpPassword and oTPPassword differs between the
// services, and these bodies hold each one to its own.
test.each<[string, AppThunk<Promise<Outcome>>, string, string, object]>([
  ['blockCard', blockCard(card.pan), 'BlockCard/Block', 'BlockCard', { cardPan: card.pan }],
  ['renew', renewAndReplica(order, 'renew'), 'RenewReplicaCard/Renew', 'RenewCard', { ...order, lang: 'fa' }],
  [
    'replica',
    renewAndReplica(order, 'replica'),
    'RenewReplicaCard/Replica',
    'ReplicaCard',
    { ...order, lang: 'fa' },
  ],
  [
    'addAccountsToCard',
    addAccountsToCard(card, ['c', 'b']),
    'AddAccountToCard/DoTransaction',
    'AddAccountToCard',
    { cardInfo: { ...card, otpPassword: '', issuer: '' }, accountNumberList: ['c', 'b'] },
  ],
  [
    'changeAccountDefault',
    changeAccountDefault(card, a, b),
    'ChangeDefaultAccount/doTransaction',
    'ChangeDefaultAccount',
    {
      cardInfo: { ...card, oTPPassword: '', issuer: '' },
      oldAccountNumber: 'a',
      newAccountNumber: 'b',
      lang: 'fa',
    },
  ],
  [
    'removeAccountFromCard',
    removeAccountFromCard(card, b),
    'RemoveAccountFromCard/doTransaction',
    'RemoveAccountFromCard',
    { cardInfo: { ...card, otpPassword: '', issuer: '' }, accountIndex: 2, accountNumber: 'b' },
  ],
])(
  '%s sends its body, and names the card when its receipt is lost',
  async (type, thunk, path, service, body) => {
    // No receipt is given, so the second request fails and the rows must come from the operation
    // itself.
    answerWith(accepted);
    await store.dispatch(thunk);
    // Exactly two requests are made, the operation first and its receipt after it.
    expect(asked()).toEqual([path, `${service}/GetReceiptDetails`]);
    expect(JSON.parse(String(fetchMock.mock.calls[0][1]?.body))).toEqual(body);
    // The card's number is masked in the receipt, keeping the first six digits and the last four.
    // The 7 is the transactionId of the answer, as text.
    expect(store.getState().receipt.receiptDetails).toMatchObject({
      type,
      isError: false,
      receipt: expect.arrayContaining([
        expect.objectContaining({ value: '9900-11**-****-7460' }),
        expect.objectContaining({ value: '7' }),
      ]),
    });
  },
);

test('a blocked card is offered only what it can still do', async () => {
  await store.dispatch(getCardsList());
  // The card is read from the store on each call, since the reload after blocking replaces the
  // list.
  const canTopUp = () => hasService(store.getState().card.userCards[0], 'Card_TopUp');
  expect(canTopUp()).toBe(true);
  await store.dispatch(blockCard(card.pan));
  // The reload is started by blockCard when it is done, and has to finish before the services are
  // compared.
  await settle();
  expect(canTopUp()).toBe(false);
});

// Each row has the expected end, the answer, the slots after the change of default, and the slots
// after the removal that follows. When done, c takes slot 1 and a takes slot 3, and then b leaves
// slot 2. The failed answer differs from the refused one by its transactionId. In the last three
// rows the list must stay as it was.
test.each([
  ['done', accepted, 'c1 a3 b2', 'c1 a3'],
  ['waiting', { ...accepted, hasWorkflow: true }, 'a1 b2 c3', 'a1 b2 c3'],
  ['failed', { ...accepted, isSuccessful: false }, 'a1 b2 c3', 'a1 b2 c3'],
  ['refused', { isSuccessful: false }, 'a1 b2 c3', 'a1 b2 c3'],
])('the linked accounts follow only a change that is in force: %s', async (end, answer, swapped, left) => {
  const slots = () =>
    store
      .getState()
      .accountToCard.list.map((one) => one.accountNumber + one.index)
      .join(' ');
  // The slot of b is stored as the text '2' but removed as the number 2, so the reducer has to
  // match both forms.
  store.dispatch({ type: GET_ACCOUNT_TO_CARD_LIST_SUCCESS, payload: [a, { ...b, index: '2' }, c] });
  answerWith(answer, readable);

  expect(await store.dispatch(changeAccountDefault(card, a, c))).toMatchObject({ end });
  expect(slots()).toBe(swapped);
  // The removal works on the list that the change of default has left, where b still has slot 2.
  expect(await store.dispatch(removeAccountFromCard(card, b))).toMatchObject({ end });
  expect(slots()).toBe(left);
});
