/*
 * Answers the app's requests about accounts: the list, a balance, a new name, a new PIN and the
 * daily limits. The handlers that change or inspect one account pick it through `ownAccount` with
 * a test on id or number, and use the result without a check of their own. A refusal is thrown, so
 * no line after it runs. The list and the balance treat loans alike: neither offers a balance for
 * them.
 */
import type { Accounts, Balance, Limits } from '@/api/answers/accounts';
import {
  type Account,
  accountKinds,
  accounts,
  LISTED_OTHERWISE,
  ownAccount,
  tokenFieldsOf,
} from '../books/accounts';
import { ownCard } from '../books/cards';
import { listed } from '../books/display';
import { namesOf } from '../books/people';
import { balanceOf, DAILY, spentToday } from '../books/transactions';
import { ibanOf } from '../numbers';
import { sealed } from '../secrets';
import { servicesOf } from '../services';
import { type CustomerQuestion, refuse, subject } from '../subject';

export const account = subject((on) => {
  on.get<Accounts>('AccountList/GetAccounts', (question) => ({
    accountList: listed(question.bank, accounts(question.bank), question.holder).map((one) =>
      entry(question, one),
    ),
  }));

  on.get<Balance>('Account/GetBalance', (question) => {
    const { number, kind } = ownAccount(question, ({ id }) => id === question.sent.number('userAccountId'));
    if (kind === 'loan') refuse('حساب تسهیلات موجودی ندارد.', 'A loan account has no balance.');
    return { balance: Number(balanceOf(question.bank, number)) };
  });

  on.post('AccountInfo/ChangeAccountName', (question) => {
    const one = ownAccount(question, ({ id }) => id === question.sent.number('userAccountId'));
    // There is no separate saving step, so this relies on `ownAccount` handing out the stored
    // account, not a copy.
    one.name = question.sent.text('newName');
  });

  on.post('AccountPassword/ChangeAccountPassword', (question) => {
    const { sent } = question;
    const one = ownAccount(question, ({ id }) => id === sent.number('userAccountId'));
    // PINs are compared in sealed form. The account number is part of the seal, so a changed
    // number would make the kept PIN unusable.
    if (one.pin !== sealed(one.number, sent.text('oldPin')))
      refuse('رمز حساب نادرست است.', 'The account PIN is wrong.');
    // Comes after the old PIN's check, so a wrong old PIN is reported first even when the new one
    // is malformed too.
    if (!/^\d{6,12}$/.test(sent.text('newPin')))
      refuse('رمز حساب باید ۶ تا ۱۲ رقم باشد.', 'An account PIN has 6 to 12 digits.');
    one.pin = sealed(one.number, sent.text('newPin'));
  });

  on.get<Limits>('Limits/GetAccountOrCardLimits', (question) => {
    const { bank, sent } = question;
    const isAsked = ({ number }: { number: string }) => number === sent.text('accountOrCardNumber');
    // A card is traced to its account because spending is counted there: cards of one account
    // share its daily limit.
    const number = sent.flag('isCard')
      ? ownCard(question, isAsked).account
      : ownAccount(question, isAsked).number;
    const spent = spentToday(bank, number);
    // What is left of the day: after three counted transactions, `DAILY.count` less 3.
    const count = DAILY.count - spent.count;
    const amount = Number(DAILY.amount - spent.amount);
    return {
      totalTransactionCountThreshold: DAILY.count,
      totalAllowedTransactionCount: count,
      transactionAmountThreshold: Number(DAILY.amount),
      transactionTotalRemainedAmount: amount,
      groupTransactionAmountThreshold: amount,
      groupTransactionTotalRemainedCount: count,
    };
  });
});

function entry({ bank, lang }: CustomerQuestion, one: Account): Accounts['accountList'][number] {
  const { id, number, name, passwordType } = one;
  // The kind's name becomes `type` because `name` already holds the account's own. What remains in
  // `offer` goes to `servicesOf`.
  const { key, typeString, name: type, ...offer } = accountKinds[one.kind];
  // This one account gets an empty category key, and its kind's key moves into `typeString`.
  const category = number === LISTED_OTHERWISE ? { key: '', typeString: key } : { key, typeString };
  const isLoan = one.kind === 'loan';
  // Spreading `false` adds nothing, so a loan's entry has neither `iban` nor `owners`.
  return {
    id,
    number,
    name,
    type: type[lang],
    ...(!isLoan && {
      iban: ibanOf(number),
      owners: [{ id: one.holder, fullName: namesOf(bank, one.holder).fullName, image: '' }],
    }),
    category: { ...category, name: type[lang] },
    passwordType,
    ...tokenFieldsOf(bank, one),
    services: servicesOf(offer, lang),
    hasAccessToGetBalance: !isLoan,
  };
}
