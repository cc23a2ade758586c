/*
 * Answers requests about mobile top-ups and voucher cards, for logged-in customers and, on the
 * `on.open` paths, for callers without a login. A purchase request is first read into a Wish, and
 * operator, amount and count are checked there. The Wish then goes to `buy` or `buyAtCounter`,
 * which get the card by their own route and both end in `sell`, where the payment and the receipt
 * are made. The sum given to the card check and the sum charged both come from `pinUseOf`, so they
 * agree. A customer's purchase can be kept for repeating, and two list requests read such records
 * back.
 */
import type { CounterOperation, TopUpOperators, VoucherSale } from '@/api/answers/counter';
import type { Operation } from '@/api/answers/transfers';
import type {
  RepeatPurchases,
  TopUpBounds,
  VoucherCode,
  VoucherMaxCount,
  VoucherOperators,
} from '@/api/answers/vouchers';
import { newId } from '../books/book';
import { type Card, counterCard, payingCard } from '../books/cards';
import {
  keptCharges,
  MAX_VOUCHERS,
  newVoucher,
  type Operator,
  operatorAt,
  operators,
  TOP_UP,
} from '../books/charges';
import { payment } from '../books/deeds';
import { house } from '../books/house';
import { done } from '../books/receipts';
import { amountIn } from '../books/transactions';
import { type CustomerQuestion, type Question, refuse, subject } from '../subject';

/**
 * Worked out once on loading and shared by both lists for top-ups. A request can still name an
 * operator outside it, so `topUpIn` tests `takesTopUp` again.
 */
const forTopUp = operators.filter(({ takesTopUp }) => takesTopUp);

/** Top-ups and vouchers, with and without a login. */
export const charges = subject((on) => {
  on.get<VoucherOperators>('PurchaseVoucher/GetVoucherTypes', listOf(operators));
  on.get<VoucherOperators>('PurchaseVoucher/GetVoucherTypesForTopUp', listOf(forTopUp));
  on.get<TopUpBounds>('PurchaseVoucher/GetTopUpValidAmounts', () => TOP_UP);
  on.get<VoucherMaxCount>('PurchaseVoucher/GetVoucherMaxCount', () => ({
    maximumVoucherCount: MAX_VOUCHERS,
  }));
  // The arguments are evaluated before the call, so a wish that is refused stops the request
  // before `buy` looks at the card.
  on.post<Operation>('PurchaseVoucher/TopUp', (question) => buy(question, topUpIn(question)));
  on.post<Operation & VoucherCode>('PurchaseVoucher/PurchaseVoucher', (question) =>
    buy(question, vouchersIn(question)),
  );
  // The word passed here picks the records: those with a mobile number for 'topUp', those without
  // one for 'voucher'.
  on.get<RepeatPurchases>('RepeatTransaction/GetVoucherDirect', kept('topUp'));
  on.get<RepeatPurchases>('RepeatTransaction/GetVoucherCard', kept('voucher'));

  // Handlers from here on take a plain Question, so they can't use `buy` or `kept`, which read the
  // customer's `holder`.
  on.open.get<VoucherOperators>('PurchaseVoucher/VC_GetVoucherTypes', listOf(operators));
  // This answer is flatter than that of `listOf`: key and name, without the amounts.
  on.open.get<TopUpOperators>('PurchaseVoucher/VC_GetVoucherTypesForTopUp', ({ lang }) => ({
    operators: forTopUp.map(({ key, name }) => ({ key, value: name[lang] })),
  }));
  on.open.get<TopUpBounds>('PurchaseVoucher/VC_GetTopUpValidAmounts', () => TOP_UP);
  on.open.get<VoucherMaxCount>('PurchaseVoucher/VC_GetVoucherMaxCount', () => ({
    maximumVoucherCount: MAX_VOUCHERS,
  }));
  on.open.post<CounterOperation>('PurchaseVoucher/VC_TopUp', (question) =>
    buyAtCounter(question, topUpIn(question)),
  );
  on.open.post<VoucherSale>('PurchaseVoucher/VC_PurchaseVoucher', (question) =>
    buyAtCounter(question, vouchersIn(question)),
  );
});

/**
 * Gives back a handler, so the operators are fixed at registration while the language is read for
 * each request.
 */
