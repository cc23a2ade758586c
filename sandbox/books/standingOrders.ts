import { atTehranClock, tehranClock } from '@/bank/tehranClock';
import type { Bank } from '../bank';
import { type CustomerQuestion, refuse, type Text } from '../subject';
import { book, newId } from './book';
import { deed } from './deeds';
import { namesOf } from './people';

/** By the numbers that the app sends, from 1 on. */
export const units: Text[] = [
  { fa: 'روز', en: 'day' },
  { fa: 'هفته', en: 'week' },
  { fa: 'ماه', en: 'month' },
  { fa: 'سال', en: 'year' },
];

/** `count` payments, one in every `period` units. The bank keeps the order, but moves no money for it. */
export type StandingOrder = {
  code: string;
  holder: number;
  source: string;
  destination: string;
  owner: string;
  amount: string;
  startsAt: string;
  period: number;
  unit: number;
  count: number;
  description: string;
  /** Of each payment so far, whether it went through. */
  payments: boolean[];
  isCancelled?: boolean;
};

/** When the payment with this index is due. */
export function dueAt({ startsAt, period, unit }: StandingOrder, index: number) {
  const clock = tehranClock(new Date(startsAt));
  const steps = index * period;
  if (unit <= 2) clock.setUTCDate(clock.getUTCDate() + steps * (unit === 2 ? 7 : 1));
  else clock.setUTCMonth(clock.getUTCMonth() + steps * (unit === 4 ? 12 : 1));
  return atTehranClock(clock.getTime());
}

const DAY = 86_400_000;

const payees = [
  { destination: '1300662108', owner: 'مریم رضایی', description: 'اجاره خانه' },
  { destination: '7700012345', description: 'قسط وام خانه' },
  { destination: '9900117012345678', description: 'قسط با کارت وام' },
  { destination: '3070715592', owner: 'حسین مرادی', description: 'پس‌انداز ماهانه' },
];

/** The newest has paid nothing yet; each older one has paid for a week longer, and every third payment failed. */
const firstOrders = (bank: Bank, holder: number, sources: string[], total: number) =>
  Array.from({ length: total }, (_, index): StandingOrder => {
    const age = total - 1 - index;
    return {
      code: String(5_100_000 + holder * 1000 + index),
      holder,
      source: sources[age % sources.length],
      owner: namesOf(bank, 1).fullName,
      ...payees[age % payees.length],
      amount: String((age + 1) * 500_000),
      startsAt: new Date(bank.now().getTime() + (3 - age * 7) * DAY).toISOString(),
      period: 1,
      unit: 2,
      count: 52,
      payments: Array.from({ length: age }, (_, payment) => payment % 3 !== 2),
    };
  });

/** Oldest first. */
export const standingOrders = book('standingOrders', (bank) => [
  ...firstOrders(bank, 1, ['1234567890', '3050091264'], 25),
  ...firstOrders(bank, 2, ['1204418530'], 4),
  ...firstOrders(bank, 41, ['1500410081'], 1),
]);

export const ordersOf = ({ bank, holder }: CustomerQuestion) =>
  standingOrders(bank).filter((order) => order.holder === holder && !order.isCancelled);

const notFound = () => refuse('این حواله منظم یافت نشد.', 'There is no such standing order.');

export const askedOrder = (question: CustomerQuestion) =>
  ordersOf(question).find(({ code }) => code === question.sent.text('standingOrderCode')) ?? notFound();

export const registration = deed('registerStandingOrder', (bank, order: Omit<StandingOrder, 'code'>) => {
  standingOrders(bank).push({ ...order, code: String(newId(bank)) });
  return undefined;
});

export const cancellation = deed('cancelStandingOrder', (bank, code: string) => {
  const order = standingOrders(bank).find((one) => one.code === code && !one.isCancelled) ?? notFound();
  order.isCancelled = true;
  return undefined;
});
