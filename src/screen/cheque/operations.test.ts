/*
 * Runs the cheque operations against a faked bank and a faked signing app. A signed operation
 * fetches the data to sign, opens the app, waits for a result through a listener, sends the body
 * and then asks for the receipt. The tests decide when the app answers by calling tell, and read
 * from the recorded requests what was sent and in which order. Other tests cover unsigned
 * operations, refusals, signings that come to nothing, activation and registration.
 */
import { waitFor } from '@testing-library/react-native';
import type { ChakadIssueModel } from '@/api/rows/chakad';
import type { SayadRegisterRequest } from '@/api/rows/cheques';
import { resourcesI18n } from '@/i18n';
import { moveApp, stateListeners } from '@/platform/appState.testing';
import { Dastine, type SigningResult } from '@/platform/signingApp';
import { asked, fetchMock, login, logout, received, store } from '@/screen/testing';
import { profileActions } from '@/state/slices/profile';
import { submitActivation, submitDeActivation } from './activation';
import * as operations from './operations';
import { bankAnswers, relayed } from './testing';

// Jest lifts this above the imports, so the operations listen to the same app state that moveApp
// changes and stateListeners counts.
jest.mock('@/platform/appState', () => jest.requireActual('@/platform/appState.testing'));

const sayyadId = '1234567890123456';
const person = { idType: '1', idCode: '0452198739', name: 'رضا' };
/**
 * A person as the app's own list holds it. The expected bodies below have no id, so it must be
 * dropped before both signing and sending.
 */
const listed = { ...person, id: 'a1' };
/**
 * A receiver with the further fields a received cheque brings. These must go back unchanged in a
 * transfer.
 */
const asReceived = { ...person, shahabId: null, acceptTransfer: 0, lastActionDate: '14051005' };
const issue = { sayyadId, Amount: '5000', receivers: [listed] } as unknown as ChakadIssueModel;
const signData = { cms: 'SIGNED', tokenType: 1, dateTime: '140510051200' };
const assigned = { signData, assignDate: signData.dateTime };
/**
 * The type string is the first part of the receipt's path, so 'Kept' leads to
 * 'Kept/GetReceiptDetails'.
 */
const accepted = { transactionId: 7, transactionTypeString: 'Kept', hasWorkflow: false, workflowId: null };
const receipt = { keyValues: [{ label: 'a', value: 'b' }], description: 'Done' };
/**
 * What a signed operation needs besides its own answer: the data to sign and the receipt.
 */
const always = {
  'Chakad/GetCmsData': { tbsBase64: 'TBS', assignDate: signData.dateTime },
  'Kept/GetReceiptDetails': receipt,
};

/**
 * Stands in for the signing app's subscribers. At the end of a test its size shows whether any
 * were left behind.
 */
const listeners = new Set<(result: SigningResult) => void>();
const tell = (result: SigningResult) => {
  // Goes over a copy, so a listener that subscribes during the telling does not get the same
  // result.
  for (const listener of [...listeners]) listener(result);
};
const open = jest.spyOn(Dastine, 'dastineSelectCertificateFromTokenByUI');
const isInstalled = jest.spyOn(Dastine, 'isInstalled');
jest.spyOn(Dastine, 'onResult').mockImplementation((listener) => {
  listeners.add(listener);
  return () => listeners.delete(listener);
});

/**
 * The list of asked paths runs parallel to the fetch calls, so a path's place finds its body.
 * Where a path was asked twice, this is the first.
 */
const bodyOf = (path: string) => JSON.parse(String(fetchMock.mock.calls[asked().indexOf(path)][1]?.body));

beforeEach(async () => {
  await login('direct');
  // Comes after the login, so that asked() starts with the requests of the operation itself.
  fetchMock.mockClear();
  isInstalled.mockResolvedValue('INSTALLED');
  // By default the app signs as soon as it is opened. Tests that need a silent app replace this.
  open.mockReset().mockImplementation(async () => tell({ result: 'SIGNED' }));
});
// Restores the clock even if a test fails between the two switches in leaveAndReturn.
afterEach(() => jest.useRealTimers());

