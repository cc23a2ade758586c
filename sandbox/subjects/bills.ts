/*
 * Answers the requests about bills: a customer's saved list, finding a phone number's bill, and
 * paying. The three payment routes share one path. wishOf reads the single bill, its amount and
 * what a payment code must match, then the route gets a checked account or card, and pay turns
 * both into a deed and receipt rows for done. The counter route has no signed-in holder, so it
 * takes the holder from the card.
 */
import type { BillIsSaved, PhoneBill, SavedBills } from '@/api/answers/bills';
import type { CounterOperation } from '@/api/answers/counter';
import type { Operation } from '@/api/answers/transfers';
import { type Account, payingAccount } from '../books/accounts';
import {
  type Bill,
  billPayment,
  isPaid,
  mobileBills,
  payableBill,
  savedBill,
  savedBills,
} from '../books/bills';
import { type Card, counterCard, payingCard } from '../books/cards';
import { billOf } from '../books/codes';
import { house } from '../books/house';
import { done } from '../books/receipts';
import { amountIn } from '../books/transactions';
import { type CustomerQuestion, type Question, refuse, subject } from '../subject';

const title = { fa: 'پرداخت قبض', en: 'Bill payment' };

export const bills = subject((on) => {
  // The holder picks out the customer's own bills and is then dropped from each entry, so the
  // answer doesn't carry it.
  on.get<SavedBills>('Bill/GetBills', ({ bank, holder }) => ({
    billList: savedBills(bank)
      .filter((bill) => bill.holder === holder)
      .map(({ holder: _, ...bill }) => bill),
  }));

  on.get('Bill/RemoveBill', ({ bank, sent, holder }) => {
    const list = savedBills(bank);
    // Both holder and id must match, so an id from another customer's list counts as not found.
    const place = list.findIndex((bill) => bill.holder === holder && bill.id === sent.number('id'));
    // This has to come before the splice: findIndex gives -1 for no match, and splice(-1, 1) would
    // take the last bill off the list.
    if (place < 0) refuse('این قبض در فهرست شما نیست.', "This bill isn't on your list.");
    list.splice(place, 1);
  });

  // True when this customer's list already holds a bill with the given billId.
  on.get<BillIsSaved>('Bill/IsBillRedundant', ({ bank, sent, holder }) => ({
    result: Boolean(savedBill(bank, holder, sent.text('billId'))),
  }));

  // One handler serves the signed-in and the open route, so phoneBill may use nothing that depends
  // on a holder.
  on.get('Bill/GetPayAndBillIdFromMobile', phoneBill);
  on.open.get('Bill/VC_GetPayAndBillIdFromMobile', phoneBill);

  on.post<Operation>('Bill/PayAccountBills', (question) => {
    const wish = wishOf(question);
    const { amount, pin } = wish;
    const info = question.sent.part('sourceAccountInfo');
    // The bill forms have no PIN field for password type 2, whatever the amount.
    const account = payingAccount(question, info, ['Account_BillPayment'], amount, pin, amount);
    return pay(question, account, wish);
  });

  on.post<Operation>('Bill/PayCardBills', (question) => {
    const wish = wishOf(question);
    const { amount, pin } = wish;
    const info = question.sent.part('cardInfo');
    return pay(question, payingCard(question, info, { service: 'Card_BillPayment', amount, pin }), wish);
  });

  on.open.post<CounterOperation>('Bill/VC_PayCardBills', (question) => {
    const wish = wishOf(question);
    // The spread hands over the service and destination of the code together with the amount, so
    // the card is checked for this very bill.
    const card = counterCard(question, question.sent.part('cardInfo'), { ...wish.pin, amount: wish.amount });
    // The counter keeps its bills on the phone.
    const answer = pay({ ...question, holder: card.holder }, card, { ...wish, listed: undefined });
    return { ...answer, dateTime: answer.executionDate };
  });
});

function phoneBill({ bank, sent }: Question): PhoneBill {
  const bill =
    mobileBills[sent.text('mobile')] ?? refuse('برای این شماره قبضی یافت نشد.', 'This number has no bill.');
  // The bill comes from a table that isn't tied to a bank, so whether it is paid is worked out for
  // the asking bank each time.
  return { ...bill, isPaid: isPaid(bank, bill) };
}

type Wish = { bill: Bill; amount: bigint; listed?: { title: string; mobile: string | null } };

/**
 * Takes exactly one bill: an empty list leaves entry undefined and a second bill lands in more,
 * and both are refused. The listed part exists only when isShown is set, because spreading false
 * adds nothing; pay then saves no bill. An empty mobile becomes null.
 */
function wishOf({ bank, sent }: Question) {
  const [entry, ...more] = sent.list('bills');
  if (!entry || more.length) refuse('هر بار یک قبض پرداخت می‌شود.', 'One bill is paid at a time.');
  const bill = payableBill(bank, entry);
  return {
    bill,
    amount: amountIn(entry),
    pin: { service: 'BillPayment', destination: billOf(bill.billId, bill.payId) },
    ...(sent.flag('isShown') && {
      listed: { title: entry.text('title'), mobile: entry.text('mobile') || null },
    }),
  };
}

/** Pays from an account or card that has been checked, and writes the receipt. */
function pay(
  question: Question & Pick<CustomerQuestion, 'holder'>,
  source: Account | Card,
  { bill, amount, listed }: Wish,
) {
  // Only a card has an account field, the account behind it. The deed takes the money from there,
  // while the receipt and userAccountId name the card itself.
  const isCard = 'account' in source;
  const service = isCard ? 'CardBillPayment' : 'AccountBillPayment';
  return done(question, {
    service,
    type: isCard ? 57 : 24,
    title,
    deed: billPayment({
      from: isCard ? source.account : source.number,
      to: house.shops,
      amount: String(amount),
      service,
      title,
      bill,
      ...(isCard && { card: source.number }),
      ...(listed && { saved: { ...listed, holder: question.holder } }),
    }),
    accounts: isCard ? [] : [source],
    userAccountId: source.id,
    rows: [
      { label: { fa: 'مبلغ', en: 'Amount' }, value: String(amount), type: 'Amount' },
      { label: { fa: 'مبدا', en: 'From' }, value: source.number, type: isCard ? 'CardPan' : undefined },
      { label: { fa: 'شناسه قبض', en: 'Bill ID' }, value: bill.billId },
      { label: { fa: 'شناسه پرداخت', en: 'Payment ID' }, value: bill.payId },
    ],
  });
}
