import type { Bank } from '../bank';
import type { Fields } from '../fields';
import { sealed } from '../secrets';
import { CARD_SERVICES, isOffered, type Offer } from '../services';
import { type CustomerQuestion, type Question, refuse, type Text } from '../subject';
import { book } from './book';
import { type PinUse, takeDynamicPin, WRONG_PIN } from './codes';
import { FOREIGN_CARD } from './house';
import { checkFunds } from './transactions';

export type Card = {
  id: number;
  holder: number;
  number: string;
  name?: string;
  kind: keyof typeof cardKinds;
  /** The account that pays; a gift card holds its own money, under its own number. */
  account: string;
  pin2: string;
  cvv2: string;
  /** Year and month. */
  expiry: string;
  isBlocked?: boolean;
};

type Kind = Offer & { typeString: string; name: Text };

/** A loan card has no transfer service: money only goes to it. */
export const cardKinds = {
  debit: {
    typeString: 'D',
    name: { fa: 'کارت نقدی', en: 'Debit card' },
    offers: CARD_SERVICES,
    disabled: ['CardlessCash_Cancelation'],
  },
  gift: {
    typeString: 'GC',
    name: { fa: 'کارت هدیه', en: 'Gift card' },
    offers: [
      'Card_Balance',
      'Card_Statement',
      'Card_BillPayment',
      'Card_TopUp',
      'Card_Block',
      'Card_Replica',
    ],
    disabled: ['Card_Replica'],
  },
  loan: {
    typeString: 'LC',
    name: { fa: 'کارت تسهیلات', en: 'Loan card' },
    offers: ['Card_Statement', 'Card_Balance'],
    disabled: ['Card_Balance'],
  },
} satisfies Record<string, Kind>;

/** What the card can do: nothing while it is blocked, but be replaced. */
export const offerOf = ({ kind, isBlocked }: Card): Offer => {
  const { offers, disabled }: Offer = cardKinds[kind];
  return isBlocked
    ? { offers, disabled: offers.filter((key) => key !== 'Card_Replica') }
    : { offers, disabled };
};

/** What is printed on every demo card, and its second PIN. */
export const PRINTED = { cvv2: '123', expiry: '1212' };
export const PIN2 = '12345';

type Row = [id: number, holder: number, number: string, kind: Card['kind'], account: string, name?: string];

export const cards = book('cards', (): Card[] =>
  (
    [
      [201, 1, '9900111234567896', 'debit', '1234567890', 'خرید روزانه'],
      [202, 1, '9900112045188336', 'debit', '3050091264', 'خانواده'],
      [203, 1, '9900114155039218', 'gift', '9900114155039218'],
      [204, 1, '9900117012345678', 'loan', '7700012345', 'وام خانه'],
      [205, 1, '9900117012352047', 'loan', '7700012352', 'وام خودرو'],
      [211, 2, '9900113109277460', 'debit', '1204418530', 'کارت اصلی'],
      [221, 3, '9900115208466100', 'debit', '1209985041', 'کارت شخصی'],
      [231, 41, '9900116182039475', 'debit', '1500410073', 'تنخواه'],
      [251, 6, '9900117233905185', 'debit', '1300662108'],
      [252, 7, '9900118110422765', 'debit', '3070715592'],
      [253, 7, '9900114100000000', 'gift', '9900114100000000'],
      [261, 6, '9900117066210372', 'loan', '7700066210'],
      [262, 7, '9900117071559268', 'loan', '7700071559'],
      [263, 8, '9900117083441513', 'loan', '7700083441'],
    ] as Row[]
  ).map(([id, holder, number, kind, account, name]) => ({
    id,
    holder,
    number,
    kind,
    account,
    ...(name && { name }),
    pin2: sealed(number, PIN2),
    ...PRINTED,
  })),
);

export function ownCard({ bank, holder }: CustomerQuestion, isIt: (card: Card) => boolean) {
  const card = cards(bank).find((one) => one.holder === holder && isIt(one));
  return card ?? refuse('این کارت در فهرست کارت‌های شما نیست.', 'This is none of your cards.');
}

/** The customer's own card, if it offers the service. */
export function offeringCard(question: CustomerQuestion, pan: string, service: string) {
  const card = ownCard(question, ({ number }) => number === pan);
  if (!isOffered(offerOf(card), [service]))
    refuse('این کارت چنین خدمتی ندارد.', "This card doesn't offer this service.");
  return card;
}

/** Second PIN or code, and where the app asks for it also what is printed on the card. */
export function checkSecrets(bank: Bank, card: Card, info: Fields, use: PinUse, isPrintAsked = false) {
  if (isPrintAsked && (info.text('cvv2') !== card.cvv2 || info.text('expirationDate') !== card.expiry))
    refuse('CVV2 یا تاریخ انقضا نادرست است.', "CVV2 or expiry date isn't right.");
  const pin = info.text('pin2') || info.text('otpPassword');
  if (card.pin2 !== sealed(card.number, pin) && !takeDynamicPin(bank, card.number, pin, use))
    refuse('رمز دوم نادرست است.', 'The second PIN is wrong.', WRONG_PIN);
}

/**
 * The customer's own card that shall pay, once funds and secrets are right. What is printed on the card
 * is asked for payments to other banks only.
 */
export function payingCard(
  question: CustomerQuestion,
  info: Fields,
  {
    service,
    amount,
    pin,
    isPrintAsked,
  }: { service: string; amount: bigint; pin: Omit<PinUse, 'amount'>; isPrintAsked?: boolean },
) {
  const card = offeringCard(question, info.text('pan'), service);
  checkFunds(question.bank, card.account, amount);
  checkSecrets(question.bank, card, info, { ...pin, amount }, isPrintAsked);
  return card;
}

/** The one card of another bank that can pay here. It is `demo`'s, who gets its SMS, and holds its own money. */
const foreignCard: Card = {
  id: 0,
  holder: 1,
  number: FOREIGN_CARD,
  kind: 'debit',
  account: FOREIGN_CARD,
  pin2: sealed(FOREIGN_CARD, PIN2),
  ...PRINTED,
};

export const findCard = (bank: Bank, pan: string) =>
  [...cards(bank), foreignCard].find(({ number }) => number === pan);

/**
 * The card that shall pay at the counter, where nobody has logged in, once secrets and funds are right. Of
 * another bank's card what is printed on it is always asked.
 */
export function counterCard({ bank }: Question, info: Fields, use: PinUse, isPrintAsked = false) {
  const card =
    findCard(bank, info.text('pan')) ??
    refuse('کارتی با این شماره یافت نشد.', 'No card has this number.', 14);
  if (card.isBlocked || card.kind === 'loan')
    refuse('با این کارت نمی‌توان پرداخت کرد.', "This card can't pay.", 57);
  // Secrets first: a stranger shall learn nothing of the balance.
  checkSecrets(bank, card, info, use, isPrintAsked || card === foreignCard);
  if (use.amount) checkFunds(bank, card.account, BigInt(use.amount));
  return card;
}
