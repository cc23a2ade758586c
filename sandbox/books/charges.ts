/*
 * Describes the mobile operators with their voucher values, sets the limits of top-ups and
 * vouchers, makes new vouchers and keeps earlier purchases for repeating. Operators are found by
 * their `code`, and an unknown one is refused.
 */
import { randomInt } from 'node:crypto';
import type { RepeatPurchase } from '@/api/answers/vouchers';
import { refuse, type Text } from '../subject';
import { repeatBook } from './repeats';

export type Operator = {
  key: string;
  code: number;
  name: Text;
  /** The values of its vouchers. */
  amounts: number[];
  takesTopUp: boolean;
  /** What is dialled before a voucher's code. */
  dial: string;
};

const amounts = [20_000, 50_000, 100_000, 200_000];

export const operators: Operator[] = [
  { key: 'Mci', code: 2, name: { fa: 'همراه اول', en: 'MCI' }, amounts, takesTopUp: true, dial: '140' },
  {
    key: 'Irancell',
    code: 1,
    name: { fa: 'ایرانسل', en: 'Irancell' },
    amounts: [10_000, ...amounts],
    takesTopUp: true,
    dial: '141',
  },
  { key: 'Talya', code: 3, name: { fa: 'تالیا', en: 'Talya' }, amounts, takesTopUp: false, dial: '140' },
  {
    key: 'RighTel',
    code: 5,
    name: { fa: 'رایتل', en: 'RighTel' },
    amounts: [...amounts, 500_000],
    takesTopUp: true,
    dial: '141',
  },
];

export const TOP_UP = {
  minimumVoucherAmount: 10_000,
  maximumVoucherAmount: 500_000,
  voucherCoefficient: 10_000,
};
export const MAX_VOUCHERS = 10;

export const operatorAt = (code: number) =>
  operators.find((operator) => operator.code === code) ??
  refuse('این اپراتور پشتیبانی نمی‌شود.', "The bank doesn't know this operator.");

/**
 * `randomInt` excludes its upper bound, so a count of 3 gives 100 to 999 and the first digit is
 * never zero. Node limits the range to less than 2 ** 48, which 14 digits still fit and 15 would
 * exceed.
 */
const randomDigits = (count: number) => String(randomInt(10 ** (count - 1), 10 ** count));

export const newVoucher = () => ({ serial: randomDigits(12), pin: randomDigits(14) });

/** A top-up has its `mobile`. Vouchers have their `count`, if the order has told one. */
type Kept = Omit<RepeatPurchase, 'typeName'> & { holder: number };

/**
 * Each card gets one top-up and one voucher order: ids 951 and 952 for holder 1, 953 and 954 for
 * holder 2. Only holder 2's order has a count.
 */
export const keptCharges = repeatBook<Kept>('keptCharges', () =>
  ['9900111234567896', '9900113109277460'].flatMap((pan, place) => [
    { id: 951 + 2 * place, holder: place + 1, pan, type: 2, amount: '50000', mobile: '09121234567' },
    { id: 952 + 2 * place, holder: place + 1, pan, type: 1, amount: '20000', count: place ? 3 : undefined },
  ]),
);
