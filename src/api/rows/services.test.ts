import * as phone from '@/platform/os';
import { secureStorage } from '@/storage';
import { bankApi } from '../bankApi';
import { preLoginApi } from '../preLoginApi';
import { type Case, fetchMock, received, sends } from '../testing';
import { virtualCounterApi } from '../virtualCounterApi';

jest.mock('@/platform/os', () => ({ __esModule: true, os: 'ios', osVersion: '18.1', apiLevel: 34 }));
jest.mock('@/platform/network', () => ({ isConnected: async () => true }));
jest.mock('../crypto', () => ({ generateSecureHeaders: (text: string) => ({ VTicket: text }) }));

beforeEach(async () => {
  await secureStorage.clearData();
  await secureStorage.setItem('userToken', 'token');
  await secureStorage.setItem('username', 'ali');
  await secureStorage.setItem('mobileNumber', '0912');
  fetchMock.mockImplementation(async () => new Response('{}'));
});

const card = { pan: '9900', pin2: '1234' };
const account = { accountNumber: '123', accountPin: '1111', passwordType: 3 };
const newCard = { cardInfo: card, branchCode: '7', mobileNumber: '0912', replicaReason: 2 };
const defaultAccount = { cardInfo: card, oldAccountNumber: '1', newAccountNumber: '2' };
const billReceipt =
  'GetReceiptDetails?isBatch=false&shouldBeSuccessful=false&hasWorkflow=false&batchId=null&txId=77&workflowId=null&lang=fa';

test.each<Case>([
  ['Cheque/ChequeList?accountNumber=123&lang=fa', () => bankApi.getChequeList('123')],
  [
    'Cheque/GetChequeHistory?lang=fa',
    () => bankApi.getChequeHistory('A1', '55', '123'),
    { series: 'A1', serial: '55', accountInfo: { accountNumber: '123' } },
  ],
  [
    'BlockCheque/DoTransaction?lang=fa',
    () => bankApi.blockCheque('A1', '55', '123', '1111', 3),
    { series: 'A1', serial: '55', sourceAccountInfo: account },
  ],
  [
    'ChequeAmountConfirm/DoTransaction?lang=fa',
    () => bankApi.chequeAmountConfirm('A1', '55', '5000', '123', '1111', 3),
    { series: 'A1', serial: '55', amount: '5000', sourceAccountInfo: account },
  ],
  [
    'Cheque/RequestChequeBook?lang=fa',
    () => bankApi.requestChequeBook('123', 3, '۱۱۱۱', '25', '7'),
    { accountNumber: '123', passwordType: 3, accountPin: '1111', chequeBookType: '25', branchCode: '7' },
  ],
  ['Pichak/IssuerInquiry?lang=fa', () => bankApi.pichakIssuerInquiry('1'), { sayyadId: '1' }],
  ['Bill/RemoveBill?id=42', () => bankApi.deleteBill(42)],
  ['Bill/GetPayAndBillIdFromMobile?mobile=0912', () => bankApi.getBillIdFromPhone('0912')],
  [`CardBillPayment/${billReceipt}`, () => bankApi.getCardBillReceipt(true, false, 77, null)],
  [`AccountBillPayment/${billReceipt}`, () => bankApi.getCardBillReceipt(false, false, 77, null)],
  [
    'BatchLoanStatus/DeleteOtherLoan?lang=fa',
    () => bankApi.deleteLoan('9900', false),
    { isAccount: false, pan: '9900' },
  ],
  ['RenewReplicaCard/Renew?lang=fa', () => bankApi.renewCard(newCard), { ...newCard, lang: 'fa' }],
  [
    'ChangeDefaultAccount/doTransaction?lang=fa',
    () => bankApi.changeDefaultAccount(defaultAccount),
    { ...defaultAccount, lang: 'fa' },
  ],
  [
    'AddAccountToCard/GetAddableAccount?lang=fa',
    () => bankApi.getAddableAccountList(5, '1,2', '1'),
    { userCardId: 5, accountNumbers: '1,2', default: '1' },
  ],
  [
    'AccountPassword/ChangeAccountPassword?lang=fa',
    () => bankApi.changeAccPassword(5, '111111', '222222'),
    {
      userAccountId: 5,
      oldPin: '111111',
      newPin: '222222',
      application: 'MobileBanking',
      applicationUsername: 'ali',
    },
  ],
  ['Etc/GetDestEtcInfo?lang=fa&serial=8', () => bankApi.getDestEtcInfo('8')],
  ['NewGiftCard/GetCvv2?Id=5', () => bankApi.getCvv2(5)],
  ['SendOtpForCustomer/Register', () => bankApi.recieveCode(), null],
  [
    'Chat/Details?id=15&isFromOldIb=false&lang=fa',
    () => bankApi.reveiveMessages({ id: 15, isFromOldIb: false }),
  ],
  ['Chat/DeleteMessage/15?lang=fa', () => bankApi.deleteConversation(15)],
  ['SatnaPayaReport/GetFilters?isPaya=true&lang=fa', () => bankApi.getSatnaFilters(true)],
])('a customer asks for %s', sends);

const ibanOwner = (iban: string, isInternal: boolean) =>
  `TransferMoney/Satna/VC_GetIbanSummary?iban=${iban}&isSatna=true&lang=fa&isInternal=${isInternal}&appID=7`;

