/*
 * Runs the pickers' inquiries against a faked `fetch` and checks which address is asked, what the
 * caller gets back and which text a failure rejects with. A test first sets the bank's reply,
 * mostly through `answer`, then calls the inquiry, and where the request matters reads it back
 * with `asked` or `sent`. Those two look at the last call of the one shared mock, so they have to
 * run right after the inquiry they are about.
 */
import { fetchMock } from '@/api/testing';
import { resourcesI18n } from '@/i18n';
import {
  accountCheckSummery,
  cardCheckSummery,
  checkBillRedundant,
  getBillIdFromPhone,
  getChargeAmountConfig,
  getETCInfo,
  getLoanAocInfo,
  getTopUpValidAmounts,
  getVCCardDestinationSummary,
  getVoucherMaxCount,
} from './inquiries';

// Jest lifts this call above the imports, so whatever loads the network module gets this fake,
// which reports no connection in every test.
jest.mock('@/platform/network', () => ({ isConnected: async () => false }));

/**
 * Makes a new Response for each call, because a body can be read only once and the counter test
 * asks three times on one answer. `isSuccessful: true` comes first, so a `body` with
 * `isSuccessful: false` overrides it and turns the reply into a refusal.
 */
const answer = (body: object, status = 200) =>
  fetchMock.mockImplementation(
    async () => new Response(JSON.stringify({ isSuccessful: true, ...body }), { status }),
  );
/**
 * The greedy `.*` cuts everything up to the last `/api/`, which leaves for instance
 * `Bill/IsBillRedundant?billId=1&lang=en`. The host therefore plays no part in the expectations.
 */
