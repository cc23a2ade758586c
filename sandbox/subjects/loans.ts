/*
 * Shows the state of loans and takes instalments for them, from an account, from a customer's card
 * or from a card at the counter. The three payments first settle loan and amount in `wishOf`, then
 * have their source checked, and meet in `pay`, which describes the deed and its receipt. A
 * customer's list joins their own loans with those of others they chose to keep, and a payment can
 * add to the latter.
 */
import type { CounterOperation } from '@/api/answers/counter';
import type { LoanListItem, LoanStatus, Loans } from '@/api/answers/loans';
import type { Operation } from '@/api/answers/transfers';
import type { Bank } from '../bank';
import { type Account, payingAccount } from '../books/accounts';
import { type Card, counterCard, payingCard } from '../books/cards';
import {
  cardOfLoan,
  instalment,
  type Loan,
  listedLoans,
  loanAt,
  loans,
  payableLoan,
  statusOf,
} from '../books/loans';
import { namesOf } from '../books/people';
import { done } from '../books/receipts';
import { accountAt } from '../books/recipients';
import { amountIn } from '../books/transactions';
import { checkSignature } from '../secrets';
import { type CustomerQuestion, type Question, refuse, subject } from '../subject';

const title = { fa: 'پرداخت قسط', en: 'Instalment payment' };

/** The loan forms ask a card's PIN under the first name, the smart transfer under the second. */
const CARD_PIN_SERVICES = ['CardInstallmentShetab', 'TransferMoney'];

export const loanPayments = subject((on) => {
  on.post<LoanStatus>('AccountInfo/GetAccountStatus', ({ bank, sent, lang, holder }) =>
    statusOf(bank, loanAt(bank, sent.text('accountNumber')), lang, holder),
  );
  // `loanAt` is given a card number here and an account number above, so it has to find a loan by
  // either.
  on.post<LoanStatus>('CardInfo/GetCardStatus', ({ bank, sent, lang, holder }) =>
    statusOf(bank, loanAt(bank, sent.text('cardPan')), lang, holder),
  );
  on.open.post<LoanStatus>('CardInfo/VC_GetCardStatus2', (question) => {
    const { bank, sent, lang } = question;
    checkSignature(question, sent.text('cardPan'));
    // There is no logged-in customer here, so `statusOf` gets no holder.
    return statusOf(bank, loanAt(bank, sent.text('cardPan')), lang);
  });

  on.get<Loans>('BatchLoanStatus/GetList', (question) => {
    const { bank, holder } = question;
    // A loan doesn't carry its borrower; the holder is read from the account behind it.
    const own = loans(bank).filter(({ account }) => accountAt(bank, account).holder === holder);
    const others = listedLoans(bank).filter((listed) => listed.holder === holder);
    return { statusList: [...own, ...others].map((entry) => listItem(question, entry)) };
  });

  on.post('BatchLoanStatus/DeleteOtherLoan', ({ bank, sent, holder }) => {
    const { account } = loanAt(bank, sent.text('pan'));
    const list = listedLoans(bank);
    // Both holder and account must match, so that the same loan on another customer's list stays
    // there.
    const place = list.findIndex((listed) => listed.holder === holder && listed.account === account);
    // This has to come before the `splice`, which would take -1 as the last entry and remove a
    // stranger's loan.
    if (place < 0) refuse('این تسهیلات در فهرست شما نیست.', "This loan isn't on your list.");
    list.splice(place, 1);
  });

  on.post<Operation>('AccountInstallment/PayLoan', (question) => {
    const { sent } = question;
    const { loan, amount, destination } = wishOf(question);
    // Only the payment from an account asks for a reason; the two card payments go without.
    if (!sent.text('reasonCode')) refuse('بابت پرداخت مشخص نیست.', "The payment doesn't name its reason.");
    const account = payingAccount(
      question,
      sent.part('sourceAccountInfo'),
      ['Account_Installment', 'Account_Transfer'],
      amount,
      { service: 'AccountInstallment', destination },
      // The instalment form has no PIN field for password type 2, whatever the amount.
      amount,
    );
    return pay(question, account, loan);
  });

  on.post<Operation>('CardInstallment/PayLoan', (question) => {
    const { loan, amount, destination } = wishOf(question);
    // `payingCard` takes the amount beside the PIN's data, whereas `counterCard` below expects it
    // among them.
    const pin = { service: CARD_PIN_SERVICES, destination };
    const card = payingCard(question, question.sent.part('cardInfo'), {
      service: 'Card_Transfer',
      amount,
      pin,
    });
    return pay(question, card, loan);
  });

  on.open.post<CounterOperation>('CardInstallment/VC_PayLoan', (question) => {
    const { loan, amount, destination } = wishOf(question);
    const pin = { service: CARD_PIN_SERVICES, amount, destination };
    const card = counterCard(question, question.sent.part('cardInfo'), pin);
    // The question of a counter has no holder, and `pay` needs one for the receipt and for the
    // list, so the card's holder is put in.
    const answer = pay({ ...question, holder: card.holder }, card, loan);
    // The counter reads the time under `dateTime`; it is the same value as `executionDate`.
    return { ...answer, dateTime: answer.executionDate };
  });
});

