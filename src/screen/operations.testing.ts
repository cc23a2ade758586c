/*
 * Builds the tables of operations that the tests send one by one to the sandbox bank. Each row
 * pairs the path and the sum to expect with a function that does the preparatory steps and gives
 * back the order, still unsent. The test logs in as `demo`, calls that function, dispatches the
 * order through a page's sending hook, and then compares the path and the moved sum with the row.
 * Preparation works on the same store and bank as the order itself, so its steps have to run in
 * sequence. The constants and small builders at the top are shared by many rows, and a change to
 * one of them reaches every row that uses it.
 */
import { bankApi } from '@/api/bankApi';
import type { Outcome } from '@/domain/operation/perform';
import { PIN } from '@/sandbox/books/accounts';
import { PIN2, PRINTED } from '@/sandbox/books/cards';
import { jalaliDigits } from '@/sandbox/books/cheques/leaf';
import { feesOf, products } from '@/sandbox/books/opening/products';
import { latestCode } from '@/sandbox/visitor';
import * as card from '@/screen/account/cardService/cardOperations';
import { payBill } from '@/screen/bill/bills/billActions';
import { buyVoucher } from '@/screen/bill/voucher/voucherActions';
import { receiptIssuance } from '@/screen/cardlessCash/issue/cardLessCashActions';
import { cancelCardless } from '@/screen/cardlessCash/tickets/cardLessCashListActions';
import { type DecisionParams, decide } from '@/screen/cartable/decision/decide';
import { submitActivation, submitDeActivation, updateProfile } from '@/screen/cheque/activation';
import * as chakad from '@/screen/cheque/operations';
import * as paper from '@/screen/cheque/paper/paperOperations';
import * as sayad from '@/screen/cheque/sayad/inquiry/sayadOperations';
import { addSayadCheque } from '@/screen/cheque/sayad/register/addSayadCheque';
import { DalviraServiceProvider } from '@/screen/dalvira/activation/DalviraServiceProvider';
import { sendSerialRequest } from '@/screen/dalvira/activation/sendSerialRequest';
import * as counterBill from '@/screen/dashboard/cardMode/bill/dashboardPayBillActions';
import * as counterCharge from '@/screen/dashboard/cardMode/charge/buyVoucher';
import * as counterTag from '@/screen/dashboard/cardMode/etc/chargeEtc';
import { payFee } from '@/screen/dashboard/cardMode/investment/payFee';
import * as counterLoan from '@/screen/dashboard/cardMode/loan/payLoanAtCounter';
import { transferCardMoney } from '@/screen/dashboard/cardMode/transfer/transferCardMoney';
import { operateAtCounter as atCounter } from '@/screen/dashboard/payment/counterPayment';
import { getCardBalance } from '@/screen/dashboard/payment/getCardBalance';
import * as tag from '@/screen/etc/etcActions';
import { type Mode, sendRequest } from '@/screen/giftCard/giftCardActions';
import { payLoan } from '@/screen/loan/pay/payLoanActions';
import { cardIssuance, findTransactionCode, submitPayment } from '@/screen/openAccount/openAccountActions';
import { cancelStandingOrder } from '@/screen/people/standingOrders/standingOrderActions';
import { changeCardPIN } from '@/screen/setting/security/firstPin';
import { changeAccountCheckPassword } from '@/screen/setting/security/passwordRequirement';
import { actFor, bank, keep, login, store } from '@/screen/testing';
import { transferHavale } from '@/screen/transfer/periodic/transferHavale';
import { doCardTransfer, transferAccountMoney } from '@/screen/transfer/repeat/transferActions';
import { doTransactionByType, type IbanType } from '@/screen/transfer/smart/doTransactionByType';
import { type PasswordChange, userActions } from '@/state/slices/user';
import type { AppThunk } from '@/store';

// For tests: every operation that moves money or ends on a receipt, in a form that the sandbox bank carries out.

