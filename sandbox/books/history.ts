/*
 * Makes up the transactions of the months before the bank's first day. Tables of rows say who paid
 * whom, how much and why; history turns each row into a transaction through entry, which counts
 * its date back from the bank's clock. Opening balances and the granted loan come first, 121 days
 * back, then four repeated months, some single events and the shop's card sales. The whole is
 * sorted by time at the end.
 */
import type { Bank } from '../bank';
import { newId } from './book';
import { FOREIGN_CARD, house } from './house';
import type { Transaction } from './transactions';

const { otherBanks, shops, bank: itself } = house;
const [daily, trip, family, loan] = ['1234567890', '2010045873', '3050091264', '7700012345'];
/**
 * The home loan in the book of loans begins with 4 instalments repaid, and each month here pays
 * one of 24,800,000, so the two books agree only while this is 4.
 */
const MONTHS = 4;
const HOUR = 3600_000;

/** An account with a long statement. */
const shop = '2400420019';
/**
 * Should stay a multiple of ten: ten sales fall on each day, and the five different amounts only
 * average out over whole rounds. The shop's opening balance is lowered by all sales together,
 * 300,000,000, so that it has 327,900,000 once they are in.
 */
const SALES = 1000;
const AVERAGE_SALE = 300_000;

/**
 * Money goes from the first account to the second, and the amount is positive in both directions.
 */
type Row = [from: string, to: string, amount: number, service: string, fa: string, en: string];

/** What each account or card began with. */
const opening = [
  [daily, 148_600_000],
  [trip, 215_000_000],
  [family, 34_000_000],
  ['9900114155039218', 5_000_000],
  ['1204418530', 96_450_000],
  ['2017703946', 500_000_000],
  ['1209985041', 61_200_000],
  ['1500410073', 45_000_000],
  ['1500410081', 8_420_000_000],
  ['1500410099', 310_000_000],
  [shop, 327_900_000 - SALES * AVERAGE_SALE],
  ['1300662108', 72_000_000],
  ['1300662116', 26_000_000],
  ['1300662132', 30_000_000],
  ['3070715592', 18_500_000],
  ['2080834417', 240_000_000],
  ['1209000017', 120_000_000],
  [FOREIGN_CARD, 400_000_000],
  ['1000000000011', 1_500_000],
  ['1000000000021', 1_500_000],
  ['1000000000031', 300_000],
  ['1000000000411', 4_000_000],
].map(([account, amount]) => [itself, account, amount, 'Opening', 'افتتاح حساب', 'Opening deposit'] as Row);

/** A month of the demo customer: the day, the hour, and what happened. */
const month: [day: number, hour: number, ...Row][] = [
  [1, 9, otherBanks, daily, 385_000_000, 'PayaTransferMoney', 'واریز حقوق', 'Salary'],
  [2, 10, daily, '1300662108', 95_000_000, 'AccountTransferMoney', 'اجاره خانه', 'Rent'],
  [4, 18, daily, shops, 12_450_000, 'CardPurchase', 'خرید از فروشگاه زنجیره‌ای', 'Supermarket'],
  [5, 8, daily, loan, 24_800_000, 'AccountInstallment', 'قسط وام خانه', 'Home loan instalment'],
  [6, 11, daily, trip, 60_000_000, 'AccountTransferMoney', 'پس‌انداز سفر', 'Travel savings'],
  [8, 16, daily, shops, 1_000_000, 'TopUp', 'خرید شارژ تلفن همراه', 'Mobile top-up'],
  [10, 12, daily, shops, 3_260_000, 'CardBillPayment', 'قبض برق', 'Electricity bill'],
  [12, 21, daily, shops, 8_700_000, 'CardPurchase', 'رستوران', 'Restaurant'],
  [14, 17, daily, shops, 4_150_000, 'CardPurchase', 'داروخانه', 'Pharmacy'],
  [15, 6, itself, trip, 3_180_000, 'DepositInterest', 'سود سپرده کوتاه‌مدت', 'Deposit interest'],
  [18, 13, daily, '3070715592', 15_000_000, 'CardTransferMoney', 'کارت به کارت', 'Card to card'],
  [20, 19, daily, shops, 14_900_000, 'CardPurchase', 'خرید میوه و سبزی', 'Greengrocer'],
  [22, 10, daily, shops, 2_750_000, 'CardBillPayment', 'اینترنت خانگی', 'Home internet'],
  [24, 9, daily, family, 10_000_000, 'AccountTransferMoney', 'صندوق خانواده', 'Family fund'],
  [27, 14, daily, otherBanks, 30_000_000, 'PayaTransferMoney', 'انتقال پایا', 'Paya transfer'],
];

