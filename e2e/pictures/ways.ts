/*
 * Maps route names to what it takes to reach them in a browser driven by Playwright. `params`
 * holds the values a route is opened with; `walks` holds a starting route followed by steps, for
 * pages that depend on something loaded or chosen earlier. The steps come from small helpers that
 * take their target first and the page later, so both tables can be built at import, before there
 * is a browser. Most labels are matched in Persian and English at once, so one walk serves both
 * languages. The tables meet in `open`, which looks up `params` when its step runs.
 */
import type { Page } from 'playwright-core';
import olderEn from '../../src/i18n/texts/first/en.json';
import olderFa from '../../src/i18n/texts/first/fa.json';
import newerEn from '../../src/i18n/texts/second/en.json';
import newerFa from '../../src/i18n/texts/second/fa.json';
import type { RouteName } from '../../src/state/routes';
import { fill, number, openRoute, press } from '../browser';
import { OTHER_CARD, OWN_CARD } from '../counter';

/**
 * Used both as data and as a label: many routes are opened with it, and the LoanStatusModal walk
 * taps it in the source picker. A new value therefore has to be one that the picker lists.
 */
const ACCOUNT = '1234567890';
const TAG = '1000000000011';
/**
 * Amounts in these samples are mostly digit strings, but `gift.amount`, the chart values and the
 * investment limits are numbers. Keep each kind when changing a value.
 */
const amount = '1250000';
const mobileNumber = '09120000001';
/**
 * An empty callback, because etcTagDest is opened with a function under this name. Calling it
 * changes nothing.
 */
const onSelect = () => {};

/**
 * The account number sits under `number` here. Routes opened with `accountNumber` get it added
 * beside this object, as checkAccountPassword does.
 */
const account = { id: 101, number: ACCOUNT, passwordType: 3 };
const selectedCard = { id: 201, number: OWN_CARD };
/**
 * setAsDefaultAccount spreads this twice and replaces only the number in the second copy, so the
 * old and new default differ in `accountNumber` and share the index and type.
 */
const linked = { accountNumber: ACCOUNT, index: 1, accountType: 'جاری' };
const cardInfo = { pan: OWN_CARD };
const bill = { billId: '7721263140111', paymentId: '125040120' };
/**
 * newCheque spreads this together with `cheque`. The keys don't overlap (`series` and `serial`
 * here, `seriesNo` and `serialNo` there), so the page receives both pairs. Change 1101 and 110111
 * in both objects to keep them in agreement.
 */
const leaf = { series: '1101', serial: '110111', accountNumber: ACCOUNT, passwordType: 3, tokenType: 0 };
const person = { idCode: '1234567891', name: 'سارا محمدی', idType: '1' };
/**
 * The last six digits of `sayyadId` are the serial number, 110111, so the two change together.
 */
const cheque = {
  sayyadId: '9900000000110111',
  seriesNo: '1101',
  serialNo: '110111',
  amount,
  dueDate: '1406/01/15',
  description: 'اجاره',
};
/**
 * Spelled `sayadId` with one y, unlike `sayyadId` in `cheque`, so the two objects are not
 * interchangeable. Routes that need another cheque spread this one and put their own `sayadId`
 * after it, where the later key wins.
 */
const held = { sayadId: '9900000000220102', chequeType: 1 };
const charge = {
  type: 'topUp',
  selectedOperator: { key: 'Mci', name: 'همراه اول' },
  selectedCard,
  mobileNumber,
  amount: '50000',
  cardInfo,
};
/**
 * The figures agree with each other: 36 instalments of 1,250,000 make the total of 45,000,000, and
 * with 12 paid the other 24 make the 30,000,000 that remains. The IBAN also ends in the account
 * number. Change one and the others have to follow.
 */
const loan = {
  accountType: 4,
  ibanNumber: 'IR470990000000007700066210',
  amount,
  totalAmount: '45000000',
  totalRemain: '30000000',
  allLoanCount: '36',
  payLoanCount: '12',
  defTotal: '0',
  accountNumber: '7700066210',
  cardNumber: '9900117066210372',
  firstName: 'مریم',
  familyName: 'رضایی',
};
/**
 * Spread into three routes that name their rows differently: batchDetails takes them as `data`,
 * while the two receipts take them as `batchDetails`.
 */