export type Order = AppThunk<Promise<Outcome>>;
/** `rials` is what moves in all. `order` asks first whatever its form would have asked; `demo` is logged in. */
export type Operation = [name: string, path: string, rials: number, order: () => Order | Promise<Order>];

/** Of a page's records, the fields that reach the bank. */
const some = <Whole>(fields: Partial<NoInfer<Whole>>) => fields as Whole;

/**
 * ACCOUNT and PAN pay in most rows. DEPOSIT pays the Satna transfer and serves as the second
 * account linked to the card.
 */
const [ACCOUNT, DEPOSIT, PAN] = ['1234567890', '2010045873', '9900111234567896'];
/**
 * The IBAN stands here without its country letters, as the transfer forms pass it on.
 */
const [TO_ACCOUNT, TO_CARD, TO_IBAN] = ['1204418530', '9900113109277460', '820540102680020817909002'];
/**
 * OWN_IBAN ends in the digits of ACCOUNT, so the two have to change together. Cashing a cheque
 * puts 'IR' before it, while the counter's subscription sends it bare.
 */
const [OWN_IBAN, MOBILE, TAG] = ['470990000000001234567890', '09120000001', '1000000000011'];
/**
 * The loan is looked up by this card number, and the standing order pays to it as well.
 */
const LOAN_CARD = '9900117066210372';
/**
 * Text, as the forms give it. The rows that use it state 100_000 as a number of their own, so a
 * new value here has to be entered there too.
 */
const amount = '100000';
const account = { accountNumber: ACCOUNT, accountPin: PIN, passwordType: 3 };
const cardInfo = { pan: PAN, pin2: PIN2, cvv2: PRINTED.cvv2, expirationDate: PRINTED.expiry };
/**
 * Asks the bank who owns the destination card. The answer carries the transfer info and the
 * inquiry's id, which the card transfers hand back with the order. It is a function because the
 * question needs a login and so cannot be asked while the module loads.
 */
const cardOwner = async () => (await bankApi.getCardOwner({ pan: PAN }, TO_CARD)).data;

/**
 * The smart transfers name their payer twice: here by id and kind, and in the model by number and
 * PIN.
 */
const source = { sourceId: 101, sourceType: 'account' } as const;
const fromAccount = { sourceAccountInfo: account, amount, isRepetitive: false };
/**
 * The defaults give 100,000 rials from ACCOUNT, which suits Paya and the instant payment. Satna
 * passes '160000000' and DEPOSIT instead. The account's number and the sum are set after the
 * spreads, since otherwise the defaults would win; PIN and password type stay those of `account`.
 */
const smartToIban = (ibanType: IbanType, sum = amount, accountNumber = ACCOUNT) => {
  const sourceAccountInfo = { ...account, accountNumber };
  const model = { ...fromAccount, sourceAccountInfo, amount: sum, DestinationIban: TO_IBAN };
  return doTransactionByType({ ...source, type: 'iban', ibanType, model });
};
/**
 * Stands for the answers that a customer gives on the confirmation page of a repeated transfer.
 * The repeats to an account, an IBAN and a card share it.
 */
const confirmed = { repetitive: false, reasonCode: 'DEBT', rows: [] };
const repeated = { type: '', amount, distOwner: '' };
/**
 * One function serves both kinds of destination, and `typeCode` tells them apart: without it the
 * row expects the internal transfer's path, with 'paya' the Paya path.
 */
const repeat = (dist: string, typeCode?: 'paya') =>
  transferAccountMoney(account, { ...repeated, source: ACCOUNT, passwordType: 3, dist, typeCode }, confirmed);
/**
 * Used after `fromAccount` or beside `cardInfo`, so that the account's and the card's payment of a
 * loan differ in nothing but their payer.
 */
const instalment = { amount, destinationAccountNumber: '7700066210', reasonCode: 'DEBT' };
/**
 * Fetches the loan first, because the payment takes the whole record that the bank gave. The
 * number then decides the way of paying: ACCOUNT leads to AccountInstallment/PayLoan and PAN to
 * CardInstallment/PayLoan.
 */
