/*
 * Registers, lists, explains and cancels the standing orders of a customer. Registration and
 * cancellation first check the request and then pass a deed to `done`, together with the rows of
 * the receipt; the handlers here don't change the orders themselves. The list reads all orders of
 * the question, while the details and the cancellation work on the one order that is asked for.
 * The receipts of both operations share their rows, so they describe an order in the same words.
 */
import type { StandingOrderDetails, StandingOrders } from '@/api/answers/standingOrders';
import type { Operation } from '@/api/answers/transfers';
import type { Bank } from '../bank';
import { accountKinds, checkAccountPin, ownAccount } from '../books/accounts';
import { cards } from '../books/cards';
import { namesOf } from '../books/people';
import { done } from '../books/receipts';
import { accountAt, accountRecipient, cardRecipient } from '../books/recipients';
import {
  askedOrder,
  cancellation,
  dueAt,
  ordersOf,
  registration,
  type StandingOrder,
  units,
} from '../books/standingOrders';
import { amountIn } from '../books/transactions';
import { dateText } from '../dates';
import { isOffered } from '../services';
import { type Language, refuse, subject } from '../subject';

/**
 * An order that isn't registered yet has no code. The helpers for receipts take this type, so they
 * serve new and existing orders alike.
 */
type Terms = Omit<StandingOrder, 'code'>;

export const standingOrders = subject((on) => {
  on.post<Operation>('RegisterStandingOrder/Register', (question) => {
    const { bank, sent, holder, lang } = question;
    const info = sent.part('sourceAccountInfo');
    const account = ownAccount(question, ({ number }) => number === info.text('accountNumber'));
    if (!isOffered(accountKinds[account.kind], ['Account_RegisterStandingOrder']))
      refuse('این حساب چنین خدمتی ندارد.', "This account doesn't offer this service.");
    // The checks from here on use the resolved recipient, not the sent text, so the comparison
    // with the source is made on account numbers even if the destination is a card.
    const to = recipientOf(bank, sent.number('destinationType'), sent.text('destinationPan'));
    if (to.account === account.number) refuse('مبدا و مقصد یکی است.', 'Source and destination are the same.');

    const amount = amountIn(sent);
    const order: Terms = {
      holder,
      source: account.number,
      destination: to.number,
      owner: to.fullName,
      amount: String(amount),
      startsAt: sent.text('startDate'),
      period: sent.number('frequencyNo'),
      unit: sent.number('frequencyType'),
      count: sent.number('repeatNo'),
      description: sent.text('description'),
      payments: [],
    };
    // Units are counted from 1: unit 1 reads `units[0]`, while unit 0 reads `units[-1]`, finds
    // nothing and is refused. This has to precede `rowsOf`, which would fail on an unknown unit. A
    // period or count of 0 is refused too, as is a start date that can't be parsed.
    if (!order.period || !order.count || !units[order.unit - 1] || Number.isNaN(Date.parse(order.startsAt)))
      refuse('تاریخ شروع، تعداد یا تناوب نادرست است.', "The start date, count or frequency isn't valid.");
    // The PIN comes last, after the terms have been accepted, and is checked together with the
    // amount and the resolved destination. An account whose password type is 2 skips this step.
    if (account.passwordType !== 2)
      checkAccountPin(bank, account, info, {
        service: 'RegisterStandingOrder',
        amount,
        destination: to.number,
      });

    return done(question, {
      service: 'RegisterStandingOrder',
      type: 26,
      title: { fa: 'ثبت حواله منظم', en: 'Standing order registration' },
      deed: registration(order),
      accounts: [account],
      rows: rowsOf(order, lang),
    });
  });

  on.get<StandingOrders>('StandingOrderList/GetList', (question) => {
    // Reversing before the cut makes the page begin with the orders that `ordersOf` gives last.
    const orders = ordersOf(question).reverse();
    // With 4 orders and a count of 3, three are listed and `showMore` is true; with exactly 3 it
    // is false. The total counts all orders, not just the listed ones.
    const count = question.sent.number('count');
    return {
      infoList: orders.slice(0, count).map(({ code, source, destination, amount, startsAt }) => ({
        standingOrderCode: code,
        accountNumber: source,
        destinationAccountNo: destination,
        amount: Number(amount),
        dateOfFirstDateOfTransfer: startsAt,
        firstDateOfTransfer: dateText(startsAt, question.lang, false),
      })),
      showMore: orders.length > count,
      totalCount: orders.length,
    };
  });

  on.post<StandingOrderDetails>('viewStandingOrderHistory/Details', (question) => {
    const { bank, holder, lang } = question;
    const order = askedOrder(question);
    // An index in `payments` is also the number of the due date, counted from 0, so the history is
    // mapped first and reversed afterwards; the other way round, payments would get wrong dates
    // and tracking codes. The tracking code is the order's code followed by the index plus 10: for
    // an order with code 7, the third payment gets 712. The duration counts only the payments that
    // succeeded.
    return {
      // Despite its name, the owner of the source.
      destinationAccountOwner: namesOf(bank, holder).fullName,
      destinationName: order.owner,
      fromDate: dateText(order.startsAt, lang, false),
      frequency: frequencyOf(order, lang),
      amount: Number(order.amount),
      description: order.description,
      standingOrderDuration: order.payments.filter(Boolean).length,
      history: order.payments
        .map((isPaid, index) => ({
          paymentDate: dateText(dueAt(order, index), lang, false),
          specifiedPaymentDate: dateText(dueAt(order, index), lang, false),
          status: isPaid ? 'موفق' : 'ناموفق',
          trackingCode: `${order.code}${index + 10}`,
        }))
        .reverse(),
    };
  });

  on.post<Operation>('CancelStandingOrder/Cancel', (question) => {
    const order = askedOrder(question);
    // The deed needs only the code, but the receipt is written from the order that was looked up
    // before the cancellation.
    return done(question, {
      service: 'CancelStandingOrder',
      type: 25,
      title: { fa: 'لغو حواله منظم', en: 'Standing order cancellation' },
      deed: cancellation(order.code),
      accounts: [accountAt(question.bank, order.source)],
      rows: rowsOf(order, question.lang),
    });
  });
});