function listOf(offered: Operator[]) {
  return ({ lang }: Question) => ({
    operatorVouchers: offered.map(({ key, code, name, amounts }) => ({
      operatorKey: key,
      operatorName: name[lang],
      voucherType: code,
      vouchers: amounts.map((amount) => {
        // The thousands are grouped in English digits for both languages: 50000 reads "50,000".
        // The answer's own `amount` stays ungrouped.
        const value = amount.toLocaleString('en');
        const description = {
          fa: `کارت شارژ ${name.fa} ${value} ریال`,
          en: `${name.en} voucher ${value} Rls`,
        };
        return { amount: String(amount), description: description[lang] };
      }),
    })),
  });
}

/**
 * All holders' records lie in one list, hence the test of `holder`. The kind of a record isn't
 * stored: one with a mobile number counts as a top-up, so `buy` must leave `mobile` undefined for
 * vouchers. Amounts are kept as text and turned into numbers here.
 */
function kept(type: 'topUp' | 'voucher') {
  return ({ bank, holder, lang }: CustomerQuestion) => ({
    list: keptCharges(bank)
      .filter((record) => record.holder === holder && Boolean(record.mobile) === (type === 'topUp'))
      .map((record) => ({
        ...record,
        amount: Number(record.amount),
        typeName: operatorAt(record.type).name[lang],
      })),
  });
}

/**
 * The keys are the service names themselves: Wish takes its `service` type from them, and `sell`
 * finds the title by them.
 */
const kinds = {
  TopUp: { fa: 'شارژ مستقیم', en: 'Mobile top-up' },
  PurchaseVoucher: { fa: 'خرید کارت شارژ', en: 'Voucher purchase' },
};

/** `value` is that of the top-up, or of one voucher. */
type Wish = {
  service: keyof typeof kinds;
  operator: Operator;
  value: number;
  /**
   * Set for a top-up alone. `sell` shows it on the receipt in place of the way to charge.
   */
  mobile?: string;
  /**
   * Set for vouchers alone. Where it is missing, `pinUseOf` takes 1, to get the price, and `sell`
   * takes 0, to make no vouchers.
   */
  count?: number;
};

/**
 * A mobile number is accepted as "09" and nine more digits, eleven in all, with no country code or
 * spaces.
 */
function topUpIn({ sent }: Question): Wish {
  const operator = operatorAt(sent.number('voucherType'));
  const [value, mobile] = [Number(amountIn(sent)), sent.text('mobileNumber')];
  // These are the same bounds that the two requests for valid amounts give out, so a change to
  // TOP_UP reaches the app and this check together.
  const { minimumVoucherAmount: min, maximumVoucherAmount: max, voucherCoefficient: step } = TOP_UP;
  if (!operator.takesTopUp) refuse('این اپراتور شارژ مستقیم ندارد.', 'This operator takes no top-up.');
  if (!/^09\d{9}$/.test(mobile)) refuse('شماره همراه نادرست است.', "The mobile number isn't valid.");
  // Both bounds are themselves allowed. The remainder catches amounts between two steps: with a
  // step of 5000, 12000 leaves 2000 and is refused, while 15000 leaves 0.
  if (value < min || value > max || value % step)
    refuse('مبلغ شارژ مجاز نیست.', "This amount can't be topped up.");
  return { service: 'TopUp', operator, value, mobile };
}

function vouchersIn({ sent }: Question): Wish {
  const operator = operatorAt(sent.number('voucherType'));
  // Read as text so that an empty count can become 1. A count of "0" is a non-empty text, so it
  // stays 0 and is refused below.
  const [value, count] = [sent.number('voucherAmount'), Number(sent.text('voucherCount') || 1)];
  // There is no range here: the value must equal one of the amounts listed for this operator.
  if (!operator.amounts.includes(value))
    refuse('این اپراتور چنین کارت شارژی ندارد.', 'This operator sells no such voucher.');
  // Text that is no number gives NaN, which fails the integer test, as 2.5 does. `sell` later uses
  // the count as an array length, so it has to be a whole number within bounds.
  if (!Number.isInteger(count) || count < 1 || count > MAX_VOUCHERS)
    refuse('تعداد کارت شارژ مجاز نیست.', "This number of vouchers can't be bought.");
  return { service: 'PurchaseVoucher', operator, value, count };
}

/**
 * The amount is that of the whole purchase: three vouchers of 50000 give 150000. A top-up has no
 * count and so costs its value once.
 */
