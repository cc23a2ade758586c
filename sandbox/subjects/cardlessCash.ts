/*
 * Issues tickets for taking cash without a card, cancels them and lists them. Both issue and
 * cancel check the request, build a deed and hand it to done with rows from rowsOf, so the two
 * receipts show a ticket alike. A ticket starts with its full amount remaining and the status
 * NOT_TAKEN, and cancel accepts it only while that status and a zero action code still stand.
 * Requests that can be repeated are kept apart from the tickets themselves.
 */
import type { CardlessConfig, CardlessTickets, RepeatTickets } from '@/api/answers/cardlessCash';
import type { Operation } from '@/api/answers/transfers';
import { newId } from '../books/book';
import { checkSecrets, ownCard, payingCard } from '../books/cards';
import { done, type Receipt } from '../books/receipts';
import {
  CANCELLATION,
  ISSUE,
  keptTickets,
  NOT_TAKEN,
  TICKET_BOUNDS,
  type Ticket,
  ticketCancellation,
  ticketIssue,
  ticketStatuses,
  tickets,
} from '../books/tickets';
import { amountIn } from '../books/transactions';
import { type CustomerQuestion, refuse, subject } from '../subject';

export const cardlessCash = subject((on) => {
  on.get<CardlessConfig>('Cardless/GetConfigs', () => TICKET_BOUNDS);
  on.get<RepeatTickets>('Cardless/GetRepetitive', ({ bank, holder }) => ({
    list: keptTickets(bank).filter((record) => record.holder === holder),
  }));
  // The filter makes a new array, so reversing it puts the latest tickets first without disturbing
  // the bank's own order.
  on.get<CardlessTickets>('BatchCardlessCash/GetList', ({ bank, holder, lang }) => ({
    cardItems: tickets(bank)
      .filter((ticket) => ticket.holder === holder)
      .reverse()
      .map((ticket) => ({
        traceNumber: ticket.traceNumber,
        cardNumber: ticket.card,
        phoneNumber: ticket.mobile,
        transactionDate: ticket.at,
        ticketAmount: ticket.amount,
        remainingAmount: ticket.remaining,
        ticketStatus: String(ticket.status),
        ticketStatusDesc: ticketStatuses[ticket.status][lang],
        actionCode: String(ticket.actionCode),
      })),
  }));
  on.post<Operation>('Cardless/receiptIssuance', issue);
  on.post<Operation>('CancelCardless/receiptCancellation', cancel);
});

const rowsOf = ({ amount, card, mobile, traceNumber }: Ticket): Receipt['rows'] => [
  { label: { fa: 'مبلغ', en: 'Amount' }, value: amount, type: 'Amount' },
  { label: { fa: 'کارت مبدا', en: 'Source card' }, value: card, type: 'CardPan' },
  { label: { fa: 'شماره تلفن همراه', en: 'Mobile number' }, value: mobile },
  { label: { fa: 'شماره پیگیری قبض', en: 'Ticket number' }, value: traceNumber },
];

function issue(question: CustomerQuestion) {
  const { bank, sent, holder } = question;
  const { minAmount, maxAmount, amountRatio, minPasswordLength, maxPasswordLength } = TICKET_BOUNDS;
  // The amount is a bigint from here on, which is why the bounds are converted before they are
  // compared.
  const [rials, mobile] = [amountIn(sent), sent.text('mobileNumber')];
  if (!/^09\d{9}$/.test(mobile)) refuse('شماره همراه نادرست است.', "The mobile number isn't valid.");
  // The last test refuses any remainder, as a bigint other than 0n counts as true. If the ratio
  // were 10000, an amount of 25000 would leave 5000 and be refused.
  if (rials < BigInt(minAmount) || rials > BigInt(maxAmount) || rials % BigInt(amountRatio))
    refuse('مبلغ قبض مجاز نیست.', 'No ticket is issued for this amount.');
  // The pattern is built from the same bounds that GetConfigs sends out, so the app and this check
  // agree on the length. Only digits pass.
  if (!new RegExp(`^\\d{${minPasswordLength},${maxPasswordLength}}$`).test(sent.text('password')))
    refuse('رمز قبض مجاز نیست.', "The receipt password isn't valid.");
  const service = 'CardlessCash';
  // Comes after the checks of form, so a wrong number, amount or password is refused before the
  // card is examined.
  const card = payingCard(question, sent.part('cardInfo'), { service, amount: rials, pin: { service } });

  const amount = String(rials);
  // The trace number is the key by which cancel finds the ticket again, together with its holder
  // and card.
  const ticket = {
    traceNumber: String(newId(bank)),
    holder,
    card: card.number,
    mobile,
    at: bank.now().toISOString(),
    amount,
    remaining: amount,
    status: NOT_TAKEN,
    actionCode: 0,
  };
  // The kept entry draws an id of its own, separate from the ticket's trace number, and holds just
  // what is needed to fill in the request again. The password isn't kept.
  if (sent.flag('isrepetitive'))
    keptTickets(bank).push({ id: newId(bank), holder, source: card.number, mobileNumber: mobile, amount });
  // The money comes from the account behind the card, while the receipt is filed under the card's
  // id.
  const deed = ticketIssue({ ticket, from: card.account });
  return done(question, { ...ISSUE, type: 47, rows: rowsOf(ticket), deed, userAccountId: card.id });
}

function cancel(question: CustomerQuestion) {
  const { bank, sent, holder } = question;
  const [info, traceNumber] = [sent.part('cardInfo'), sent.text('traceNumber')];
  const card = ownCard(question, ({ number }) => number === info.text('pan'));
  // Trace number, holder and card must all match, so a customer's ticket can't be cancelled with
  // another of their cards.
  const ticket =
    tickets(bank).find(
      (one) => one.traceNumber === traceNumber && one.holder === holder && one.card === card.number,
    ) ?? refuse('قبضی با این مشخصات یافت نشد.', 'There is no such ticket.');
  if (ticket.status !== NOT_TAKEN || ticket.actionCode)
    refuse('این قبض دیگر قابل ابطال نیست.', "This ticket can't be cancelled any more.");
  // The amount is the ticket's own and not one from the request, so the secrets are checked
  // against what was issued.
  checkSecrets(bank, card, info, { service: 'CardlessCashCancelation', amount: BigInt(ticket.amount) });

  const deed = ticketCancellation({ traceNumber, to: card.account });
  return done(question, { ...CANCELLATION, type: 46, rows: rowsOf(ticket), deed, userAccountId: card.id });
}
