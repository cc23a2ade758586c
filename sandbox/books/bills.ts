/*
 * Checks bills, pays them and remembers which are paid and which each holder has saved. A
 * payment's fields first pass `payableBill`; `billPayment` then checks again, moves the money,
 * marks the bill as paid and may save it. Paid bills are kept under their `billOf` text, so every
 * lookup has to build its key the same way.
 */
import type { SavedBill } from '@/api/answers/bills';
import { calculateAmount, isBillIdValid, isPayIdValid } from '@/bank/billIdentifiers';
import type { Bank } from '../bank';
import type { Fields } from '../fields';
import { refuse } from '../subject';
import { book, newId } from './book';
import { billOf } from './codes';
import { deed, makePayment, type Payment } from './deeds';

export type Bill = { billId: string; payId: string };

/** The operator's bills of this period, by mobile number. */
export const mobileBills: Record<string, Bill | undefined> = {
  '09120000001': { billId: '9120000010551', payId: '48740139' },
  '09120000002': { billId: '9120000020557', payId: '31240105' },
  '09120000003': { billId: '9120000030552', payId: '65040196' },
};

/** Each as its `billOf`. */
const paidBills = book('paidBills', () => [billOf('9120000020557', '31240105')]);

export const isPaid = (bank: Bank, { billId, payId }: Bill) =>
  paidBills(bank).includes(billOf(billId, payId));

type Saved = SavedBill & { holder: number };

const firstSaved: Omit<SavedBill, 'id'>[] = [
  { title: 'خانه', billId: '7721263140111', payId: '125040120' },
  { title: 'دفتر کار', billId: '4512087330228', payId: '86440123' },
  { title: '', billId: '3091827410337', payId: '231040161' },
  { title: 'خط اصلی', billId: '9120000010551', payId: '48740139', mobile: '09120000001' },
];

/**
 * Both holders start with the same four bills under ids of their own: holder 2's last one, at
 * place 3, gets 2 * 100 + 3 = 203.
 */
export const savedBills = book('savedBills', (): Saved[] =>
  [1, 2].flatMap((holder) =>
    firstSaved.map((bill, place) => ({ ...bill, holder, id: holder * 100 + place })),
  ),
);

/**
 * Both sides get the same second argument, so only the bill ID decides and a new payment ID still
 * finds the saved bill.
 */
export const savedBill = (bank: Bank, holder: number, billId: string) =>
  savedBills(bank).find(
    (saved) => saved.holder === holder && billOf(saved.billId, '') === billOf(billId, ''),
  );

function save(bank: Bank, bill: Omit<Saved, 'id'>) {
  const known = savedBill(bank, bill.holder, bill.billId);
  // A known bill is overwritten in place and keeps its id; its mobile number survives when the new
  // data has none.
  if (known) Object.assign(known, { ...bill, mobile: bill.mobile ?? known.mobile });
  else savedBills(bank).push({ ...bill, id: newId(bank) });
}

function checkOpen(bank: Bank, bill: Bill) {
  if (isPaid(bank, bill)) refuse('این قبض قبلاً پرداخت شده است.', 'This bill has been paid already.');
}

/** The bill that a payment names, if its identifiers and amount fit each other and it is still open. */
export function payableBill(bank: Bank, sent: Fields) {
  const [billId, payId, amount] = ['billId', 'payId', 'amount'].map(sent.text);
  if (/\D/.test(billId) || !isBillIdValid(billId))
    refuse('شناسه قبض نامعتبر است.', 'The bill ID is invalid.');
  if (/\D/.test(payId) || !isPayIdValid(payId, billId))
    refuse('شناسه پرداخت نامعتبر است.', 'The payment ID is invalid.');
  // The two are compared as text, so the amount must be written exactly as `calculateAmount`
  // writes it.
  if (amount !== calculateAmount(payId))
    refuse('مبلغ با شناسه پرداخت نمی‌خواند.', "The amount isn't that of the payment ID.");
  checkOpen(bank, { billId, payId });
  return { billId, payId };
}

type BillPayment = Payment & { bill: Bill; saved?: Pick<Saved, 'holder' | 'title' | 'mobile'> };

/** With `saved` the bill also goes on that holder's list, once. */
export const billPayment = deed('billPayment', (bank, { bill, saved, ...payment }: BillPayment) => {
  // Somebody else may have paid it while this waited for a signature.
  checkOpen(bank, bill);
  // The payment comes before both books: if it throws, the bill is neither marked as paid nor
  // saved.
  const transaction = makePayment(bank, payment);
  paidBills(bank).push(billOf(bill.billId, bill.payId));
  if (saved) save(bank, { ...bill, ...saved });
  return transaction;
});
