/*
 * Pins down what calls on `bankApi` send: the address with its query in exact order and, where
 * there is one, the body. A table row holds the expected address, the call and the expected body,
 * and is handed to `sends` as its arguments. Before each test the network answers with an empty
 * object and a user token is stored. Many arguments are written with Persian digits on purpose, so
 * that the rows show which fields are turned into Latin digits and which go out as typed.
 */
import { secureStorage } from '@/storage';
import { bankApi } from '../bankApi';
import { type Case, fetchMock, sends } from '../testing';

// Jest's Babel transform lifts this call above the imports, so `bankApi` already gets the replaced
// module although it is imported further up.
jest.mock('@/platform/network', () => ({ isConnected: async () => true }));

beforeEach(async () => {
  // A function that makes a new Response for each call, because the body of a Response can be read
  // only once and a shared one would fail at the second read.
  fetchMock.mockImplementation(async () => new Response('{}'));
  await secureStorage.setItem('userToken', 'token');
});

const account = { accountNumber: '123', accountPin: '1111', passwordType: 3 };
/**
 * The one body expected for all three kinds of IBAN transfer, which differ in address alone.
 * `payIban` gives the numbers in Persian digits and they arrive here in Latin ones, even inside
 * the description. Its undefined payment id must go out as an empty string, not be left out.
 */
const toIban = {
  SourceAccountInfo: account,
  DestinationIban: '470990',
  Amount: '5000',
  PaymentId: '',
  Description: 'قسط 12',
  IsRepetitive: false,
  DestinationFirstName: 'علی',
  DestinationLastName: 'رضایی',
  DestinationBank: '',
  IsWithoutInquiry: false,
  ReasonCode: 'SALA',
};
/**
 * Without a type the transfer goes to the Satna address; 'Paya' and 'InstantPayment' choose the
 * other two.
 */
const payIban = (type?: 'Paya' | 'InstantPayment') =>
  bankApi.doSatnaTransfer(
    account,
    '۴۷۰۹۹۰',
    '۵۰۰۰',
    undefined,
    'قسط ۱۲',
    false,
    'علی',
    'رضایی',
    undefined,
    'SALA',
    type,
  );
/**
 * Stops right after the name `hasWorkflow`, so that a row goes on with its own value, as in
 * `=false&batchId=null`.
 */
const receipt = 'GetReceiptDetails?isBatch=false&shouldBeSuccessful=false&hasWorkflow';

// In the receipt rows missing ids stay in the address as the text "null"; the dashboard receipt is
// the exception and has no `workflowId` at all. The kind decides the first part of the path:
// 'Paya' gives `PayaTransferMoney`, no kind gives `AccountTransferMoney`, and 'custom' takes the
// name that follows it. The internal transfer keeps the Persian digits of its description, unlike
// the IBAN transfers, while its account, amount and payment id are converted.
test.each<Case>([
  [
    'CardTransferMoney/DoTransfer',
    () =>
      bankApi.doCardTransfer(
        '9900',
        '۶۰۳۷',
        '۵۰۰۰',
        7,
        'info',
        'inquiry',
        { pan: '9900' },
        'علی',
        undefined,
        true,
      ),
    {
      cardInfo: { pan: '9900' },
      destinationPan: '6037',
      amount: '5000',
      inquiryTransactionId: 'inquiry',
      transferInfo: 'info',
      isrepetitive: true,
      destinationFirstName: 'علی',
      destinationLastName: '',
      paymentId: '',
    },
  ],
  [
    'TransferMoney/Internal/DoTransfer?lang=fa',
    () => bankApi.doInternalTransfer(account, '۴۵۶', '۵۰۰۰', '۱', 'قسط ۱۲', true),
    {
      SourceAccountInfo: account,
      DestinationAccountNumber: '456',
      Amount: '5000',
      PaymentId: '1',
      Description: 'قسط ۱۲',
      IsRepetitive: true,
      DestinationFirstName: '',
      DestinationLastName: '',
      DestinationOwner: '',
    },
  ],
  ['TransferMoney/Satna/DoTransfer?lang=fa', () => payIban(), toIban],
  ['TransferMoney/Paya/DoTransfer?lang=fa', () => payIban('Paya'), toIban],
  ['InstantPayment/DoTransfer?lang=fa', () => payIban('InstantPayment'), toIban],
  [
    `PayaTransferMoney/${receipt}=false&batchId=null&txId=77&workflowId=null&lang=fa`,
    () => bankApi.getReceiptDetails(false, null, 77, null, 'Paya'),
  ],
  [
    `AccountTransferMoney/${receipt}=true&batchId=null&txId=null&workflowId=5&lang=fa`,
    () => bankApi.getReceiptDetails(true, null, null, 5),
  ],
  [
    `SatnaTransferMoney/${receipt}=false&batchId=null&txId=77&workflowId=null&lang=fa`,
    () => bankApi.getReceiptDetails(false, null, 77, null, 'Satna'),
  ],
  [
    `TopUp/${receipt}=false&batchId=null&txId=77&workflowId=null&lang=fa`,
    () => bankApi.getReceiptDetails(false, null, 77, null, 'custom', 'TopUp'),
  ],
  [
    `/RegisterStandingOrder/${receipt}=false&batchId=null&txId=77&workflowId=null&lang=fa`,
    () => bankApi.getReceiptHavaleDetails(false, null, 77, null),
  ],
  [
    'BillPayment/GetReceiptDetails?isBatch=true&shouldBeSuccessful=false&hasWorkflow=false&batchId=3&txId=77&lang=fa',
    () => bankApi.getDashboardReceipt('BillPayment', 77, 12, true, 3),
  ],
])('transfers: %s', sends);