const batch = { isBatch: true, serviceName: 'انتقال وجه گروهی' };
/**
 * Makes one row for each outcome, so that success and failure both appear: index 0 gives 7001 with
 * `isSuccess` true, and index 1 gives 7002 with it false.
 */
const batchRows = [true, false].map((isSuccess, index) => ({
  dest: { label: 'مقصد', value: ACCOUNT },
  amount: { label: 'مبلغ', value: amount, type: 'Amount' },
  transactionId: { label: 'شماره پیگیری', value: 7001 + index },
  state: isSuccess ? 'موفق' : 'ناموفق',
  isSuccess,
}));
/**
 * The whole object goes to the gift card routes that share `giftStep`, and giftCardBeforeSend adds
 * the card's own fields to it. giftCardConfirm takes only the amount.
 */
const gift = {
  giftCardProfileImageId: 1,
  giftCardProfileText: 'تولدت مبارک',
  color: '#000000',
  font: '',
  giftCardProfileAmountId: 1,
  amount: 1_000_000,
};
/**
 * One object serves four consecutive gift card routes, so a change to it shows on all four.
 */
const giftStep = { type: 'login', body: gift };
const shareholder = {
  name: 'سارا',
  familyName: 'محمدی',
  fatherName: 'علی',
  nationalCode: '1234567891',
  showableBirthDate: '1369/04/18',
  mobileNo: mobileNumber,
  postalCode: '1234567890',
  sheba: 'IR470990000000001234567890',
  amount: '2000000',
  cardInfo,
};