const loanFrom = async (number: string) => {
  const loan = (await bankApi.getCardInfo(LOAN_CARD)).data;
  // Both secrets are filled in whoever pays, so the same object fits an account and a card.
  const payInfo = {
    accountPin: PIN,
    cardPassword: PIN2,
    amount,
    oTPPassword: '',
    reason: { code: 'DEBT', name: '' },
  };
  // Any number other than PAN counts as an account here. A row with a second card would need this
  // comparison widened.
  const payer = { number, isCard: number === PAN, passwordType: 3 };
  return payLoan({ source: payer, loan, payInfo, addToInstallmentList: false }, []);
};
/**
 * A list of exactly one bill, so `sum` is all that may move. It has to equal the row's rials:
 * '1250000' here stands against 1_250_000 there.
 */
const bill = (billId: string, payId: string, sum: string) => ({
  isShown: false,
  bills: [{ id: 1, billId, payId, mobile: null, amount: sum, isRedundant: false }],
});
/**
 * Paid by account in the customer's table and by card at the counter; both rows therefore expect
 * the same sum.
 */
const water = bill('7721263140111', '125040120', '1250000');
/**
 * Serves the customer's and the counter's purchases alike. With one voucher the total stays at
 * `amount`; two would no longer agree with the 100_000 in the rows.
 */
const charge = (type: 'topUp' | 'voucher') => ({
  type,
  selectedOperator: { name: '', key: 'RighTel' },
  selectedCard: { number: PAN },
  mobileNumber: MOBILE,
  amount,
  numberOfVoucher: 1,
  cardPassword: PIN2,
  cardInfo,
});
/**
 * The mode settles the path: 'login' goes to GiftCardRequest and 'VC' to VC_GiftCardRequest. The
 * amount is a number here, not text, and both rows repeat it as their rials.
 */
const giftCard = (mode: Mode) => {
  const look = { giftCardProfileImageId: 11, giftCardProfileText: '', color: '', font: '' };
  const gift = { giftCardProfileAmountId: 1, amount: 505_000, giftCardPin: '97531' };
  return sendRequest(mode, { ...look, ...gift, cardInfo });
};
const newCard = { cardInfo, branchCode: '1001', mobileNumber: MOBILE, replicaReason: '1' };
/**
 * `index` is the account's place on the card. The rows count from 1: ACCOUNT is 1 and DEPOSIT is
 * 2.
 */
const linked = (accountNumber: string, index: number) => ({ accountNumber, index, accountType: '' });

/**
 * The serial fills the last six of sixteen digits: 110114 gives '9900000000110114'. A serial of
 * another length would give an id of another length. The rows choose different leaves for
 * different operations, because what can be done with a cheque depends on its state in the
 * sandbox's books.
 */
const leaf = (serial: number) => ({ sayyadId: `9900000000${serial}` });
/**
 * Blank values for fields that an order's type demands. Rows spread it first, so that a date of
 * their own replaces the empty one.
 */
const registry = { seriesNo: '', serialNo: '', amount, dueDate: '', description: '' };
/**
 * Gives a list with one person in it, since the cheque orders take several receivers or
 * guarantors.
 */
const person = (idCode: string) => [{ idType: '1', idCode, name: 'کسی' }];
/**
 * The second person is the one who logs in as `cheques`. The guarantor's row relies on this:
 * whoever is named has to be able to sign.
 */
const [toDirect, toCheques] = [person('0452198739'), person('4510278365')];
const letter = { letterNumber: '1', letterDate: '14050101' };
/**
 * Thirty days in milliseconds, counted from the bank's clock and not the device's. It is worked
 * out when an order is prepared, so the date stays ahead of the bank's day. Rows then shape it as
 * their order wants it: a Date, an ISO string, eight Jalali digits, or the same digits with
 * slashes, as 14050201 becomes 1405/02/01.
 */