// Passing true to `getAccountHavaleDistList` turns four flags round: deposit, current, loan and
// `avoidLoadBonRefahi`. The card list expects `avoidGetBalance=true` twice, which a query built
// from an object's keys could not give. The service name is converted as well, from `Card_۲` to
// `Card_2`.
test.each<Case>([
  [
    'AocPicker/GetAccounts?isMine=false&isDeposit=true&isCurrent=true&isLoan=false&avoidLoadBonRefahi=true&lang=fa&avoidGetBalance=true',
    () => bankApi.getAccountHavaleDistList(),
  ],
  [
    'AocPicker/GetAccounts?isMine=false&isDeposit=false&isCurrent=false&isLoan=true&avoidLoadBonRefahi=false&lang=fa&avoidGetBalance=true',
    () => bankApi.getAccountHavaleDistList(true),
  ],
  [
    'AocPicker/GetCards?isMine=false&avoidGetBalance=true&isLoan=true&serviceName=Card_2&lang=fa&avoidGetBalance=true',
    () => bankApi.getCardHavaleDistList('Card_۲'),
  ],
  [
    'AocPicker/GetAccounts?isMine=true&serviceName=Statement',
    () => bankApi.getStatementSourceList('Statement'),
  ],
  [
    'AocPicker/GetCards?avoidGetBalance=true&isMine=true&showAllTypes=true&serviceName=Statement',
    () => bankApi.getStatementSourceList('Statement', true),
  ],
])('accounts: %s', sends);

// `%j` prints the value as JSON, so the titles tell null from the empty string.
test.each([
  [null, 'null'],
  ['', ''],
])('the accounts of customer %j', async (cId, text) => {
  // Stored before the call because the address carries this id: null is expected as the word
  // "null", an empty id as nothing after the equals sign.
  await secureStorage.setItem('cId', cId);
  await sends(`AccountList/GetAccounts?commercialCustomerId=${text}&lang=fa`, () =>
    bankApi.getAccountsList(),
  );
});

// The delete calls take the item's id first and the person's second, so `deleteDesCard(5, 9)` must
// give `cardId` 5 and `destinationPersonId` 9. The name of a saved IBAN has its digits converted,
// while a contact's first name keeps them. A contact without an email is sent with an empty one,
// and its lists go out empty instead of missing.
test.each<Case>([
  [
    'TransferMoney/Satna/GetIbanSummary?iban=12&isSatna=false&lang=fa',
    () => bankApi.getShabaDestinationSummary('۱۲'),
  ],
  [
    'Destiantion/Delete/Card?lang=fa',
    () => bankApi.deleteDesCard(5, 9),
    { destinationPersonId: 9, cardId: 5 },
  ],
  ['Destiantion/Delete/ETC?lang=fa', () => bankApi.deleteDesETC(5, 9), { destinationPersonId: 9, etcId: 5 }],
  ['Destination/DeleteDestination?lang=fa&id=9', () => bankApi.deleteDesPeopleItem(9)],
  [
    'Destination/AddDestinationIban?lang=fa',
    () => {
      // Held in a variable, so TypeScript does not apply the check for surplus fields that a
      // literal in the call would get. `id` and `flag` must not turn up in the body.
      const destination = { id: null, flag: 1, name: 'خانه ۲', number: '۴۷۰۹۹۰' };
      return bankApi.addDestinationIban(destination);
    },
    { name: 'خانه 2', number: '470990', nameFamily: '' },
  ],
  [
    'Destination/AddDestination?lang=fa',
    () => bankApi.addContactDestination({ firstName: 'علی ۲', lastName: 'رضایی', mobileNumber: '۰۹۱۲' }),
    {
      id: null,
      name: 'علی ۲',
      family: 'رضایی',
      mobileNumber: '0912',
      email: '',
      accountList: [],
      cardList: [],
      ibanList: [],
      etcList: [],
      loanAccountList: [],
      loanCardList: [],
    },
  ],
])('destinations: %s', sends);

