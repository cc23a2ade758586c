/*
 * Builds the ways to the counter pages, and the steps that fill the saved lists some of them
 * choose from. `fillCounterLists` adds a person, three destinations and two paid bills, so it has
 * to run before ways such as dashboardPeopleDestination that look for a saved entry. Most ways
 * open their own page, but openAccountPayment has no `open` step and goes on from the page already
 * showing.
 */
import { number } from '../../browser';
import { OTHER_CARD } from '../../counter';
import { amount, bill, cardInfo, charge, fillForm, loan, mobileNumber, OTHER_TAG, TAG } from '../samples';
import {
  add,
  confirm,
  newer,
  older,
  open,
  openedWith,
  starting,
  tap,
  tapInSheet,
  type,
  type Ways,
  waitFor,
} from '../steps';

/**
 * `form` is a short name for the labels of the add-contact form, which saving a destination also
 * uses.
 */
const { addContactDestinationList: form, Bill, PeopleInfo, TransferScreen } = older;

/**
 * Three investment pages are opened with this same object, so they show one person's data
 * throughout.
 */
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

/**
 * Finds the entry by the name that `fillCounterLists` types. A change to the name there has to be
 * made here too, or nothing matches.
 */
const person = [open('dashboardPeopleList'), tap(/سارا نوری/)];
/**
 * The kind picks both the tab and the field label: 'card' uses `PeopleInfo.card` for each. The
 * calls follow one another without reopening the person, so each relies on `confirm` leading back
 * to a page with the tabs.
 */
const saveDestination = (kind: 'card' | 'etc', digits: string) => [
  tap(PeopleInfo[kind], 'tab'),
  add,
  type(PeopleInfo[kind], digits),
  type(form.firstName, 'پس‌انداز'),
  confirm,
];
/**
 * Expects a payment page to be open. The switch is turned on before paying so that the bill is
 * saved with the payment, and the wait for the reference number keeps the next `open` from leaving
 * before the payment is done.
 */
const payAndSave = [
  tap(Bill.saveToList, 'switch'),
  type(TransferScreen.cardPassword, '12345'),
  confirm,
  waitFor(/کد رهگیری|Reference Number/),
];

/** Fills the lists that the counter keeps on the phone. */
export const fillCounterLists = [
  open('dashboardPeopleList'),
  add,
  type(form.firstName, 'سارا'),
  type(form.lastName, 'نوری'),
  type(form.mobileNumber, '09120000099'),
  type(form.email, 'sara@example.com'),
  tap(form.confirm),
  ...person,
  ...saveDestination('card', OTHER_CARD),
  ...saveDestination('card', loan.cardNumber),
  ...saveDestination('etc', OTHER_TAG),
  open('dashboardConfirmBillPayment', bill),
  ...payAndSave,
  open('dashboardBill'),
  tap(Bill.mci, 'tab'),
  type(Bill.phone, mobileNumber),
  tap(Bill.confirm),
  ...payAndSave,
];

/**
 * Chooses a saved card as the destination, so the list must already hold one that matches 5597.
 * dashboardCardConfirm fills the rest of the form and submits it.
 */
const transfer = [
  open('dashboardCardTransfer'),
  tap(starting(TransferScreen.desination)),
  tap(number('5597')),
];
const birthYear = type('سال', '1369');
/**
 * Stops at the list of public services, which is a way by itself and the start of the one to
 * webViewScreen.
 */
const publicServices = [open('virtualCounter'), tap(newer.virtualCounter.publicService)];

/** What needs no login. */
export const counter: Ways = {
  ...openedWith({
    dashboardAddPeopleBankItem: { type: 'card', isAdd: true },
    dashboardConfirmBillPayment: bill,
    dashboardConfirmVoucher: { data: charge },
    dashboardEtcConfirm: { etcInfo: { amount, etcSerial: TAG, cardInfo } },
    dashboardConfirmLoan: { payInfo: { amount, cardInfo }, desLoanInfo: loan },
    dashbaoardInfoCompletion: { regParams: shareholder },
    dashbaoardInvestmentPayment: {
      regParams: shareholder,
      min: 1_000_000,
      max: 50_000_000,
      coefficient: 100_000,
    },
    dashbaoardInvestmentConfirm: { regParams: shareholder },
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
  }),
  'virtualCounter.public': publicServices,
  webViewScreen: [...publicServices, tap(/سفته|Promissory/i)],
  dashboardPeopleDestination: person,
  dashboardCardTransfer: transfer,
  dashboardCardConfirm: [...transfer, fillForm, confirm, waitFor(older.Voucher.doYouConfirm)],
  dashboardLoan: [open('dashboardLoan'), tap(starting(older.Loan.dest)), tap(number('0372'))],
  dashBoardVoucher: [
    open('dashBoardVoucher'),
    tap(starting(older.Voucher.operator)),
    tapInSheet(/همراه اول|MCI/i),
    (page) => page.locator('[aria-modal]').waitFor({ state: 'detached' }),
  ],
  'dashboardPassword.wanted': [
    open('dashboardPassword'),
    tap(older.Dashboard.agreeWithSetDashBoardPassword, 'checkbox'),
  ],
  'addNewDashboardCard.typed': [
    open('addNewDashboardCard'),
    tap(older.Dashboard.enterManually),
    type(older.Dashboard.cardNumber, OTHER_CARD),
  ],
  dashbaoardPreRegistration: [open('dashbaoardPreRegistration'), birthYear],
  openAccountUserInfo: [open('openAccountUserInfo'), birthYear],
  openAccountPayment: [
    tap(/شروع|Start/),
    tap(older.OpenAccount.sepordeType),
    tap(/قرض‌الحسنه/),
    type(older.OpenAccount.askingAmount, '600000'),
    tap(/صدور کارت|card issuance/, 'switch'),
    confirm,
    tapInSheet(older.OpenAccount.confirm),
    tap(/تایید قوانین|Confirm rules/),
  ],
  openAccountPhoneConfirmation: [open('openAccoutModal'), open('openAccountPhoneConfirmation')],
};