const asked = () => String(fetchMock.mock.lastCall?.[0]).replace(/^.*\/api\//, '');
/**
 * Works only after a request that had a body: without one, `String` gives "undefined", which
 * `JSON.parse` throws on.
 */
const sent = () => JSON.parse(String(fetchMock.mock.lastCall?.[1]?.body));

/**
 * Expected wherever the bank gives no words of its own: offline, at status 500, or with an empty
 * message.
 */
const connection = 'Please make sure you have internet connection and try again';

const source = { pan: '9900111234567896' };

// The expected addresses carry `lang=en` and the expected texts are English, so the language has
// to be set before the first inquiry.
beforeAll(() => resourcesI18n.changeLanguage('en'));

describe('the owner of an account or IBAN', () => {
  // The length alone picks the inquiry: 10 and 23 characters go to the account one, even with
  // "satna", while 24, or 26 with `IR`, go to the IBAN one. `kind` then only sets `isSatna`. The
  // `IR` is missing from the address but has to be kept in `accountNumber`.
  test.each([
    ['0123456789', undefined, 'TransferMoney/Internal/GetDestinationSummary?lang=en'],
    ['1'.repeat(23), 'satna', 'TransferMoney/Internal/GetDestinationSummary?lang=en'],
    [
      '1'.repeat(24),
      'paya',
      `TransferMoney/Satna/GetIbanSummary?iban=${'1'.repeat(24)}&isSatna=false&lang=en`,
    ],
    [
      `IR${'1'.repeat(24)}`,
      'satna',
      `TransferMoney/Satna/GetIbanSummary?iban=${'1'.repeat(24)}&isSatna=true&lang=en`,
    ],
  ])('%s, %s', async (number, kind, address) => {
    // One body serves both inquiries: the account one reads `accountLastNames`, the IBAN one reads
    // `lastName`.
    answer({ accountNumber: number, accountLastNames: 'Karimi', lastName: 'Karimi' });
    expect(await accountCheckSummery(number, kind)).toMatchObject({
      accountNumber: number,
      accountLastNames: 'Karimi',
    });
    expect(asked()).toBe(address);
  });

  // The first reply succeeds but names nobody, so it fails with the app's own text and not with
  // "Done". The second names an owner, yet the refusal wins and its message is passed on.
  test.each([
    ['nobody', { message: 'Done' }, '0123456789', 'No inquiry'],
    ['a refusal', { isSuccessful: false, owner: 'A', message: 'No' }, '1'.repeat(24), 'No'],
  ])('%s is a failure', async (_, body, number, text) => {
    answer(body);
    // The rejection is a bare string, not an Error, so `toBe` can compare it directly.
    await expect(accountCheckSummery(number)).rejects.toBe(text);
  });
});

describe('the owner of a card', () => {
  // Without a `fullName` the two names are joined, and a missing one leaves no stray space: "Ali",
  // not "Ali ". Without a `firstName` the full name stands in for it.
  test.each([
    [{ firstName: 'Ali', lastName: 'Karimi' }, 'Ali Karimi', 'Ali'],
    [{ fullName: 'Ali Karimi' }, 'Ali Karimi', 'Ali Karimi'],
    [{ firstName: 'Ali' }, 'Ali', 'Ali'],
  ])('named by %j', async (names, accountOwners, accountFirstNames) => {
    answer({ ...names, transferInfo: 'info', inquiryTransactionId: '7' });
    expect(await cardCheckSummery(source, '6219861234567890')).toEqual({
      accountOwners,
      accountFirstNames,
      accountLastNames: (names as { lastName?: string }).lastName,
      accountNumber: '6219861234567890',
      TransferInfo: 'info',
      InquiryTransactionId: '7',
    });
    expect(asked()).toBe('CardTransferMoney/GetDestinationOwner?lang=en');
  });

  test('the counter asks without a login, also for the loan behind a card', async () => {
    answer({ fullName: 'Ali Karimi' });
    await cardCheckSummery(source, '6219861234567890', true);
    expect(asked()).toBe('CardTransferMoney/VC_GetDestinationOwner2?lang=en');
    await getVCCardDestinationSummary({ pan: '' }, '6219861234567890', false, true, true);
    expect(sent()).toEqual({ cardInfo: { pan: '' }, destinationPan: '6219861234567890', forAdd: true });
    // The third argument switches from the owner to the card's status. The reply set above still
    // holds, and `isSuccessful` has been stripped from it.
    expect(await getVCCardDestinationSummary({ pan: '' }, '9900117012345678', true)).toEqual({
      fullName: 'Ali Karimi',
    });
    expect(asked()).toBe('CardInfo/VC_GetCardStatus2?lang=en');
  });
});

/**
 * One body with the fields of all the rows below; each inquiry has to take its own part. `result:
 * false` shows that a bill not yet saved is an answer and not a failure.
 */
const fields = { result: false, info: { serial: '1' }, maximumVoucherCount: 10 };
/**
 * `getBillIdFromPhone` hands the answer on as it came, with `isSuccessful`, whereas the rows
 * expecting `fields` have lost it.
 */
const whole = { isSuccessful: true, ...fields };

// Each row holds the address, the call and its result. Two rows pass `fromCounter` as true and
// still expect the address without `VC_`: the customer's own tag and a loan asked for by account
// exist only behind the login.
test.each<[string, () => Promise<unknown>, unknown]>([
  ['Bill/GetPayAndBillIdFromMobile?mobile=0912', () => getBillIdFromPhone('0912'), whole],
  ['Bill/VC_GetPayAndBillIdFromMobile?mobile=0912&lang=en', () => getBillIdFromPhone('0912', true), whole],
  ['Bill/IsBillRedundant?billId=1&lang=en', () => checkBillRedundant('1'), false],
  ['Etc/GetEtcInfo?lang=en&serial=1', () => getETCInfo('1', false, true), fields.info],
  ['Etc/GetDestEtcInfo?lang=en&serial=1', () => getETCInfo('1', true), fields.info],
  ['Etc/VC_GetDestEtcInfo2?lang=en', () => getETCInfo('1', true, true), fields.info],
  ['Etc/GetChargeAmountConfigs?lang=en', () => getChargeAmountConfig(), fields],
  ['CardInfo/GetCardStatus?lang=en', () => getLoanAocInfo('1', true), fields],
  ['CardInfo/VC_GetCardStatus2?lang=en', () => getLoanAocInfo('1', true, true), fields],
  ['AccountInfo/GetAccountStatus?lang=en', () => getLoanAocInfo('1', false, true), fields],
  ['PurchaseVoucher/VC_GetTopUpValidAmounts?lang=en', () => getTopUpValidAmounts(true), fields],
  ['PurchaseVoucher/GetVoucherMaxCount?lang=en', () => getVoucherMaxCount(), 10],
])('asks %s', async (address, ask, result) => {
  answer(fields);
  expect(await ask()).toEqual(result);
  expect(asked()).toBe(address);
});

describe('the customer reads', () => {
  // Returns a function, so that the reply is set when its test runs and not while the table is
  // being built.
  const refused = (message: string) => () => answer({ isSuccessful: false, message });
  const offline = () => fetchMock.mockRejectedValue(new TypeError('Failed to fetch'));
  // The body still says `isSuccessful: true`, so it is the status that makes this a failure.
  const broken = () => answer({}, 500);

  // Each row gives a name, the inquiry, the bank's behaviour and the expected text. The counter's
  // card refusal carries its words in `extendedMessage`, because that inquiry reads them with
  // `wordsOf` and the others with `messageOf`.
  test.each<[string, () => Promise<unknown>, () => void, string]>([
    ['a loan refused', () => getLoanAocInfo('1', true), refused('No loan'), 'No loan'],
    ['a loan refused without a word', () => getLoanAocInfo('1', true), refused(''), connection],
    ['a loan, offline', () => getLoanAocInfo('1', true), offline, connection],
    ['a saved bill refused without a word', () => checkBillRedundant('1'), refused(''), connection],
    ['a saved bill, offline', () => checkBillRedundant('1'), offline, connection],
    ['a tag refused', () => getETCInfo('1'), refused('No tag'), 'No tag'],
    ['a tag, offline', () => getETCInfo('1'), offline, connection],
    ['a tag at a broken bank', () => getETCInfo('1'), broken, connection],
    ['a card refused', () => cardCheckSummery(source, '1'), refused('No card'), 'No card'],
    [
      'a card refused at the counter',
      () => getVCCardDestinationSummary({ pan: '' }, '1'),
      () => answer({ isSuccessful: false, extendedMessage: 'No card' }),
      'No card',
    ],
    [
      'a card at the counter, offline',
      () => getVCCardDestinationSummary({ pan: '' }, '1'),
      offline,
      connection,
    ],
  ])('for %s', async (_, ask, bank, text) => {
    bank();
    await expect(ask()).rejects.toBe(text);
  });
});
