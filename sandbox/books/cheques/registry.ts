import type { Bank } from '../../bank';
import { type CustomerQuestion, refuse, type Text } from '../../subject';
import { book, newId } from '../book';
import { deed, makePayment } from '../deeds';
import { change, type Step } from './changes';
import { demoLeaves } from './demo';
import type { Leaf } from './leaf';
import { actorOf } from './parties';
import { demand, type Rule } from './rules';

/** Every leaf of every book, paper or digital. Books, counters and lists of cheques follow from it. */
export const leaves = book('chequeLeaves', demoLeaves);

export const findLeaf = (bank: Bank, isIt: (leaf: Leaf) => boolean) =>
  leaves(bank).find(isIt) ?? refuse('چکی با این مشخصات یافت نشد.', 'There is no such cheque.');

/** The cheque that a request names by its Sayad id. */
export function namedLeaf({ bank, sent }: CustomerQuestion) {
  const sayadId = sent.text('sayyadId') || sent.text('sayadId');
  return findLeaf(bank, (leaf) => sayadId !== '' && leaf.sayadId === sayadId);
}

/** The same, for an asker whom the rule allows. */
export const allowedLeaf = (question: CustomerQuestion, rule: Rule) =>
  demand(rule, namedLeaf(question), actorOf(question));

export const CASHING = {
  service: 'ChakadChequeClearing',
  title: { fa: 'نقد کردن چک', en: 'Cashing the cheque' },
};

/** An act of a customer on a leaf. Its rule is asked when it is carried out: much may happen while it waits. */
export const chequeAct = deed(
  'chequeAct',
  (bank, { serial, holder, ...step }: { serial: string; holder: number } & Step) => {
    const actor = actorOf({ bank, holder });
    const leaf = demand(
      step.act,
      findLeaf(bank, (one) => one.serial === serial),
      actor,
    );
    const paid =
      step.act === 'cash'
        ? makePayment(bank, {
            ...CASHING,
            from: leaf.account,
            to: step.data.to,
            amount: leaf.amount,
            note: step.data.note,
          })
        : undefined;
    change(leaf, step, actor);
    return paid;
  },
);

type BookOrder = { account: string; isDigital: boolean; pageCount: number };
type BookRequest = BookOrder & { id: number; at: string; status: Text };

const inReview = { fa: 'در حال بررسی', en: 'In review' };
const delivered = { fa: 'تحویل شده', en: 'Delivered' };

/** The latest first. */
export const bookRequests = book('chequeBookRequests', (bank): BookRequest[] => {
  const ago = (days: number) => new Date(bank.now().getTime() - days * 24 * 3600_000).toISOString();
  return ['1234567890', '1204418530'].flatMap((account) => [
    { id: newId(bank), account, isDigital: false, pageCount: 50, at: ago(3), status: inReview },
    { id: newId(bank), account, isDigital: true, pageCount: 25, at: ago(62), status: delivered },
  ]);
});

export const bookOrder = deed('chequeBookOrder', (bank, order: BookOrder) => {
  bookRequests(bank).unshift({ ...order, id: newId(bank), at: bank.now().toISOString(), status: inReview });
  return undefined;
});