/** `type` is 1 for an account, 2 for a loan account, 3 for a loan card; it must fit the number. */
function recipientOf(bank: Bank, type: number, number: string) {
  const card = cards(bank).find((one) => one.number === number);
  // A card that isn't a loan card gives `false`, which equals no number, so it is refused whatever
  // type is sent. The account is looked up only if no card has this number.
  const fitting = card ? card.kind === 'loan' && 3 : accountAt(bank, number).kind === 'loan' ? 2 : 1;
  if (type !== fitting)
    refuse('نوع مقصد با شماره آن هم‌خوانی ندارد.', "The kind of destination doesn't fit its number.");
  return card ? cardRecipient(bank, number) : accountRecipient(bank, number);
}

/**
 * The unit must have passed the check at registration, since it is used as an index from 1.
 * English adds an "s" for periods above 1; the Persian noun stays singular after a number.
 */
const frequencyOf = ({ period, unit }: Terms, lang: Language) =>
  lang === 'fa'
    ? `هر ${period} ${units[unit - 1].fa} یکبار`
    : `Every ${period} ${units[unit - 1].en}${period > 1 ? 's' : ''}`;

/**
 * The labels carry both languages, but the date and the frequency are written in `lang` alone, so
 * a receipt keeps the language in which it was made.
 */
const rowsOf = (order: Terms, lang: Language) => [
  { label: { fa: 'مبلغ', en: 'Amount' }, value: order.amount, type: 'Amount' as const },
  { label: { fa: 'مبدا', en: 'From' }, value: order.source },
  { label: { fa: 'مقصد', en: 'To' }, value: order.destination },
  { label: { fa: 'گیرنده', en: 'Receiver' }, value: order.owner },
  { label: { fa: 'تاریخ شروع', en: 'Start date' }, value: dateText(order.startsAt, lang, false) },
  { label: { fa: 'تناوب', en: 'Frequency' }, value: frequencyOf(order, lang) },
  { label: { fa: 'تعداد', en: 'Count' }, value: String(order.count) },
  { label: { fa: 'شرح', en: 'Description' }, value: order.description },
];
