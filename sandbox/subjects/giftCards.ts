/*
 * Sells gift cards and looks after the orders, for customers who are logged in and for visitors
 * known by their phone. Both become a Giver, whose holder owns the order and the new card. issue
 * checks the request, lets its caller find the paying card, books the gift and its fee, and then
 * adds a card and an order under one id. The later routes find the two again through ownOrder.
 */
import type {
  GiftCardCvv2,
  GiftCardFee,
  GiftCardOrders,
  GiftCardResult,
  GiftCardSpecification,
} from '@/api/answers/giftCards';
import { newId } from '../books/book';
import { type Card, cards, counterCard, findCard, PRINTED, payingCard } from '../books/cards';
import { takeDynamicPin } from '../books/codes';
import { makePayment, payment } from '../books/deeds';
import { GIFT_FEE, giftAmounts, giftFrames, giftOccasions, giftOrders, giftTexts } from '../books/giftCards';
import { house } from '../books/house';
import { mobileOf, personOf } from '../books/people';
import { phoneOwner } from '../books/phones';
import { done } from '../books/receipts';
import { isCardNumber, OWN_CARDS } from '../numbers';
import { checkSignature, sealed } from '../secrets';
import { type Question, refuse, subject } from '../subject';

/** Somebody who has logged in, or the owner of the phone. */
type Giver = Question & { holder: number };

const service = 'NewGiftCard';
/**
 * The name under which the code for an order is asked; the payment itself is booked under service.
 */
const PIN_SERVICE = 'GiftCardRequest';

export const giftCards = subject((on) => {
  const atCounter = (question: Question): Giver => ({ ...question, holder: phoneOwner(question) });

  // Registers one answer twice: for a logged-in customer, and with the VC_ prefix for a visitor,
  // whose holder comes from the phone.
  function both<Answer>(method: 'get' | 'post', name: string, answer: (giver: Giver) => Answer) {
    on[method](`NewGiftCard/${name}`, answer);
    on.open[method](`NewGiftCard/VC_${name}`, (question) => answer(atCounter(question)));
  }

  both<GiftCardSpecification>('get', 'GetSpecifications', ({ lang }) => ({
    images: giftFrames,
    imageCategories: giftOccasions.map(({ id, name, icon, isEnable }) => ({
      id,
      categoryName: name[lang],
      address: `${icon}.png`,
      address2: `${icon}-chosen.png`,
      isEnable,
    })),
    imageSubCategories: [],
    amounts: giftAmounts,
    texts: giftTexts.map((text) => ({ text: text[lang] })),
  }));

  both<GiftCardFee>('get', 'GetFee', () => ({ feeAmount: GIFT_FEE }));

  both<GiftCardCvv2>('get', 'GetCvv2', (giver) => {
    const { cvv2, expiry } = ownOrder(giver).card;
    return { cvv2, expDate: expiry };
  });

  both('post', 'Update', (giver) => {
    // Any status other than 1 sets the order back to Registered.
    ownOrder(giver).order.status = giver.sent.number('status') === 1 ? 'Sent' : 'Registered';
  });

  both('post', 'GiftCardPin', (giver) => {
    const { card } = ownOrder(giver);
    // The new PIN's form is checked before the code is taken.
    const pin = newPin(giver.sent.text('pin'));
    // The code must have been asked for this gift card and for changing its PIN; one asked for
    // another service doesn't fit.
    if (!takeDynamicPin(giver.bank, card.number, giver.sent.text('code'), { service: 'ChangePin2' }))
      refuse('کد تایید نادرست است یا زمان آن گذشته است.', 'The activation code is wrong or too old.');
    card.pin2 = sealed(card.number, pin);
  });

  on.get('NewGiftCard/GetOrders', (question) => ordersOf(question));
  on.open.get('NewGiftCard/VC_GetOrders', (question) => {
    const [giver, code] = [atCounter(question), question.sent.text('code')];
    // Visitors must show a ticket that fits the code they send, and the code must also be an
    // identifier of the phone's owner.
    checkSignature(question, question.header('activationTicket'), code);
    const { nationalCode, customerCode } = personOf(question.bank, giver.holder);
    // An empty code is refused on its own, since includes would match it to an identifier that is
    // empty.
    if (!code || ![nationalCode, customerCode].includes(code))
      refuse('این کد ملی از آن صاحب تلفن نیست.', "This isn't the national code of the phone's owner.");
    return ordersOf(giver);
  });

  on.post('NewGiftCard/GiftCardRequest', (question) =>
    issue(question, (amount) =>
      payingCard(question, question.sent.part('cardInfo'), {
        service,
        amount,
        pin: { service: PIN_SERVICE },
      }),
    ),
  );
  on.open.post('NewGiftCard/VC_GiftCardRequest', (question) =>
    issue(atCounter(question), (amount) =>
      counterCard(question, question.sent.part('cardInfo'), { service: PIN_SERVICE, amount }),
    ),
  );
});