/** Once only: so many days ago, the hour, and what happened. */
const once: [daysAgo: number, hour: number, ...Row][] = [
  [19, 6, otherBanks, daily, 1_200_000_000, 'SatnaTransferMoney', 'فروش خودرو', 'Car sold'],
  [19, 8, daily, otherBanks, 1_200_000_000, 'SatnaTransferMoney', 'خرید خودرو', 'Car bought'],
  [3, 9, otherBanks, daily, 7_000_000, 'InstantPayment', 'پرداخت لحظه‌ای', 'Instant payment'],
  [2, 7, daily, otherBanks, 6_500_000, 'InstantPayment', 'پرداخت لحظه‌ای', 'Instant payment'],
  [2, 13, daily, shops, 500_000, 'PurchaseVoucher', 'خرید کارت شارژ', 'Voucher'],
];

/**
 * Stands as the other party on each entry that comes from or goes to other banks, the salary
 * included.
 */
const outsider = { name: 'لیلا جعفری', number: '820540102680020817909002' };
const voucher = {
  provider: { fa: 'اپراتور نمونه', en: 'Demo operator' },
  kind: { fa: 'کارت شارژ', en: 'Voucher' },
  serial: '410052871193',
  pin: '558120394471026',
};

/**
 * Amounts go round in fives: 120,000, 210,000, 300,000, 390,000 and 480,000, which average
 * 300,000.
 */
const sale = (count: number): Row => [
  shops,
  shop,
  AVERAGE_SALE + ((count % 5) - 2) * 90_000,
  'Sale',
  'فروش با کارتخوان',
  'Sale by card',
];

/** What happened in the months before the bank's first day, so that statements have something to show. */
export function history(bank: Bank): Transaction[] {
  // Whole days since the epoch in UTC, so the hours in the tables are UTC hours too. The smallest
  // daysAgo in use is 1, which keeps the entire history before today's midnight in UTC.
  const today = Math.floor(bank.now().getTime() / (24 * HOUR));
  // In the pattern the caret belongs to Card alone: CardPurchase, TopUp and PurchaseVoucher get a
  // card number, AccountTransferMoney doesn't. Where a condition is false, the spread adds no key
  // at all.
  const entry = (daysAgo: number, hour: number, [from, to, amount, service, fa, en]: Row) => ({
    id: newId(bank),
    at: new Date(((today - daysAgo) * 24 + hour) * HOUR).toISOString(),
    from,
    to,
    amount: String(amount),
    service,
    title: { fa, en },
    ...(/^Card|TopUp|Voucher/.test(service) && { card: '9900111234567896' }),
    ...([from, to].includes(otherBanks) && { party: outsider }),
    ...(service === 'PurchaseVoucher' && { voucher }),
  });
  // The loan's account pays the bank, so it starts 890,000,000 below zero and each instalment
  // brings it nearer to zero.
  const granted: Row = [loan, itself, 890_000_000, 'Loan', 'پرداخت وام', 'Loan granted'];
  // In the monthly part, day 1 of the oldest month is 120 days ago, a day after the openings, and
  // day 27 of the latest is 4 days ago. Sales run from 100 days ago to yesterday. Ids are given in
  // the order of this list, before sorting, so they don't follow time.
  return [
    ...[...opening, granted].map((row) => entry(MONTHS * 30 + 1, 5, row)),
    ...Array.from({ length: MONTHS }, (_, past) =>
      month.map(([day, hour, ...row]) => entry((MONTHS - past) * 30 - day + 1, hour, row)),
    ).flat(),
    ...once.map(([daysAgo, hour, ...row]) => entry(daysAgo, hour, row)),
    ...Array.from({ length: SALES }, (_, count) =>
      entry(SALES / 10 - Math.floor(count / 10), 5 + (count % 10), sale(count)),
    ),
  ].sort((one, other) => Date.parse(one.at) - Date.parse(other.at));
}