const order = { sourceAccountNumber: '1', destinationAccountNumber: '2', standingOrderCode: '3' };

// The colons of an ISO time must be escaped as `%3A`, and empty filters stay in the address as
// `description=`. The query order is the bank call's own: `getReceipts` takes the type and the
// reference number last but sends them first. The history of a standing order has `lang` in its
// body as well as in its address; the cancellation has it in the address only.
test.each<Case>([
  [
    'Event?lang=fa&fromDate=2024-03-20T14%3A05%3A09.123Z&toDate=b&transactionType=&description=&startIndex=0&count=10',
    () =>
      bankApi.getEventReportList({
        startIndex: 0,
        count: 10,
        transactionType: '',
        description: '',
        fromDate: '2024-03-20T14:05:09.123Z',
        toDate: 'b',
      }),
  ],
  ['event/GetTransactionTypes?lang=fa', () => bankApi.getEventTransactionTypes()],
  [
    'Receipt?transactionType=4&retrievalReferenceNumber=99&fromDate=a&toDate=b&startIndex=0&count=8&lang=fa',
    () => bankApi.getReceipts('a', 'b', 0, 8, 4, '99'),
  ],
  ['Statement/ExportToDoc?lang=fa', () => bankApi.exportStatementToPDF({ pan: '1' }, 'doc'), { pan: '1' }],
  [
    'Statement/ExportToExcel?lang=fa',
    () => bankApi.exportStatementToPDF({ pan: '1' }, 'excel'),
    { pan: '1' },
  ],
  [
    'viewStandingOrderHistory/Details?lang=fa',
    () => bankApi.viewStandingOrderHistory(order),
    { ...order, lang: 'fa' },
  ],
  ['CancelStandingOrder/Cancel?lang=fa', () => bankApi.cancelStandingOrder(order), order],
])('reports: %s', sends);

// Digits are converted within mixed text too: `a۱` becomes `a1`. The `username` given to
// `changeUserPassword` must not appear in the body.
test.each<Case>([
  [
    'MobileTwoFactorLogin/Login?lang=fa',
    () => bankApi.loginByOtp('علی۱', '۱۲۳۴۵۶', 'device', 'ticket'),
    { username: 'علی1', password: '123456', deviceId: 'device', ticket: 'ticket' },
  ],
  [
    'UserPassword/ChangePassword?lang=fa',
    () =>
      bankApi.changeUserPassword({
        username: 'ali',
        isPassExpired: true,
        oldPassword: 'a۱',
        newPassword: 'b۲',
      }),
    { oldPassword: 'a1', newPassword: 'b2', isPassExpired: true },
  ],
  ['Profile/GetUserDetails?lang=fa', () => bankApi.getProfileDetails('user')],
  ['Profile/GetCompanyDetails?lang=fa', () => bankApi.getProfileDetails('company')],
  ['SyncUserInfo?lang=fa', () => bankApi.syncUserInfo()],
  ['AboutUs?Id=7&lang=fa', () => bankApi.aboutUsSummary()],
])('profile: %s', sends);

const token = { tokenSerial: 'AB1', activationCode: 'C2' };

// For the dashboard calls the operation's name is the first part of the path, though the two
// methods take it at different places: second in `getDashboardDetail`, first in
// `doDashboardTransaction`. The notification count and the token removal expect no `lang`.
test.each<Case>([
  ['Menu/GetNotificationCount', () => bankApi.getDashboardCount()],
  [
    'CardTransferMoney/GetDashboardDetails?workflowRunId=123&lang=fa',
    () => bankApi.getDashboardDetail(123, 'CardTransferMoney'),
  ],
  [
    'PichakRegisterCheque/DoDashboardTransaction?lang=fa',
    () => bankApi.doDashboardTransaction('PichakRegisterCheque', { workflowRunId: 123 }),
    { workflowRunId: 123 },
  ],
  ['Otp/Harim2?lang=fa', () => bankApi.harim_acc({ appId: 7 }), { appId: 7 }],
  ['TokenAccountActivation/Remove', () => bankApi.deleteDalviraToken(token), token],
])('cartable: %s', sends);