const inAMonth = () => new Date(bank.now().getTime() + 30 * 86_400_000);
/**
 * Locking and cashing use this same leaf. Only the cashing moves money, and its row repeats the
 * 5_000_000.
 */
const cashing = { ...leaf(220102), cashingAmount: 5_000_000, holderIban: `IR${OWN_IBAN}` };
/**
 * Gives a fresh order at each call. One row sends it as the operation under test; the guarantor's
 * yes dispatches it beforehand as a preparation.
 */
const nameGuarantor = () => chakad.setGuarantorsDetermination({ ...leaf(210103), guarantors: toCheques });

/**
 * Replaces the `demo` session by the company's and acts for one of its customers before it asks
 * for the cartable, as the list depends on who asks. Accepting has to be the last signature still
 * needed: it carries out the transfer of 25,000,000 rials. Rejecting goes to
 * Workflow/DashboardAction and moves nothing.
 */
async function decision(isAccepted: boolean) {
  await login('company');
  await actFor(41);
  // Takes the first entry only. If the cartable is empty, `item` is undefined and the next line
  // throws, so the test stops before any decision is sent.
  const [item] = (await bankApi.getCartable({ pageSize: 1, offset: 0 })).data.workflows ?? [];
  // No page is open whose lists could be reloaded, so `reloadLists` does nothing.
  const params = some<DecisionParams>({ detail: some({ serviceKey: item.serviceKey }), reloadLists() {} });
  // The reason goes along with an acceptance too; `isAccepted` alone distinguishes the two rows.
  const action = { workflowRunId: item.workflowRunId, isSign: true, isAccepted, rejectReason: 'No' };
  // The company pays from its own account, so the number of `account` is replaced while its PIN
  // and password type are kept.
  return decide(params, { ...action, accountPin: PIN }, { ...account, accountNumber: '1500410081' });
}

/**
 * The password form hands over its order through a callback, and this turns that into a promise of
 * an order like those of the other rows.
 */
const newPassword = () =>
  new Promise<Order>((resolve) => {
    // The current password has to be the one that `demo` logs in with, and the other two have to
    // be equal.
    const typed = { currentPassword: 'demo1234', newPassword: 'newpass99', confirmPassword: 'newpass99' };
    // `change` is wrapped and not called: calling it here would send the request during
    // preparation, before the test has arranged the bank's answer. If the callback brings nothing,
    // the promise stays open and the test runs into its time limit.
    const callback: PasswordChange['callback'] = (change) => change && resolve(() => change());
    const request = { ...typed, isPassExpired: false, callback };
    store.dispatch(userActions.changePasswordSidebar(request, { sagas: true }));
  });

/**
 * Picks up an opening that the sandbox already holds, by its tracking code. 700005 is the one that
 * waits for its payment and 700007 the one that waits for its card. It returns the store's state
 * as the second call leaves it.
 */
async function resume(id: string) {
  const opening = { id, nationalCode: '0034567895' };
  // This first call carries no password; it makes the bank send out the code that the next one
  // needs.
  await store.dispatch(findTransactionCode({ ...opening, authNeeded: false, password: '' }));
  // `latestCode` is read only after the first call has ended. Read any earlier, it would give an
  // older code or none.
  await store.dispatch(findTransactionCode({ ...opening, authNeeded: true, password: latestCode(bank) }));
  return store.getState().openAccount;
}
/**
 * The payment's row uses the first product for its fees, its minimum balance and its code, so the
 * three always belong together.
 */
const [product] = products;
const openingFees = Number(feesOf(product, false));
/**
 * Computed while the module loads, since the table needs the sum as a plain value. The customer
 * pays the smallest opening balance and the fees in one payment.
 */
const openingSum = Number(product.profile.openingMinBalance) + openingFees;

