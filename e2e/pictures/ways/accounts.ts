/*
 * Builds the ways to account, card, token, statement and message pages as plain lists of steps.
 * Pages that need only their parameters go through `openedWith`; the others open a page and then
 * act on it. Longer ways spread shorter ones, so a change to `links` or `statementForm` reaches
 * everything built on them. A key with a dot, such as accountList.menu, names a further state of
 * the same page.
 */
import { OWN_CARD } from '../../counter';
import { ACCOUNT, account, cardInfo, mobileNumber, selectedCard } from '../samples';
import {
  add,
  confirm,
  newer,
  older,
  open,
  openedWith,
  option,
  starting,
  tap,
  type,
  type Ways,
  worded,
} from '../steps';

const { Dalvira, Statement } = older;
const linked = { accountNumber: ACCOUNT, index: 1, accountType: 'جاری' };
/**
 * Begins with its own `open`, so it can be spread into any way without a separate starting route.
 * Opening the links first is what names the card for the three ways that follow it.
 */
const links = [open('cardListScreen'), tap(/اتصال|Link|Connect/)];
/**
 * A single step, used twice in the `dalvira` way: before the account token is added, and again
 * before the card token.
 */
const tokens = open('dalvira', { source: 'loggedin' });
const newToken = (serial: string, code: string) => [
  type(Dalvira.serial, serial),
  type(Dalvira.activation, code),
];
/**
 * Stops with the form filled in, which is the state dalviraAddToken wants. The `dalvira` way adds
 * `confirm` itself to save the token.
 */
const cardToken = [
  open('dalviraAddToken', { tokenType: 'pin2', source: 'loggedin', cardNumber: OWN_CARD }),
  ...newToken('1000000001', 'CARD2345CARD2345CARD'),
];
/**
 * Has no card number, unlike `cardToken`, because its token type is the account. Its serial
 * differs too, so the two tokens stay distinct in the list.
 */
const accountToken = [
  open('dalviraAddToken', { tokenType: 'account', source: 'loggedin' }),
  ...newToken('1000000003', 'DEMO2345DEMO2345DEMO'),
];
/**
 * Ends before sending, so the `statement` way shows the completed form.
 */
const statementForm = [
  open('statement', { selectedAccount: account }),
  tap(Statement.chooseStatementType),
  tap(/صورت حساب کلی حساب|Account Total Statement/),
  tap(/ماه جاری|Current Month/, 'radio'),
];
/**
 * Sends the form. The chart and the transaction details both go on from this result.
 */
const statement = [...statementForm, tap(Statement.send)];

/** Accounts, cards, their token, reports and messages. */
export const accounts: Ways = {
  ...openedWith({
    accountInfo: { accountId: account.id },
    changeAccName: { id: account.id },
    changeAccPassword: { accountId: account.id, accountNumber: ACCOUNT },
    checkAccountPassword: { account: { ...account, accountNumber: ACCOUNT, type: 'Account' } },
    cardInfo: { cardId: selectedCard.id },
    changeCardName: { id: selectedCard.id },
    blockCard: { selectedCard },
    renewAndReplica: { selectedCard },
    dalviraTokenActivation: { tokenType: 'pin2', source: 'loggedin', cardNumber: OWN_CARD },
  }),
  'accountList.menu': [open('accountList'), tap(/^(منو|Menu)$/)],
  'accountList.profiles': [open('accountList'), tap(/^(پروفایل|Profile)$/)],
  changeCardPin: [open('changeCardPin'), tap(newer.common.source), tap(/۷۸۹۶|7896/)],
  renewAndReplicaConfirm: [
    worded((say) =>
      open('renewAndReplicaConfirm', {
        data: {
          cardInfo,
          mobileNumber,
          selectedBranch: { branchCode: '1002' },
          requestType: { key: 'replica', title: say('المثنی', 'Replica') },
          reason: { code: '1', title: say('مفقود شدن کارت', 'Card lost') },
        },
      }),
    ),
  ],
  accountToCardList: links,
  // These three name the card whose accounts were listed.
  setAsDefaultAccount: [
    ...links,
    open('setAsDefaultAccount', {
      perDefAccount: linked,
      newDefAccount: { ...linked, accountNumber: '2010045873' },
    }),
  ],
  removeAccountFromCard: [...links, open('removeAccountFromCard', { account: linked })],
  addAccountToCard: [...links, open('addAccountToCard', { accounts: [linked] })],
  addableAccountList: [...links, add],
  dalvira: [tokens, ...accountToken, confirm, tokens, ...cardToken, confirm],
  dalviraAddToken: cardToken,
  statement: statementForm,
  statementDetails: statement,
  FullscreenChart: [...statement, tap(Statement.chartBardasht, 'tab'), tap(/^(تمام صفحه|Full screen)$/)],
  statementTransactionDetails: [
    ...statement,
    (page) =>
      page
        .getByTestId('statementRows')
        .getByRole('button', { name: /\d\d:\d\d|[۰-۹]{2}:[۰-۹]{2}/ })
        .first()
        .click(),
  ],
  receiptScreen: [open('reprint'), option(0)],
  addMessage: [
    open('addMessage'),
    tap(starting(older.Conversations.addMsgReceiver)),
    (page) =>
      page
        .getByText(/^(Loans|تسهیلات)$/)
        .last()
        .click(),
    type(older.Conversations.subject, 'تسویه وام'),
  ],
  chatePage: [open('conversations'), tap(/کارت در خودپرداز/)],
};
