/*
 * Leads a page to the screens of transfers, standing orders and payees, one list of steps per
 * screen name. Longer ways are spread from shorter ones: emptyForm opens the transfer page,
 * transferTo adds a source and a destination, and toAccount and toIban add the amount. Steps build
 * on what the earlier ones left in the page, so their order matters. Captions come from the app's
 * text tables or from patterns that fit both Persian and English.
 */
import { number } from '../../browser';
import { ACCOUNT, selectedCard } from '../samples';
import {
  accountPin,
  newer,
  older,
  open,
  openedWith,
  option,
  rent,
  type Step,
  starting,
  tap,
  tapInSheet,
  type,
  type Ways,
  waitFor,
} from '../steps';

const { common, transferMoney } = newer;
const { TransferScreen } = older;

/**
 * Drops hidden matches before it takes the last one in document order, because the same number can
 * stand in the page more than once and a hidden match cannot be clicked.
 */
const touch =
  (text: RegExp): Step =>
  (page) =>
    page.getByText(text).locator('visible=true').last().click();

const showSaved = tap(/^لیست ذخیره شده|^Saved/);

/** A change of tab clears what the picture before has left in the form. */
const emptyForm = [
  open('transferScreen'),
  tap(TransferScreen.monazam, 'tab'),
  tap(TransferScreen.smartTransfer, 'tab'),
];

/** The smart transfer, from the current account to a saved destination. */
const transferTo = (tab: RegExp, destination: string) => [
  ...emptyForm,
  open('sourceTransferPicker'),
  touch(number(ACCOUNT)),
  open('destinationTransferPicker'),
  tap(tab, 'tab'),
  showSaved,
  tap(number(destination)),
];
const typeAmount = type(/^(مبلغ|Amount)$/, '1250000');
/**
 * Anchored at both ends, so a tab whose caption merely contains one of these words is not taken.
 */
const ACCOUNTS = /^(حساب|سپرده|Account)$/;
/**
 * A transfer to an account takes its password in the form itself; the way to an IBAN ends at the
 * amount.
 */
const toAccount = [...transferTo(ACCOUNTS, '2010045873'), typeAmount, type(common.accountPassword, '123456')];
const toIban = [...transferTo(transferMoney.iban, '5519204471'), typeAmount];
/**
 * The last step waits until the sheet of reasons has left the page. Without it a picture could
 * catch the sheet while it closes.
 */
const withReason: Step[] = [
  tap(starting(transferMoney.paymentReason)),
  rent,
  (page) => page.locator('[aria-modal]').waitFor({ state: 'detached' }),
];
const orders = open('standingOrderList');

/** Transfers, standing orders and the people who are paid. */
export const transfers: Ways = {
  ...openedWith({ addPeopleBankItem: { type: 'card', isAdd: true } }),
  transferScreen: toAccount,
  destinationTransferPicker: [...emptyForm, open('destinationTransferPicker'), showSaved],
  'transferScreen.iban': [...toIban, ...withReason],
  'transferScreen.card': [
    ...emptyForm,
    open('sourceTransferPicker'),
    tap(transferMoney.card, 'tab'),
    touch(number(selectedCard.number)),
    open('destinationTransferPicker'),
    showSaved,
    tap(number('6104337812045597')),
    typeAmount,
    ...withReason,
  ],
  'transferScreen.standingOrder': [
    open('transferScreen'),
    tap(TransferScreen.monazam, 'tab'),
    open('selectSourceHavale'),
    tap(number(ACCOUNT)),
    open('selectDistHavale'),
    tap(number('1300662108')),
    ...withReason,
  ],
  'transferScreen.confirmation': [...toAccount, tap(common.ok)],
  TransactionResultModal: [
    ...toAccount,
    tap(common.ok),
    tapInSheet(common.ok),
    waitFor(/با موفقیت انجام شد|was successful/),
  ],
  SatnaPayaPolRules: [...toIban, tap(transferMoney.rules)],
  AocLimitModal: [...toIban, tap(transferMoney.displayAccountLimits)],
  LoanStatusModal: [...transferTo(ACCOUNTS, '7700012345'), open('LoanStatusModal')],
  confirmTransfer: [
    open('transferScreen'),
    tap(TransferScreen.repetitive, 'tab'),
    tap(/^مریم رضایی/),
    accountPin,
  ],
  detailsOfStandingOrder: [orders, option(0)],
  // The newest order has paid nothing yet.
  historyOfStandigOrder: [orders, option(1, 4)],
  cancelStandingOrder: [orders, option(2)],
  peopleInformationList: [open('peopleList'), tap(/مریم رضایی/)],
};