// biome-ignore format: a table
export const ofCustomer: Operation[] = [
  ['a transfer to an account', 'TransferMoney/Internal/DoTransfer', 100_000, () =>
    doTransactionByType({ ...source, type: 'account', model: { ...fromAccount, destinationAccountNumber: TO_ACCOUNT } })],
  ['a transfer to a card', 'CardTransferMoney/DoTransfer', 100_000, async () =>
    doTransactionByType({ ...source, type: 'card', model: { ...(await cardOwner()), cardInfo, amount, destinationPan: TO_CARD, isrepetitive: false } })],
  ['Paya', 'TransferMoney/Paya/DoTransfer', 100_000, () => smartToIban('paya')],
  ['Satna', 'TransferMoney/Satna/DoTransfer', 160_000_000, () => smartToIban('satna', '160000000', DEPOSIT)],
  ['an instant payment', 'InstantPayment/DoTransfer', 100_000, () => smartToIban('pol')],
  ['a transfer to a loan', 'AccountInstallment/PayLoan', 100_000, () =>
    doTransactionByType({ ...source, type: 'accountInstallment', model: { ...fromAccount, ...instalment } })],
  ["a card's transfer to a loan", 'CardInstallment/PayLoan', 100_000, () =>
    doTransactionByType({ ...source, type: 'cardInstallment', model: { cardInfo, ...instalment } })],
  ['a repeat to an account', 'TransferMoney/Internal/DoTransfer', 100_000, () => repeat(TO_ACCOUNT)],
  ['a repeat to an IBAN', 'TransferMoney/Paya/DoTransfer', 100_000, () => repeat(TO_IBAN, 'paya')],
  ['a repeat to a card', 'CardTransferMoney/DoTransfer', 100_000, async () => {
    // The answer writes these names with a small first letter and the order with a capital one,
    // hence the renaming.
    const { transferInfo: TransferInfo, inquiryTransactionId: InquiryTransactionId } = await cardOwner();
    // `repeated` comes first and supplies the amount with blank texts; the card, its destination
    // and the inquiry's two values are added to it.
    return doCardTransfer(cardInfo, { ...repeated, source: { number: PAN }, userCardId: 201, dist: TO_CARD, TransferInfo, InquiryTransactionId }, confirmed);
  }],
  ['a standing order', 'RegisterStandingOrder/Register', 0, () =>
    transferHavale({ source: { number: ACCOUNT, passwordType: 3 }, destination: { type: 3, number: LOAN_CARD }, amount, startDate: inAMonth(), period: '1', periodCount: '2', periodTypeCode: 3, description: '', isPinComplete: true }, PIN)],
  ['the end of a standing order', 'CancelStandingOrder/Cancel', 0, async () => {
    // Needs a standing order on the first page of the bank's list. With none, `order` is undefined
    // and the next line throws.
    const [order] = (await bankApi.getStandingOrderList(1)).data.infoList ?? [];
    // The list calls the destination `destinationAccountNo`, the cancellation
    // `destinationAccountNumber`.
    return cancelStandingOrder({ standingOrderCode: order.standingOrderCode, sourceAccountNumber: order.accountNumber, destinationAccountNumber: order.destinationAccountNo });
  }],
  ['an instalment by account', 'AccountInstallment/PayLoan', 100_000, () => loanFrom(ACCOUNT)],
  ['an instalment by card', 'CardInstallment/PayLoan', 100_000, () => loanFrom(PAN)],
  ['a bill by account', 'Bill/PayAccountBills', 1_250_000, () => payBill({ ...water, sourceAccountInfo: account }, false)],
  ['a bill by card', 'Bill/PayCardBills', 864_000, () => payBill({ ...bill('4512087330228', '86440123', '864000'), cardInfo }, true)],
  ['a top-up', 'PurchaseVoucher/TopUp', 100_000, () => buyVoucher(charge('topUp'), true)],
  ['a voucher', 'PurchaseVoucher/PurchaseVoucher', 100_000, () => buyVoucher(charge('voucher'), true)],
  ['cardless cash', 'Cardless/receiptIssuance', 100_000, () =>
    receiptIssuance({ cardInfo, amount, mobileNumber: MOBILE, password: '864209', isrepetitive: true })],
  ['the end of cardless cash', 'CancelCardless/receiptCancellation', 500_000, () =>
    cancelCardless(some({ cardNumber: PAN, traceNumber: '610007', ticketAmount: '500000' }), PIN2)],
  ['a gift card', 'NewGiftCard/GiftCardRequest', 505_000, () => giftCard('login')],
  ["a tag's charge", 'ETCCharge/ChargeEtc', 100_000, () => tag.chargeEtc({ etcSerial: TAG, cardInfo, amount })],
  ['charge from tag to tag', 'Etc/TransferChargeFromEtc', 100_000, () =>
    tag.transferEtcCharge(some({ sourceEtcSerial: TAG, destinationEtcSerial: '1000000000012', amount }))],
  ["a tag's block", 'Etc/BlockEtc', 0, () => tag.blockEtc(TAG)],
  ["a tag's inactivation", 'ETCInactivation/DoTransaction', 0, () => tag.inactivationEtc('1000000000012')],

  ['a cheque book', 'Cheque/RequestChequeBook', 0, () =>
    paper.requestChequeBook({ currentAccount: some({ number: ACCOUNT, passwordType: 3 }), accountPassword: PIN, chequeBookType: some({ key: '25' }), selectedBranch: some({ branchCode: '1001' }) })],
  ["a leaf's block", 'BlockCheque/DoTransaction', 0, () => paper.blockCheque({ series: '1101', serial: '110112' }, account)],
  ["a leaf's amount", 'ChequeAmountConfirm/DoTransaction', 0, () => paper.chequeConfirm({ series: '1101', serial: '110113' }, amount, account)],
  ['a Sayad cheque', 'Pichak/Register', 0, () =>
    addSayadCheque({ ...leaf(110114), amount, dueDate: jalaliDigits(inAMonth()).replace(/(....)(..)/, '$1/$2/'), persons: toDirect, SourceAccountInfo: { AccountNumber: ACCOUNT, passwordType: 3 } }, PIN)],
  ['a Sayad cheque from its book', 'Pichak/Register', 0, () =>
    chakad.submitChequeRegister({ ...registry, ...leaf(110111), dueDate: inAMonth().toISOString(), toIban: '', persons: toDirect, sourceAccountInfo: account })],
  ['a yes to a Sayad cheque', 'Pichak/ConfirmCheque', 0, () => sayad.confirmCheque({ ...registry, ...leaf(120101), requestType: 1 })],
  ["a Sayad cheque's transfer", 'Pichak/TransferCheque', 0, () => sayad.transferCheque({ ...registry, ...leaf(120102), toIban: '', persons: toCheques })],
  ['a digital cheque book', 'Chakad/DigitalChequebookRequest', 0, () =>
    chakad.requestDigitalChequeBook({ pageCount: 25, branchCode: 1401001, sourceAccountInfo: account })],
  ['a digital cheque', 'Chakad/ChequeIssue', 0, () =>
    chakad.issueChakad(some({ ...leaf(210113), sourceAccountInfo: account, Amount: amount, dueDate: jalaliDigits(inAMonth()), receivers: toDirect }))],
  ['a yes to a digital cheque', 'Pichak/ConfirmCheque', 0, () => chakad.handleConfirmCheque(some(leaf(220101)))],
  ["a digital cheque's transfer", 'Chakad/ChakadTransfer', 0, () => chakad.transferCheque({ ...leaf(220111), acceptTransfer: true, receivers: toCheques })],
  ["a cheque's lock", 'Chakad/LockChequeForCashing', 0, () => chakad.setLockChequeForCashing(some({ ...cashing, cashierBranchCode: 1001 }))],
  ["a cheque's unlocking", 'Chakad/UnlockChequeForCashing', 0, () => chakad.setUnLockCheque(some(leaf(220104)))],
  ["a cheque's cashing", 'Chakad/ChequeClearing', 5_000_000, () => chakad.cashingCheque(cashing)],
  ["a cheque's block", 'Chakad/BlockChakad', 0, () => chakad.setBlockCheque({ ...letter, reasonCode2: 1, sayadId: leaf(210102).sayyadId })],
  ["a cheque's unblocking", 'Chakad/UnblockChakad', 0, () => chakad.setUnBlockCheque({ ...letter, ...leaf(210107) })],
  ["a cheque's revocation", 'Chakad/RevokeCheque', 0, () => chakad.setRevokeCheque(leaf(210101))],
  ['a request for a guarantee', 'Chakad/RequestForGuarantee', 0, () => chakad.setRequestGuaranteeCheque(leaf(220103))],
  ['naming a guarantor', 'Chakad/GuarantorsDetermination', 0, nameGuarantor],
  ["a guarantee's stop", 'Chakad/StopGuarantorSigning', 0, () => chakad.setStopGuarantorSign(leaf(210106))],

  ["a card's first PIN", 'Card/ChangeCardPIN', 0, () => changeCardPIN(cardInfo, '8642')],
  ["a card's new account", 'AddAccountToCard/DoTransaction', 0, () => card.addAccountsToCard(cardInfo, ['3050091264'])],
  ["a card's default account", 'ChangeDefaultAccount/doTransaction', 0, () => card.changeAccountDefault(cardInfo, linked(ACCOUNT, 1), linked(DEPOSIT, 2))],
  ["a card's account less", 'RemoveAccountFromCard/doTransaction', 0, () => card.removeAccountFromCard(cardInfo, linked(DEPOSIT, 2))],
  ["a card's renewal", 'RenewReplicaCard/Renew', 0, () => card.renewAndReplica(newCard, 'renew')],
  ["a card's replica", 'RenewReplicaCard/Replica', 0, () => card.renewAndReplica(newCard, 'replica')],
  ["a card's block", 'BlockCard/Block', 0, () => card.blockCard(PAN)],
  ["an account's PIN", 'AccountPassword/ChangeAccountPassword', 0, () => () => card.changeAccPassword(102, PIN, '864209')],
  ["an account's need of its PIN", 'AccountPassword/ChangeAccountCheckPassword', 0, () => () =>
    changeAccountCheckPassword({ id: 101, passwordType: 3 }, PIN)],
  ['a new login password', 'UserPassword/ChangePassword', 0, newPassword],
  ["a card's new token", 'Otp/Register', 0, async () => {
    // Has the bank send the activation code. It has to finish before the next line, which reads
    // the latest code.
    await DalviraServiceProvider.sendOtpActivation(MOBILE);
    return sendSerialRequest({ cardNumber: PAN, phoneNumber: MOBILE, activationCode: latestCode(bank) });
  }],
];