const pinUseOf = ({ service, operator, value, mobile, count = 1 }: Wish) => ({
  service,
  amount: BigInt(value * count),
  destination: mobile,
  operator: operator.code,
});

/**
 * The order matters: the card first, then the sale, then the record for repeating. A refusal in
 * either of the first two leaves nothing kept.
 */
function buy(question: CustomerQuestion, wish: Wish) {
  const { bank, sent, holder } = question;
  const pin = pinUseOf(wish);
  // Two service names go along: `Card_TopUp`, say, for the payment, and plain `TopUp` inside
  // `pin`.
  const card = payingCard(question, sent.part('cardInfo'), {
    service: `Card_${wish.service}`,
    amount: pin.amount,
    pin,
  });
  const answer = sell(question, card, wish);
  const { operator, value, mobile } = wish;
  // Read from the request again, not from the wish, whose count is 1 when none was sent. Here 0
  // becomes undefined.
  const count = sent.number('voucherCount') || undefined;
  // The amount is that of one voucher, not of the whole purchase. `type` holds the operator's
  // code, which `kept` hands to `operatorAt` to find the name.
  const record = { holder, pan: card.number, type: operator.code, amount: String(value), mobile, count };
  if (sent.flag('isRepetitive')) keptCharges(bank).push({ id: newId(bank), ...record });
  return answer;
}

/**
 * Nothing is kept for repeating here, since there is no logged-in holder to list it for. The
 * execution date is given a second time as `dateTime`.
 */
function buyAtCounter(question: Question, wish: Wish) {
  const card = counterCard(question, question.sent.part('cardInfo'), pinUseOf(wish));
  const answer = sell(question, card, wish);
  return { ...answer, dateTime: answer.executionDate };
}

/** Charges a card that has been checked. Answer and receipt both hold the vouchers' codes. */
function sell(question: Question, card: Card, wish: Wish) {
  // The default of 0 makes both tests of `count > 0` below fail for a top-up, so neither deed nor
  // answer gets voucher fields.
  const { service, operator, mobile, count = 0 } = wish;
  const amount = String(pinUseOf(wish).amount);
  const title = kinds[service];
  // Made once, before the deed, so that the deed, the receipt's rows and the answer hold the same
  // codes.
  const vouchers = Array.from({ length: count }, newVoucher);
  // Serials and PINs are joined in the same order, one to a line, so the second serial belongs to
  // the second PIN.
  const [serial, pin] = (['serial', 'pin'] as const).map((field) =>
    vouchers.map((one) => one[field]).join('\n'),
  );
  // The invisible marks around the code isolate it as left-to-right text, which keeps its signs in
  // order within a Persian line. A `dial` of 123 gives *123*PIN#, where PIN stands for the
  // voucher's own.
  const method = `\u2066*${operator.dial}*PIN#\u2069`;
  const voucher = { provider: operator.name, kind: { fa: 'کارت شارژ', en: 'Voucher' }, serial, pin };

  // The card's holder is put in after the spread, so it wins over a holder in the question and
  // fills the gap for a caller without a login.
  const answer = done(
    { ...question, holder: card.holder },
    {
      service,
      type: 56,
      title,
      deed: payment({
        from: card.account,
        to: house.shops,
        amount,
        service,
        title,
        card: card.number,
        ...(count > 0 && { voucher }),
      }),
      userAccountId: card.id,
      rows: [
        { label: { fa: 'مبلغ', en: 'Amount' }, value: amount, type: 'Amount' },
        { label: { fa: 'کارت مبدا', en: 'Source card' }, value: card.number, type: 'CardPan' },
        { label: { fa: 'اپراتور', en: 'Operator' }, value: operator.name[question.lang] },
        ...vouchers.flatMap((one) => [
          { label: { fa: 'شماره سریال', en: 'Voucher serial' }, value: one.serial },
          { label: { fa: 'رمز', en: 'Voucher PIN' }, value: one.pin },
        ]),
        mobile
          ? { label: { fa: 'شماره تلفن همراه', en: 'Mobile number' }, value: mobile }
          : { label: { fa: 'نحوه شارژ', en: 'How to charge' }, value: method },
      ],
    },
  );
  return {
    ...answer,
    ...(count > 0 && { voucherSerial: serial, voucherPIN: pin, voucherChargeMethod: method }),
  };
}