// Each row holds the path, the operation, the body expected for the data to sign, and the body
// expected for the operation. The two differ: a request for guarantee is signed with
// acceptGuarantee 1 but sent without it. The operations are created while the table is built,
// before any login, so they must do nothing until they are dispatched.
test.each([
  [
    'Chakad/ChequeIssue',
    operations.issueChakad(issue),
    { functionCode: '273', model: { ...issue, receivers: [person] } },
    { ...issue, receivers: [person], signData, tbs: 'TBS' },
  ],
  [
    'Chakad/GuarantorSign',
    operations.setGuarantorSign({ sayyadId, acceptGuarantee: 1 }),
    { functionCode: '276', model: { sayyadId, acceptGuarantee: 1 } },
    { sayyadId, acceptGuarantee: 1, signData },
  ],
  [
    'Chakad/RequestForGuarantee',
    operations.setRequestGuaranteeCheque({ sayyadId }),
    { functionCode: '276', model: { sayyadId, acceptGuarantee: 1 } },
    { sayyadId, ...assigned },
  ],
  [
    'Chakad/GuarantorsDetermination',
    operations.setGuarantorsDetermination({ sayyadId, guarantors: [listed] }),
    { functionCode: '279', model: { sayyadId, guarantors: [person] } },
    { sayyadId, guarantors: [person], ...assigned },
  ],
])('%s is signed, sent and ends on its receipt', async (path, operation, signed, body) => {
  bankAnswers({ ...always, [path]: accepted });
  expect((await store.dispatch(operation)).end).toBe('done');
  // The order matters as much as the paths: there is nothing to sign before the first answer, and
  // no receipt before the second.
  expect(asked()).toEqual(['Chakad/GetCmsData', path, 'Kept/GetReceiptDetails']);
  expect([bodyOf('Chakad/GetCmsData'), bodyOf(path)]).toEqual([signed, body]);
  expect(open).toHaveBeenCalledWith('TBS');
  expect(store.getState().transferMoney.transactionReceipt).toMatchObject(receipt);
});

// Accepting a guarantee is signed, as above, but declining it with 0 is not. The bank has no
// receipt to give here, and the operation must still end as done.
test.each([
  [
    'Chakad/GuarantorSign',
    operations.setGuarantorSign({ sayyadId, acceptGuarantee: 0 }),
    { acceptGuarantee: 0 },
  ],
  ['Pichak/ConfirmCheque', operations.handleConfirmCheque({ sayyadId }, true), { requestType: 0 }],
  [
    'Chakad/ChakadTransfer',
    operations.transferCheque({ sayyadId, acceptTransfer: true, receivers: [asReceived] }),
    { acceptTransfer: true, receivers: [asReceived] },
  ],
])('%s goes unsigned, and names its cheque where the receipt is lost', async (path, operation, body) => {
  bankAnswers({ [path]: accepted });
  expect((await store.dispatch(operation)).end).toBe('done');
  expect(bodyOf(path)).toEqual({ sayyadId, ...body });
  expect(open).not.toHaveBeenCalled();
  // The receipt is then made up by the app, with the cheque's number as its second entry.
  expect(store.getState().transferMoney.transactionReceipt.keyValues?.[1].value).toBe(sayyadId);
});

// Both messages are filled, to show that the extended one is preferred to the general one.
test('a refusal is told in the words of the cheque system, and no receipt is asked', async () => {
  const refusal = { ...accepted, isSuccessful: false, message: 'Error', extendedMessage: 'Blocked' };
  bankAnswers({ ...always, 'Chakad/StopGuarantorSigning': refusal });
  const outcome = await store.dispatch(operations.setStopGuarantorSign({ sayyadId }));
  expect(outcome).toMatchObject({ end: 'refused', text: 'Blocked' });
  expect(asked()).toHaveLength(1);
});