// biome-ignore format: a table
export const ofSigners: Operation[] = [
  ["a guarantor's yes", 'Chakad/GuarantorSign', 0, async () => {
    // `demo` names the guarantor while still logged in; after the next line the session belongs to
    // somebody else. It has to be the same leaf that is signed below.
    await store.dispatch(nameGuarantor());
    await login('cheques');
    // 1 is the yes. The leaf is written out again because `nameGuarantor` keeps its own to itself.
    return chakad.setGuarantorSign({ ...leaf(210103), acceptGuarantee: 1 });
  }],
  ['activating digital cheques', 'Chakad/CustomerActivation', 0, async () => {
    // `demo` starts with digital cheques active, as the two rows below rely on, so there is
    // something to activate only after this.
    await store.dispatch(submitDeActivation());
    return submitActivation();
  }],
  ['renewing that activation', 'Chakad/CustomerActivation', 0, updateProfile],
  ['ending that activation', 'Chakad/CustomerDeactivation', 0, submitDeActivation],
  ["the cartable's last signature", 'AccountTransferMoney/DoDashboardTransaction', 25_000_000, () => decision(true)],
  ["the cartable's rejection", 'Workflow/DashboardAction', 0, () => decision(false)],
];

// biome-ignore format: a table
export const ofCounter: Operation[] = [
  ["the counter's transfer", 'CardTransferMoney/VC_DoTransfer', 100_000, async () => {
    const { transferInfo: TransferInfo, inquiryTransactionId: InquiryTransactionId } = await cardOwner();
    // The counter takes the expiry as separate year and month, and the PIN beside the card instead
    // of inside `cardInfo`. `some` lets the source hold just the fields that are sent.
    const payer = { source: some<Parameters<typeof transferCardMoney>[0]['source']>({ cardNumber: PAN, expYear: '12', expMonth: '12' }), sourcePass: PIN2, cvv2: '', userCardId: 0 };
    // `atCounter` wraps the counter's payments so that they end in an outcome like the customer's
    // orders. The balance and the gift card below go without it.
    return atCounter(transferCardMoney({ ...repeated, ...payer, dist: TO_CARD, TransferInfo, InquiryTransactionId }));
  }],
  ["the counter's bill", 'Bill/VC_PayCardBills', 1_250_000, () => atCounter(counterBill.payBill({ ...water, cardInfo }))],
  ["the counter's top-up", 'PurchaseVoucher/VC_TopUp', 100_000, () => atCounter(counterCharge.buyVoucher(charge('topUp')))],
  ["the counter's voucher", 'PurchaseVoucher/VC_PurchaseVoucher', 100_000, () => atCounter(counterCharge.buyVoucher(charge('voucher')))],
  ["the counter's tag charge", 'ETCCharge/VC_ChargeEtc', 100_000, () => atCounter(counterTag.chargeEtc({ etcSerial: TAG, cardInfo, amount }))],
  ["the counter's instalment", 'CardInstallment/VC_PayLoan', 100_000, () =>
    atCounter(counterLoan.payLoan({ cardInfo, amount, destinationCardPan: '9900117012345678' }))],
  ["the counter's subscription", 'Sejam/Pay', 1_000_000, () =>
    atCounter(payFee(some({ nationalCode: '1234567891', birthDate: '13690418', sheba: OWN_IBAN, amount: '1000000', cardInfo })))],
  ["the counter's balance", 'CardList/VC_GetCardBalance', 0, () =>
    getCardBalance({ pan: PAN, pin2: PIN2, expirationYear: '12', expirationMonth: '12' })],
  ["the counter's gift card", 'NewGiftCard/VC_GiftCardRequest', 505_000, async () => {
    // The ticket has to be kept before the order is made and sent, as the counter's gift card is
    // ordered without a customer's login.
    await keep({ activationTicket: 'registered' });
    return giftCard('VC');
  }],
  ['opening an account', 'NewOpenAccount/PayCreateAccount', openingSum, async () => {
    const { customerCode } = await resume('700005');
    // `depositAmount` is the whole payment, with the fees inside it, and `feeAmount` says how much
    // of it they are. The sum has to equal the amount charged to the card in the next line.
    const order = { customerCode, profileProductCode: product.profile.productCode, deliveryBranch: '1001', feeAmount: openingFees, depositAmount: openingSum };
    return submitPayment({ cardInfo, amount: openingSum }, order);
  }],
  ["a new account's card", 'NewOpenAccount/CardIssuance', 0, async () => {
    // The account exists already, so its number comes from the receipt of the resumed opening.
    // Without a receipt the number would be undefined.
    const { customerCode, receipt } = await resume('700007');
    return cardIssuance({ customerCode, accountNumber: receipt?.createAccountRseult?.accountNo });
  }],
];

/** These end on a page or a word of their own. All others must store a receipt. */
export const withoutReceipt =
  /GiftCardRequest|RevokeCheque|Password|Customer(A|Dea)ctivation|Dashboard|NewOpenAccount|Otp/;