/** What a page is opened with. One that isn't named here or below needs nothing. */
export const params: { [Route in RouteName]?: Record<string, unknown> } = {
  accountInfo: { accountId: account.id },
  changeAccName: { id: account.id },
  changeAccPassword: { accountId: account.id, accountNumber: ACCOUNT },
  checkAccountPassword: { account: { ...account, accountNumber: ACCOUNT, type: 'Account' } },
  cardInfo: { cardId: selectedCard.id },
  changeCardName: { id: selectedCard.id },
  blockCard: { selectedCard },
  renewAndReplica: { selectedCard },
  renewAndReplicaConfirm: {
    data: {
      cardInfo,
      mobileNumber,
      selectedBranch: { name: 'ونک', code: '1002' },
      requestType: { key: 'renew', title: 'تمدید' },
    },
  },
  setAsDefaultAccount: { perDefAccount: linked, newDefAccount: { ...linked, accountNumber: '2010045873' } },
  removeAccountFromCard: { account: linked },
  addAccountToCard: { accounts: [linked] },
  cardAccountLimits: { isCard: false, accountOrCardNumber: ACCOUNT },
  AocLimitModal: { type: 'account', number: ACCOUNT, title: 'پایا', transactionType: 'پایا' },
  billPayment: { item: account },
  billConfirm: { ...bill, sourceAcc: account },
  voucherConfirm: { data: charge },
  cardLessCashConfirmScreen: { data: { amount, selectedCard, selectedMobileNumber: mobileNumber } },
  statement: { selectedAccount: account },
  FullscreenChart: {
    chart: {
      type: 'pieChare',
      values: [
        { title: 'خرید', value: 60, groupTotal: 600_000, color: '#EC6B06' },
        { title: 'قبض', value: 40, groupTotal: 400_000, color: '#0083CF' },
      ],
    },
  },
  loanStatus: { accountInfo: loan },
  loanAccInfo: { accountInfo: loan },
  loanCreditCalculate: { accountNumber: ACCOUNT },
  nonPresentFacilities: { account: { accountNo: ACCOUNT } },
  etcInfo: { etcSerial: TAG },
  etcBlock: { etcSerial: TAG },
  webViewScreen: { link: '/ecounter', title: 'Olvana' },
  openAccountTypeList: {
    list: [
      {
        accountProfileName: 'سپرده کوتاه‌مدت',
        productCode: '1',
        interestCalcRate: 5,
        openingMinBalance: amount,
      },
    ],
  },
  etcInactivation: { etcSerial: TAG },
  etcTransferCharge: { etcSerial: TAG },
  etcTagDest: { isMine: true, onSelect },
  etcConfirmScreen: { etcInfo: { amount, etcSerial: TAG, selectedSource: selectedCard } },
  confirmTransferETC: {
    etcInfo: { amount, owner: 'مریم رضایی', sourceTagSerial: TAG, destTagSerial: '1000000000061' },
  },
  giftCardList: { type: 'login' },
  giftCardChoosingFrame: { type: 'login' },
  giftCardChoosingText: { type: 'login', giftCardProfileImageId: 1 },
  giftCardColorAndFont: giftStep,
  giftCardChoosingPrice: giftStep,
  giftCardPassword: giftStep,
  giftCardPayment: giftStep,
  giftCardConfirm: { type: 'login', amount: gift.amount },
  giftCardBeforeSend: {
    type: 'login',
    item: { ...gift, id: 1, pan: OWN_CARD, status: 'Registered', cvv2: '123', expirationDate: '1212' },
  },
  chequeBook: { selectedAccount: account },
  requestChequebook: { selectedAccount: account },
  chequeSerieList: { account, serie: leaf.series },
  chequeHistoryScreen: { ...leaf, serial: '110104' },
  confirmCheque: leaf,
  blockChequeScreen: leaf,
  newCheque: { ...cheque, ...leaf, currentAccount: account },
  chequeAddReciever: { sayyadId: cheque.sayyadId, body: cheque },
  confirmNewCheque: {
    body: { ...cheque, persons: [person], SourceAccountInfo: { AccountNumber: ACCOUNT, passwordType: 3 } },
  },
  confirmTransferCheque: { ...cheque, persons: [person], receivers: [person] },
  inquiry: { type: 'confirm' },
  inquiryDetailsModal: { sayyadId: '9900000000120102', type: 'transfer' },
  chequeCashing: held,
  chequeLocking: held,
  chequeUnLocking: { ...held, sayadId: '9900000000220104' },
  chequeRejectChakad: held,
  transferDigitalCheque: held,
  confirmDigitalCheque: { ...held, sayadId: '9900000000220101' },
  digitalChequeInquiryService: { service: 1 },
  digitalChequeGuaranteeService: { service: 2 },
  digitalChequeBookStatus: { type: 'notProcessed' },
  batchDetails: { ...batch, data: batchRows },
  cartableReceipt: { ...batch, batchDetails: batchRows },
  chequeCartableReceipt: { ...batch, batchDetails: [person] },
  dalvira: { source: 'loggedin' },
  dalviraTokenActivation: { tokenType: 'pin2', source: 'loggedin' },
  dalviraAddToken: { tokenType: 'pin2', source: 'loggedin', cardNumber: OWN_CARD },
  addPeopleBankItem: { type: 'card', isAdd: true },
  dashboardAddPeopleBankItem: { type: 'card', isAdd: true },
  dashboardConfirmBillPayment: bill,
  dashboardConfirmVoucher: { data: charge },
  dashboardEtcConfirm: { etcInfo: { amount, etcSerial: TAG, cardInfo } },
  dashboardConfirmLoan: { payInfo: { amount, cardInfo }, desLoanInfo: loan },
  dashboardCardConfirm: {
    body: {
      type: 'کارت به کارت',
      source: { cardNumber: OWN_CARD },
      amount,
      dist: OTHER_CARD,
      distOwner: 'مریم رضایی',
    },
  },
  dashbaoardInfoCompletion: { regParams: shareholder },
  dashbaoardInvestmentPayment: {
    regParams: shareholder,
    min: 1_000_000,
    max: 50_000_000,
    coefficient: 100_000,
  },
  dashbaoardInvestmentConfirm: { regParams: shareholder },
};

/**
 * The result is `unknown` because only completion matters: a click, a fill and a route change can
 * resolve to different things and still be steps.
 */
type Step = (page: Page) => Promise<unknown>;
/**
 * The first element is the route where the walk begins and the rest are steps in order. Since the
 * route comes first, a longer walk can spread a shorter one at its head and still fit the type, as
 * `wholeBook` does with `book`.
 */
type Walk = [RouteName, ...Step[]];

/**
 * The role's type is read from the third parameter of `press`, so the two can't drift apart.
 * Leaving the role out passes `undefined` on to `press`.
 */
const tap =
  (name: RegExp, role?: Parameters<typeof press>[2]): Step =>
  (page) =>
    press(page, name, role);