describe('a signing that yields no signature', () => {
  // Brings an operation to the point where the app is open and has said nothing.
  const start = async () => {
    bankAnswers({ ...always, 'Chakad/ChequeIssue': accepted });
    // The reset also forgets earlier calls. Otherwise the wait below would be over at once in a
    // second start.
    open.mockReset().mockResolvedValue();
    const outcome = store.dispatch(operations.issueChakad(issue));
    await waitFor(() => expect(open).toHaveBeenCalled());
    // Wrapped in an object, because an async function that returned the bare promise would wait
    // for it, and the test could not act before the signing ended.
    return { outcome };
  };
  // Sends the app to the background and back, then lets the given time pass. The fake clock must
  // be in place before the move, so that a timer started on the return belongs to it.
  const leaveAndReturn = (waited = 30_000) => {
    jest.useFakeTimers();
    moveApp('background');
    moveApp('active');
    jest.advanceTimersByTime(waited);
    jest.useRealTimers();
  };

  // Each row ends the signing in another way. The signature that follows must find nobody
  // listening.
  test.each<[string, () => unknown]>([
    ['is cancelled', () => tell({ error: 'Cancelled' })],
    ['says nothing', () => tell({})],
    ['is left without a result', () => leaveAndReturn()],
    ['outlasts the login', logout],
    ['outlasts the profile', () => store.dispatch(profileActions.runProfileSideEffects())],
  ])('%s: it ends, and a late signature sends nothing', async (_, end) => {
    const { outcome } = await start();
    end();
    tell({ result: 'SIGNED' });
    expect((await outcome).end).toBe('refused');
    expect(asked()).not.toContain('Chakad/ChequeIssue');
    // Neither the result listener nor the one for the app state may outlive the signing.
    expect(listeners.size + stateListeners.size).toBe(0);
  });

  // With the case above, this fixes the limit: 20 seconds after the return a signature still
  // counts, and by 30 the signing has been given up.
  test('takes a signature that a slow phone hands over well after the return', async () => {
    const { outcome } = await start();
    leaveAndReturn(20_000);
    tell({ result: 'SIGNED' });
    expect((await outcome).end).toBe('done');
  });

  // A single result is told. It must go to the second signing alone, and the first must end as
  // refused instead of hanging.
  test('gives way to a newer one', async () => {
    const [first, second] = [await start(), await start()];
    tell({ result: 'SIGNED' });
    expect([(await first.outcome).end, (await second.outcome).end]).toEqual(['refused', 'done']);
  });

  test('says so when the signing app is missing', async () => {
    bankAnswers(always);
    isInstalled.mockResolvedValue('NOT_INSTALLED');
    const text = resourcesI18n.t('dastine.dastineIsInstalled');
    // The refusal carries the text that tells the user about the signing app.
    expect(await store.dispatch(operations.issueChakad(issue))).toMatchObject({ end: 'refused', text });
  });
});

test('the activation returns the challenge with an armoured signature, and marks the profile', async () => {
  const challenge = { challengeCode: 'C', activationTicketId: 'T' };
  bankAnswers({
    ...always,
    'Chakad/SendChallengeCode': relayed(challenge),
    'Chakad/CustomerActivation': {},
    'Chakad/CustomerDeactivation': {},
  });
  // One character more than a line of 64, so the signature has to be broken.
  open.mockImplementation(async () => tell({ result: 'A'.repeat(65) }));
  await store.dispatch(submitActivation());
  // The 65 characters become a line of 64 and a line of 1, between the PKCS7 marks.
  const cms = `-----BEGIN PKCS7-----\n${'A'.repeat(64)}\nA\n-----END PKCS7-----\r\n`;
  // The challenge goes back as it came, and the date of the signed data serves as the date of the
  // request too.
  expect(bodyOf('Chakad/CustomerActivation')).toEqual({
    ...challenge,
    requestType: 1,
    signData: { ...signData, cms },
    requestDateTime: signData.dateTime,
  });
  // The profile in the store follows without a new login: true after activation, false after
  // deactivation.
  expect(store.getState().profile.currentCustomer.isChakadActivated).toBe(true);
  await store.dispatch(submitDeActivation());
  expect(store.getState().profile.currentCustomer.isChakadActivated).toBe(false);
});

test('a registration tells of a wrong PIN, and finds its receipt while it waits', async () => {
  const register = () =>
    store.dispatch(operations.submitChequeRegister({ sayyadId } as SayadRegisterRequest));
  bankAnswers({ 'Pichak/Register': { isSuccessful: false, extendedMessage: 'Wrong PIN' } });
  expect(await register()).toMatchObject({ end: 'refused', text: 'Wrong PIN' });
  // A refused registration must not go on to ask for a receipt.
  expect(asked()).toEqual(['Pichak/Register']);

  // An accepted registration that still awaits a workflow has no transaction number, so the
  // receipt has to be found by workflow 9.
  const waiting = { ...accepted, transactionId: null, hasWorkflow: true, workflowId: 9 };
  bankAnswers({ ...always, 'Pichak/Register': waiting });
  expect((await register()).end).toBe('waiting');
  expect(received().path).toBe(
    'Kept/GetReceiptDetails?isBatch=false&shouldBeSuccessful=false&hasWorkflow=true&workflowId=9&lang=fa',
  );
});