test.each<Case>([
  ['Etc/VC_GetDestEtcInfo2?lang=fa', () => virtualCounterApi.getDestEtcInfo('8'), { serial: '8' }, '8'],
  [
    'CardInfo/VC_GetCardStatus2?lang=fa',
    () => virtualCounterApi.getCardInfo('9900'),
    { cardPan: '9900' },
    '9900',
  ],
  [
    'CardTransferMoney/VC_GetDestinationOwner2?lang=fa',
    () => virtualCounterApi.getCardDestinationSummary(card, '6037'),
    { cardInfo: card, destinationPan: '6037', forAdd: false },
    '9900#6037#0',
  ],
  [
    'CardTransferMoney/VC_GetDestinationOwner2?lang=fa',
    () => virtualCounterApi.getCardDestinationSummary(card, '6037', false, true),
    { cardInfo: card, destinationPan: '6037', forAdd: true },
    '9900#6037#1',
  ],
  [
    'CardTransferMoney/VC_DoTransfer',
    () =>
      virtualCounterApi.doCardTransfer(
        '9900',
        '۶۰۳۷',
        '۵۰۰۰',
        5,
        'info',
        'inquiry',
        card,
        'علی ۲',
        undefined,
      ),
    {
      sourceCard: '9900',
      cardInfo: card,
      userCardId: 5,
      DestinationPan: '6037',
      amount: '5000',
      inquiryTransactionId: 'inquiry',
      transferInfo: 'info',
      DestinationFirstName: 'علی 2',
      DestinationLastName: '',
    },
  ],
  [
    'Sejam/GetPersonInfo',
    () => virtualCounterApi.getPersonalInfo('001', '13700101'),
    { nationalCode: '001', birthDate: '13700101', captcha: null, mobileNumber: '0912', appId: 7 },
  ],
  [
    ibanOwner('470990000000001234567890', true),
    () => virtualCounterApi.getIbanSummary('470990000000001234567890'),
  ],
  [
    ibanOwner('470170990000001234567890', false),
    () => virtualCounterApi.getIbanSummary('470170990000001234567890'),
  ],
])('the counter asks for %s', sends);

test('the counter names the customer when it has to, even without a code', async () => {
  await virtualCounterApi.getCardDestinationSummary(card, '6037', true);
  expect(received().headers.nationalCode).toBe('');
  await virtualCounterApi.getCardDestinationSummary(card, '6037');
  expect(received().headers).not.toHaveProperty('nationalCode');
});

const applicant = { nationalCode: '001', mobileNumber: '0912', birthDate: '1370/01/01', requestType: 'OA' };
const confirmation = { mobileNumber: '0912', customerCIF: '77', requestType: 'OA', appId: 7, ticket: 'next' };
const shahab = { customerCode: '5', identificationNo: '001', appId: 7, ticket: 'next' };

test.each<Case>([
  [
    'Login/MobileLogin2?lang=fa',
    () => preLoginApi.login('علی۱', 'رمز۲', 'device'),
    { username: 'علی1', password: 'رمز2', deviceId: 'device' },
  ],
  ['Version/IosInfo?ClientVersion=2.0&CurrentIosVersion=18.1', () => preLoginApi.checkForUpdate()],
  ['GetChannelsInfo?AppId=7', () => preLoginApi.getChannelsInfo()],
  ['bank-branches?type=null&lang=fa', () => preLoginApi.getBankBranches()],
  ['SendOtpForCustomer/VC_Register', () => preLoginApi.recieveCode_VC(), null],
  [
    'NewOpenAccount/GetPersonInfo2',
    () => preLoginApi.openAccountPersonalInfo({ ...applicant, ticket: 'next' }),
    { ...applicant, ticket: 'next' },
    'next#001#0912#1370/01/01',
  ],
  [
    'NewOpenAccount/Register',
    () => preLoginApi.openAccountRegister(confirmation),
    confirmation,
    'next#0912#77#OA#7',
  ],
  [
    'NewOpenAccount/Register',
    () => preLoginApi.openAccountRegister({ mobileNumber: '0912' }),
    { mobileNumber: '0912' },
    'undefined#0912#undefined#undefined#undefined',
  ],
  [
    'NewOpenAccount/Verification',
    () => preLoginApi.openAccountCodeVerification({ ...confirmation, password: '5678' }),
    { ...confirmation, password: '5678' },
    'next#0912#77#5678#OA#7',
  ],
  ['NewOpenAccount/GetShahabCode', () => preLoginApi.openAccountGetShahab(shahab), shahab, 'next#5#001#7'],
  ['NewOpenAccount/Pay', () => preLoginApi.openAccountPayment({ amount: '1' }), { amount: '1' }],
])('without a login the app asks for %s', sends);

test('an Android phone asks for its own versions', async () => {
  const other = jest.replaceProperty(phone, 'os', 'android');
  await sends('Version/AndroidInfo?ClientVersion=2.0&CurrentApiLevel=34', () => preLoginApi.checkForUpdate());
  other.restore();
});

test.each([
  ['ticket', 'ticket'],
  ['', 'undefined'],
])('a phone with the activation ticket %j signs over %s', async (activationTicket, signed) => {
  await secureStorage.setItem('activationTicket', activationTicket);
  await sends(
    'NewGiftCard/VC_GetOrders?code=001',
    () => preLoginApi.getGiftOrders_VC('001'),
    undefined,
    `${signed}#001`,
  );
  await sends(
    'NewOpenAccount/VerifyInitialInfo3',
    () => preLoginApi.openAccountUserVerification(applicant),
    applicant,
    `${signed}#001#0912#1370/01/01`,
  );
});