/** Which loan is to get how much; a dynamic PIN may have been asked for either of its numbers. */
function wishOf({ bank, sent }: Question) {
  const amount = amountIn(sent);
  const loan = payableLoan(bank, sent, amount);
  // `filter(Boolean)` drops the card number of a loan that has none, which leaves the account as
  // the one destination a PIN can be for.
  return { loan, amount, destination: [loan.account, cardOfLoan(bank, loan)].filter(Boolean) };
}

function listItem(
  { bank, lang, holder }: CustomerQuestion,
  { account, isByCard }: Pick<Loan, 'account' | 'isByCard'>,
): LoanListItem {
  const loan = loanAt(bank, account);
  const status = statusOf(bank, loan, lang, holder);
  const { id } = accountAt(bank, account);
  // Someone else's loan kept by card gives `OthersCard`, the customer's own by account
  // `MyAccount`. `as const` keeps these as literal types instead of a plain string.
  const loanIdType = `${status.isOtherLoan ? 'Others' : 'My'}${isByCard ? 'Card' : 'Account'}` as const;
  return { ...status, cardNumber: cardOfLoan(bank, loan), id, loanAocId: id, loanIdType };
}

const ownerOf = (bank: Bank, { account }: Loan) => accountAt(bank, account).holder;

/** Pays from an account or card that has been checked, and writes the receipt. */
function pay(question: Question & Pick<CustomerQuestion, 'holder'>, source: Account | Card, loan: Loan) {
  const { bank, sent, holder } = question;
  // Only a `Card` has an `account` field, and this tells the two sources apart. Giving `Account` a
  // field of that name would turn every payment into a card payment.
  const isCard = 'account' in source;
  const service = isCard ? 'CardInstallment' : 'AccountInstallment';
  const amount = String(amountIn(sent));
  const owner = ownerOf(bank, loan);
  // The customer's own loans are found through their accounts, so only a loan of somebody else is
  // put on the list, and only on request. It counts as kept by card if it was paid by card and has
  // a card number.
  const isListed = sent.flag('addToInstallmentList') && owner !== holder;
  return done(question, {
    service,
    type: isCard ? 35 : 23,
    title,
    deed: instalment({
      from: isCard ? source.account : source.number,
      to: loan.account,
      amount,
      service,
      title,
      note: sent.text('description'),
      ...(isCard && { card: source.number }),
      ...(isListed && {
        listed: { holder, account: loan.account, isByCard: isCard && Boolean(cardOfLoan(bank, loan)) },
      }),
    }),
    accounts: isCard ? [] : [source],
    userAccountId: source.id,
    rows: [
      { label: { fa: 'مبلغ', en: 'Amount' }, value: amount, type: 'Amount' },
      { label: { fa: 'مبدا', en: 'From' }, value: source.number, type: isCard ? 'CardPan' : undefined },
      { label: { fa: 'حساب تسهیلات', en: 'Loan account' }, value: loan.account },
      { label: { fa: 'تسهیلات‌گیرنده', en: 'Borrower' }, value: namesOf(bank, owner).fullName },
    ],
  });
}
