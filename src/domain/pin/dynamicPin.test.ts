/*
 * Checks which requests for a code reach the bank, with what body, and what the user is told.
 * Three mocks take the place of the toast, the bank and the form's error handler. The tests for
 * cards come first, then those for accounts, and the plain lookups last.
 */
import { resourcesI18n } from '@/i18n';
import { toastService } from '@/platform/toastService';
import {
  convertServiceKeyToHarimServiceName,
  getTransferTypeHarimAcc,
  requestHarim,
  requestHarimAcc,
  requestHarimAcc_pichak,
} from './dynamicPin';

const OWN = '9900111234567896';
const OTHER = '6219861234567890';
const TO_OTHER_BANKS = 'AccountSatnaOrCardShetabTransfer';
const FILL = 'Please fill other fields in the form';
const SAME = 'Source and destination should not be same';

const show = jest.fn();
const ask = jest.fn();
const onError = jest.fn();

// The reset also drops implementations and unused `Once` answers, so the mocks are set up again
// after it. The language is fixed because the expected toasts are English.
beforeEach(async () => {
  jest.resetAllMocks();
  ask.mockResolvedValue(true);
  toastService.setToast({ show });
  await resourcesI18n.changeLanguage('en');
});

type Card = Parameters<typeof requestHarim>[1];

// An empty year and month become '00' each, hence '0000'. The third row passes without a CVV2
// because `needCvv2` is false here. In the last row an own card still sends everything, since the
// service pays to another bank, and month '5' becomes '05'.
test.each<[name: string, card: Card, form: [string, string, string], service: string, cardInfo: object]>([
  ['an own card, whatever was typed', OWN, ['123', '03', '05'], 'TopUp', { pan: OWN }],
  ['a chosen card', { number: OWN }, ['', '', ''], 'TopUp', { pan: OWN }],
  ["another bank's card", OTHER, ['', '', ''], 'TopUp', { pan: OTHER, cvv2: '', expirationDate: '0000' }],
  [
    'a transfer to another bank, with a month of one digit',
    OWN,
    ['123', '03', '5'],
    TO_OTHER_BANKS,
    { pan: OWN, cvv2: '123', expirationDate: '0305' },
  ],
])('asks a PIN for %s', async (_, card, [cvv2, year, month], serviceName, cardInfo) => {
  await requestHarim('5000', card, cvv2, year, month, serviceName, ask, onError, false, { VoucherId: 2 });
  expect(ask).toHaveBeenCalledWith({ cardInfo, serviceName, amount: '5000', VoucherId: 2 });
  expect(show.mock.calls).toEqual([['Successfully requested for pin2', 2000, 'success', 'tick']]);
});

// The number 0 counts as no amount, while the text '0' is a truthy string and passes. That is why
// the other rows can use '0' and fail for their own reason alone.
test.each<[name: string, amount: string | number, card: Card, cvv2: string, year: string, service: string]>([
  ['an amount', 0, OWN, '123', '03', 'TopUp'],
  ['a card', '0', undefined, '123', '03', 'TopUp'],
  ['the CVV2 that the form wants', '0', OTHER, '', '03', 'TopUp'],
  ['the CVV2', '0', OWN, '', '03', TO_OTHER_BANKS],
  ['the year', '0', OWN, '123', '', TO_OTHER_BANKS],
])('asks no PIN without %s', async (_, amount, card, cvv2, year, service) => {
  await requestHarim(amount, card, cvv2, year, '05', service, ask, onError, true);
  expect(ask).not.toHaveBeenCalled();
  expect(show.mock.calls).toEqual([[FILL, 2000, 'failure']]);
});

// The text '0' passes the check for an amount. A card sends it as it is; for an account
// `unlessZero` turns both amount and destination into null.
test('a service without an amount sends "0" for a card and nothing for an account', async () => {
  await requestHarim('0', OWN, '', '', '', 'CardAuthorize', ask, onError, true);
  expect(ask).toHaveBeenCalledWith({ cardInfo: { pan: OWN }, serviceName: 'CardAuthorize', amount: '0' });
  await requestHarimAcc('0', '12', 'ChequeBookRequest', '0', ask, onError, { transferType: 1 });
  expect(ask).toHaveBeenLastCalledWith({
    accountInfo: { accountNumber: '12' },
    serviceName: 'ChequeBookRequest',
    destination: null,
    amount: null,
    appId: 7,
    transferType: 1,
  });
});

test('a refusal is left to the form, and what was not sent is no success', async () => {
  // The first call uses up the rejection, which goes to `onError`. The second gets false, which is
  // neither an error nor a success.
  ask.mockRejectedValueOnce({ message: 'No' }).mockResolvedValueOnce(false);
  await requestHarim('1', OWN, '', '', '', 'TopUp', ask, onError);
  await requestHarim('1', OWN, '', '', '', 'TopUp', ask, onError);
  expect(onError.mock.calls).toEqual([[{ message: 'No' }]]);
  expect(show).not.toHaveBeenCalled();
});

// An empty `lack` means that the request goes out. The last row has a full form, but its
// destination equals the source account '12'.
test.each<[amount: number, service: string, destination: string | null, lack: string]>([
  [1, 'BlockCheque', null, ''],
  [1, 'TransferMoney', '34', ''],
  [1, 'TransferMoney', null, FILL],
  [0, 'BlockCheque', null, FILL],
  [1, 'BlockCheque', '12', SAME],
])('an account form with %j, %s, %j', async (amount, service, destination, lack) => {
  const onLack = jest.fn();
  await requestHarimAcc(amount, '12', service, destination, ask, onError);
  // Both variants run on the same input. They differ in where a lack goes: to a toast above, to
  // `onLack` here.
  await requestHarimAcc_pichak(amount, '12', service, destination, ask, onError, onLack);
  expect(ask).toHaveBeenCalledTimes(lack ? 0 : 2);
  expect(onLack.mock.calls).toEqual(lack ? [[lack]] : []);
  // Without a lack both calls end in the success toast, so the comparison is left out there.
  if (lack) expect(show.mock.calls).toEqual([[lack, 2000, 'failure']]);
});

test('codes and names', () => {
  const batch = 'AccountBatchTransferMoney';
  // The flags are, in order, Paya, internal, Satna and instalment. Paya wins over internal in the
  // first row; the last two flags count for a batch only, and without them the table by service
  // name decides.
  expect([
    getTransferTypeHarimAcc('TransferMoney', true, true),
    getTransferTypeHarimAcc('RegisterStandingOrder', false, true),
    getTransferTypeHarimAcc(batch, false, false, true),
    getTransferTypeHarimAcc(batch, false, false, false, true),
    getTransferTypeHarimAcc(batch),
    getTransferTypeHarimAcc(TO_OTHER_BANKS),
    getTransferTypeHarimAcc('InstantPayment'),
  ]).toEqual([3, 1, 2, 4, 1, 2, undefined]);
  expect(
    ['SatnaBatchTransferMoney', 'RequestGiftCard', 'Other'].map(convertServiceKeyToHarimServiceName),
  ).toEqual([batch, 'NewGiftCard', 'TransferMoney']);
});