/**
 * issue adds new orders at the end, so reversing puts the newest first. filter has made a new
 * array by then, which keeps the book's own order intact.
 */
const ordersOf = ({ bank, holder }: Giver): GiftCardOrders => ({
  giftCards: giftOrders(bank)
    .filter((order) => order.holder === holder)
    .reverse()
    .map(({ holder: _, ...order }) => ({
      ...order,
      // Told only when it is asked for.
      cvv2: '',
      expirationDate: findCard(bank, order.pan)?.expiry ?? '',
      mobileNumber: mobileOf(bank, holder),
    })),
});

/**
 * Another giver's order gets the same refusal as one that doesn't exist.
 */
function ownOrder({ bank, sent, holder }: Giver) {
  const order = giftOrders(bank).find((one) => one.id === sent.number('id') && one.holder === holder);
  const card = order && findCard(bank, order.pan);
  return order && card
    ? { order, card }
    : refuse('چنین کارت هدیه‌ای یافت نشد.', 'There is no such gift card.');
}

const newPin = (pin: string) =>
  /^\d{5,12}$/.test(pin) ? pin : refuse('رمز دوم باید ۵ تا ۱۲ رقم باشد.', 'A second PIN has 5 to 12 digits.');

/**
 * Tries the ten possible last digits and takes the first that makes a valid card number. Only the
 * last seven digits of the id go in, so it needs at least seven for numbers of one length.
 */
const numberFor = (id: number) =>
  [...'0123456789'].map((check) => `${OWN_CARDS}41${String(id).slice(-7)}${check}`).filter(isCardNumber)[0];

/**
 * findPayer is called with gift and fee together, and only after frame, amount and PIN have
 * passed, so a faulty order never gets as far as the paying card.
 */
function issue(giver: Giver, findPayer: (total: bigint) => Card): GiftCardResult {
  const { bank, sent, holder } = giver;
  const frame = giftFrames.find(
    ({ id, isEnable }) => isEnable && id === sent.number('giftCardProfileImageId'),
  );
  const gift = giftAmounts.find(({ id }) => id === sent.number('giftCardProfileAmountId'));
  if (!frame || !gift) refuse('این طرح یا مبلغ ارائه نمی‌شود.', "This frame or amount isn't offered.");
  // The amount sent only confirms the price; what is charged comes from the gift and the fee in
  // the books.
  if (sent.number('amount') !== gift.amount + GIFT_FEE)
    refuse('مبلغ با هدیه و کارمزد آن همخوانی ندارد.', "The amount isn't the gift and its fee.");
  const pin = newPin(sent.text('giftCardPin'));
  const payer = findPayer(BigInt(gift.amount + GIFT_FEE));

  const id = newId(bank);
  const pan = numberFor(id);
  const title = { fa: 'خرید کارت هدیه', en: 'Gift card order' };
  const feeTitle = { fa: 'کارمزد صدور کارت هدیه', en: 'Gift card fee' };
  const paid = { from: payer.account, card: payer.number, service };
  // The receipt goes to the holder of the paying card, who at the counter needn't be the giver.
  done(
    { ...giver, holder: payer.holder },
    {
      service,
      type: 15,
      title,
      rows: [
        { label: { fa: 'مبلغ', en: 'Amount' }, value: gift.amount, type: 'Amount' },
        { label: feeTitle, value: GIFT_FEE, type: 'Amount' },
        { label: { fa: 'کارت مبدا', en: 'Source card' }, value: payer.number, type: 'CardPan' },
      ],
      deed: payment({ ...paid, to: pan, amount: String(gift.amount), title }),
    },
  );
  // The fee is a payment of its own, from the same card but to the bank's house account, so that
  // the gift card receives exactly the gift.
  makePayment(bank, { ...paid, to: house.bank, amount: String(GIFT_FEE), title: feeTitle });

  const look = {
    giftCardProfileImageId: frame.id,
    giftCardProfileText: sent.text('giftCardProfileText'),
    color: sent.text('color'),
    font: sent.text('font'),
  };
  // The card's account is its own number, the same one the gift was paid to above, so its balance
  // is the gift.
  cards(bank).push({
    id,
    holder,
    number: pan,
    kind: 'gift',
    account: pan,
    pin2: sealed(pan, pin),
    ...PRINTED,
  });
  // The order shares its id with the card but finds it by pan.
  giftOrders(bank).push({ id, holder, pan, status: 'Registered', giftCardProfileAmountId: gift.id, ...look });
  const printed = { giftCardpan: pan, giftCardCvv2: PRINTED.cvv2, giftCardExpireDate: PRINTED.expiry };
  // The inner id is the order's, which the later routes ask for; processInstanceId is a fresh one
  // that isn't stored here.
  return { result: { processInstanceId: newId(bank), variables: { ...printed, ...look, result: { id } } } };
}