/**
 * Opens a route in the middle of a walk, keeping what the earlier steps loaded or chose. The
 * lookup in `params` happens when the step runs; a route without an entry, such as
 * sourceTransferPicker, is opened with `undefined`.
 */
const open =
  (route: RouteName): Step =>
  (page) =>
    openRoute(page, route, params[route]);
const type =
  (label: RegExp, text: string): Step =>
  (page) =>
    fill(page, label, text);
/**
 * Finds its target by text instead of by role, for things that `tap` isn't used on. The visible
 * filter drops matches that are in the DOM but hidden, and `last` settles on one when several
 * remain, where Playwright would otherwise refuse an ambiguous click.
 */
const touch =
  (text: RegExp): Step =>
  (page) =>
    page.getByText(text).locator('visible=true').last().click();
/**
 * Chooses from an options menu by position, counting from 0: on standingOrderList, 0 leads to the
 * details, 1 to the history and 2 to the cancelling page. Positions avoid the need for a label in
 * each language.
 */
const option =
  (place: number): Step =>
  async (page) => {
    // Waits for this press before looking for a menu item. The pattern is anchored only at the
    // start, so a label may go on after the word for options.
    await press(page, /^(گزینه‌ها|Options)/);
    // Counts the menu items of the whole page, so adding or moving an entry in the app's menu
    // changes where these walks end.
    await page.getByRole('menuitem').nth(place).click();
  };
/**
 * Returns a whole walk, not a step, so it stands alone in the table. Places count from 0:
 * chequeSign uses 4 and needs at least five items in the list, with a cheque in the fifth. The
 * button is looked for inside the chosen item because other items can have one with the same name.
 */
const onItem = (place: number, name: RegExp): Walk => [
  'cartableScreen',
  (page) => page.getByTestId('cartableItem').nth(place).getByRole('button', { name }).click(),
];
/**
 * Joins the texts into one anchored pattern: `named('a', 'b')` gives /^(a|b)$/. The anchors demand
 * the full text, so a label that merely contains the wanted word doesn't match.
 */
const named = (...texts: string[]) => new RegExp(`^(${texts.join('|')})$`);
/**
 * Runs the picker on both languages of the first set of texts. Its argument is a union of the two,
 * so a key missing from either file fails to compile.
 */
const older = (pick: (texts: typeof olderFa | typeof olderEn) => string) =>
  named(pick(olderFa), pick(olderEn));
/**
 * Does the same for the second set, whose keys are arranged differently: `common` and `dashboard`
 * are read from here, `Cartable` and `main` from the first.
 */
const newer = (pick: (texts: typeof newerFa | typeof newerEn) => string) =>
  named(pick(newerFa), pick(newerEn));

const sign = older(({ Cartable }) => Cartable.sign);
const showDetail = older(({ Cartable }) => Cartable.showDetail);
/**
 * A pattern for the label, not a step; `type` needs it together with the digits to enter.
 */
const accountPin = older(({ TransferScreen }) => TransferScreen.accountPassword);
/**
 * Already a finished step, so walks list it without calling it.
 */
const confirm = tap(older(({ main }) => main.confirm));
/**
 * Stops with the smart transfer tab selected. Both walks that extend it open a further route from
 * that state.
 */
const smartTransfer: Walk = [
  'transferScreen',
  tap(
    older(({ TransferScreen }) => TransferScreen.smartTransfer),
    'tab',
  ),
];
/**
 * Not anchored, so the word may stand anywhere in the button's name. addableAccountList goes on
 * from the list this opens.
 */
const links: Walk = ['cardListScreen', tap(/اتصال|Link|Connect/)];
/**
 * The base of all the digital cheque walks. Leaves are then found by numbers that begin with the
 * book's own: 210101 and 210113 belong to 2101.
 */
const book: Walk = ['digitalChequeBook', tap(number('2101'))];
const wholeBook: Walk = [...book, tap(newer(({ common }) => common.showAll))];
/**
 * The managing pages build on this leaf, while registerDigitalCheque picks 210113 from the same
 * book instead.
 */
const issuedLeaf: Walk = [...book, tap(number('210101'))];
/**
 * The order matters: the chooser has to be open before a type can be picked, and the period is set
 * before sending. The walk ends on the result, where statementTransactionDetails goes on to click
 * the first row that shows a time.
 */
const statement: Walk = [
  'statement',
  tap(older(({ Statement }) => Statement.chooseStatementType)),
  tap(/صورت حساب کلی حساب|Account Total Statement/),
  tap(
    older(({ Statement }) => Statement.last3Transaction),
    'radio',
  ),
  tap(older(({ Statement }) => Statement.send)),
];

/** Pages that show what another has loaded: where the walk to them begins, and its steps. */
export const walks: { [Route in RouteName]?: Walk } = {
  accountToCardList: links,
  addableAccountList: [...links, tap(/^(افزودن|Add)$/)],
  detailsOfStandingOrder: ['standingOrderList', option(0)],
  historyOfStandigOrder: ['standingOrderList', option(1)],
  cancelStandingOrder: ['standingOrderList', option(2)],
  cardLessCashReceipt: ['cardLessCash', option(0)],
  cancelReceipt: ['cardLessCash', option(1)],
  chatePage: ['conversations', tap(/کارت در خودپرداز/)],
  peopleInformationList: ['peopleList', tap(/مریم رضایی/)],
  statementDetails: statement,
  statementTransactionDetails: [
    ...statement,
    (page) =>
      page
        .getByTestId('statementRows')
        .getByRole('button', { name: /\d\d:\d\d|[۰-۹]{2}:[۰-۹]{2}/ })
        .first()
        .click(),
  ],
  receiptScreen: ['reprint', option(0)],
  confirmTransfer: [
    'transferScreen',
    tap(
      older(({ TransferScreen }) => TransferScreen.repetitive),
      'tab',
    ),
    tap(/^مریم رضایی/),
  ],
  cartableDetail: onItem(0, showDetail),
  cartableConfirm: onItem(0, sign),
  workflow: onItem(
    0,
    older(({ Cartable }) => Cartable.showWorkFlow),
  ),
  chequeCartableDetail: onItem(4, showDetail),
  chequeSign: onItem(4, sign),
  inquiryDetails: [
    'inquiry',
    type(/صیاد|Sayyad Id/, '9900000000120101'),
    touch(/^(استعلام چک|Cheque Inquiry)$/),
  ],
  chequeBookConfirm: [
    'requestChequebook',
    tap(older(({ ChequeScreen }) => ChequeScreen.chequeBookType)),
    tap(/^(25|۲۵) /),
    tap(older(({ ChequeScreen }) => ChequeScreen.branch)),
    tap(number('1001')),
    type(accountPin, '123456'),
    confirm,
  ],
  LoanStatusModal: [
    ...smartTransfer,
    open('sourceTransferPicker'),
    touch(number(ACCOUNT)),
    open('destinationTransferPicker'),
    touch(/لیست ذخیره شده حساب/),
    touch(/وام مریم/),
    open('LoanStatusModal'),
  ],
  dashboardPeopleDestination: [
    'dashboardPeopleList',
    tap(/^(افزودن|Add)$/),
    type(/^(نام|Name)$/, 'سارا'),
    type(/^(نام خانوادگی|Last Name)$/, 'نوری'),
    tap(/^(ذخیره و ادامه|Confirm)$/),
    tap(/سارا نوری/),
  ],
  chequeBookSheet: book,
  allChequeBooks: wholeBook,
  digitalChequeBookStatus: [...book, open('digitalChequeBookStatus')],
  chequeManagement: issuedLeaf,
  chequeInquiryManagement: [
    ...issuedLeaf,
    tap(newer(({ dashboard }) => dashboard.cheque.management.inquiry)),
  ],
  chequeHistoryManagement: [
    ...issuedLeaf,
    tap(newer(({ dashboard }) => dashboard.cheque.management.history)),
  ],
  chequeGuarantorDetermination: [...issuedLeaf, open('chequeGuarantorDetermination')],
  chequeBlocking: [...issuedLeaf, open('chequeBlocking')],
  chequeUnBlocking: [...issuedLeaf, open('chequeUnBlocking')],
  registerDigitalCheque: [...book, tap(number('210113')), open('registerDigitalCheque')],
  SatnaPayaPolRules: [...smartTransfer, open('SatnaPayaPolRules')],
};
