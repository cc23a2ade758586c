/*
 * Answers the sandbox's transfer requests: account to account, to an IBAN in three ways, card to
 * card, and a few lookups that come from constants. A money route first finds the recipient, then
 * has the paying account or card checked, and ends in pay, which turns both into a deed and a
 * receipt. Account routes share payFromAccount, while the two card routes share cardWish for
 * reading the request. A card transfer needs an earlier inquiry, whose id and resulting text it
 * must send along.
 */
import type { CounterOperation } from '@/api/answers/counter';
import type { AmountBound, Operation, ReasonCodes, TransferConfigs } from '@/api/answers/transfers';
import { type Account, FREE_OF_PIN, payingAccount } from '../books/accounts';
import { type Card, counterCard, payingCard } from '../books/cards';
import { payment } from '../books/deeds';
import { type Asker, done } from '../books/receipts';
import {
  accountRecipient,
  cardRecipient,
  checkPaymentId,
  ibanRecipient,
  type Recipient,
} from '../books/recipients';
import { keepForRepeat } from '../books/repeats';
import { amountIn } from '../books/transactions';
import { bounds } from '../bounds';
import { isOwnCard } from '../numbers';
import { type CustomerQuestion, type Question, refuse, subject, type Text } from '../subject';
import { transferInfo } from './inquiries';

/**
 * The service name and type number go to the receipt, and the name is also the key into
 * codeServices for account transfers.
 */
type Service = { service: string; type: number; title: Text };

const internal: Service = {
  service: 'AccountTransferMoney',
  type: 20,
  title: { fa: 'انتقال وجه حساب به حساب', en: 'Account transfer' },
};
const cardToCard: Service = {
  service: 'CardTransferMoney',
  type: 53,
  title: { fa: 'انتقال وجه کارت به کارت', en: 'Card transfer' },
};

/**
 * Paya and Satna transfers from an account and Shetab transfers from a card all ask for their code
 * under this one name.
 */
const TO_OTHER_BANKS = 'AccountSatnaOrCardShetabTransfer';

/** Under which names the code for a transfer from an account is asked. */
const codeServices: Record<string, string> = {
  [internal.service]: 'TransferMoney',
  PayaTransferMoney: TO_OTHER_BANKS,
  SatnaTransferMoney: TO_OTHER_BANKS,
  InstantPayment: 'InstantPayment',
};

/** The three ways to an IBAN, with what the source account has to offer. */
const toIban = [
  {
    path: 'TransferMoney/Paya',
    bound: bounds.Paya,
    offers: ['Account_PayaTransfer'],
    service: 'PayaTransferMoney',
    type: 21,
    title: { fa: 'انتقال وجه پایا', en: 'Paya transfer' },
  },
  {
    path: 'TransferMoney/Satna',
    bound: bounds.Satna,
    offers: ['Account_ShetabTransfer'],
    service: 'SatnaTransferMoney',
    type: 22,
    title: { fa: 'انتقال وجه ساتنا', en: 'Satna transfer' },
  },
  {
    path: 'InstantPayment',
    bound: bounds.InstantPayment,
    offers: ['pol', 'InstantPayment', 'Account_PayaTransfer'],
    service: 'InstantPayment',
    type: 20,
    title: { fa: 'پرداخت لحظه‌ای', en: 'Instant payment' },
  },
];

const reasons: [code: string, fa: string, en: string][] = [
  ['LMAP', 'انتقال به حساب خود', 'Transfer to own account'],
  ['SALA', 'حقوق و دستمزد', 'Salary'],
  ['RENT', 'اجاره', 'Rent'],
  ['GOOD', 'خرید کالا و خدمات', 'Goods and services'],
  ['DEBT', 'پرداخت بدهی', 'Paying a debt'],
  ['CHAR', 'امور خیریه', 'Charity'],
  ['OTHR', 'سایر', 'Other'],
];

export const transfers = subject((on) => {
  on.post<Operation>('TransferMoney/Internal/DoTransfer', (question) => {
    const recipient = accountRecipient(question.bank, question.sent.text('destinationAccountNumber'));
    return payFromAccount(question, internal, ['Account_Transfer', 'Self_Account_Transfer'], recipient);
  });

  // Once path, bound and offers are taken out, the rest of a row is just the Service that
  // payFromAccount expects. A new key in toIban would end up in that rest unless it is named here
  // too.
  for (const { path, bound, offers, ...service } of toIban)
    on.post<Operation>(`${path}/DoTransfer`, (question) => {
      const recipient = ibanRecipient(question.bank, question.sent.text('destinationIban'));
      const amount = amountIn(question.sent);
      // Both ends are allowed: an amount equal to min or max passes. The check stands before
      // payFromAccount, so a wrong amount is refused before the source account is looked at.
      if (amount < bound.min || amount > bound.max)
        refuse('مبلغ برای این نوع انتقال مجاز نیست.', "This kind of transfer doesn't take this amount.");
      return payFromAccount(question, service, offers, recipient);
    });

  on.post<Operation>('CardTransferMoney/DoTransfer', (question) => {
    // cardWish goes first because its isShetab decides which service the paying card must offer
    // and whether a print is asked.
    const { recipient, amount, isShetab, pin } = cardWish(question);
    const card = payingCard(question, question.sent.part('cardInfo'), {
      service: isShetab ? 'Card_ShetabTransfer' : 'Card_Transfer',
      amount,
      pin,
      isPrintAsked: isShetab,
    });
    return pay(question, cardToCard, card, recipient);
  });

  on.open.post<CounterOperation>('CardTransferMoney/VC_DoTransfer', (question) => {
    const { recipient, amount, isShetab, pin } = cardWish(question);
    const card = counterCard(question, question.sent.part('cardInfo'), { ...pin, amount }, isShetab);
    // This route is open, so the card itself tells whose transfer it is: its holder is put into a
    // copy of the question before pay runs.
    const answer = pay({ ...question, holder: card.holder }, cardToCard, card, recipient);
    return { ...answer, dateTime: answer.executionDate };
  });

  on.get<TransferConfigs>('TransferMoney/Batch/GetConfigs', () => ({
    maxAmountWithoutDescription: 1_000_000_000,
    noPassLimits: [
      ...['TransferMoney', 'AccountTransferMoney', 'PayaTransferMoney', 'SatnaTransferMoney'],
      ...['AccountSatnaOrCardShetabTransfer', 'InstantPayment'],
    ].map((serviceName) => ({ serviceName, amount: Number(FREE_OF_PIN) })),
    payaDescription: 'انتقال‌های پایا چهار بار در روز میان بانک‌ها تسویه می‌شوند.',
    payaDescriptionEn: 'Paya transfers are settled between the banks four times a day.',
  }));

  // The keys are the paths the app asks, and they don't follow toIban: Paya's limits lie under
  // PayaTransferMoney, its transfer under TransferMoney/Paya. The values are the same bounds that
  // DoTransfer enforces, so the limits shown and applied stay equal.
  const limits = { 'TransferMoney/Satna': bounds.Satna, PayaTransferMoney: bounds.Paya };
  for (const [path, { min, max }] of Object.entries(limits)) {
    on.get<AmountBound>(`${path}/GetMinAmount`, () => ({ result: Number(min) }));
    on.get<AmountBound>(`${path}/GetMaxAmount`, () => ({ result: Number(max) }));
  }

  on.get<ReasonCodes>('TransferMoney/GetReasonCodes', ({ lang }) => ({
    list: reasons.map(([code, fa, en]) => ({ code, name: { fa, en }[lang] })),
  }));
});

/** Which card is to get how much. The transfer runs over Shetab unless both cards are the bank's own. */
function cardWish({ bank, sent }: Question) {
  const recipient = cardRecipient(bank, sent.text('destinationPan'));
  // The text is worked out again from the inquiry's id and the recipient's number, and must equal
  // the one sent. The arguments here must therefore stay in step with those the inquiry uses.
  if (sent.text('transferInfo') !== transferInfo(bank, sent.text('inquiryTransactionId'), recipient.number))
    refuse('نخست صاحب کارت مقصد را استعلام کنید.', "Ask for the destination card's owner first.");
  checkPaymentId(recipient, sent.text('paymentId'));

  // One foreign card is enough: an own source and a foreign destination give [true, false], every
  // gives false, and isShetab is true. As every also passes the index and the array, isOwnCard
  // must not gain a second parameter that changes its result.
  const isShetab = ![sent.part('cardInfo').text('pan'), recipient.number].every(isOwnCard);
  const pin = { service: isShetab ? TO_OTHER_BANKS : 'TransferMoney', destination: recipient.number };
  return { recipient, amount: amountIn(sent), isShetab, pin };
}

/**
 * Finds the name for the code through codeServices, so PayaTransferMoney is asked as
 * AccountSatnaOrCardShetabTransfer. A new account service needs an entry there, or the lookup
 * gives undefined. The code is also tied to the recipient's number.
 */
function payFromAccount(question: CustomerQuestion, service: Service, offers: string[], to: Recipient) {
  const { sent } = question;
  const account = payingAccount(question, sent.part('sourceAccountInfo'), offers, amountIn(sent), {
    service: codeServices[service.service],
    destination: to.number,
  });
  return pay(question, service, account, to);
}

/** Moves the money from an account or card that has been checked, and writes the receipt. */
function pay(question: Asker, { service, type, title }: Service, source: Account | Card, to: Recipient) {
  const { sent } = question;
  // Of the two sources only a card has an account field, which tells them apart here. Giving
  // Account a field of that name would make every account count as a card.
  const isCard = 'account' in source;
  const from = isCard ? source.account : source.number;
  // Accounts are compared, not card numbers, so a card can't pay into the account it draws on even
  // when the two numbers differ.
  if (from === to.account) refuse('مبدا و مقصد یکی است.', 'Source and destination are the same.');

  const amount = amountIn(sent);
  const note = sent.text('description');
  const paymentId = sent.text('paymentId');
  const card = isCard ? source.number : undefined;

  // Stands after the check above, so that a transfer to the same account is not kept for
  // repeating.
  if (sent.flag('isRepetitive')) keepForRepeat(question, service, source, to);
  const party = { name: to.fullName, number: to.number };
  const numberType = isCard ? 'CardPan' : undefined;
  // The receipt has four fixed rows, and an empty payment id or description adds none: with a
  // description alone there are five. A card source is left out of accounts, though its id still
  // goes into userAccountId.
  return done(question, {
    service,
    type,
    title,
    deed: payment({ from, to: to.account, amount: String(amount), service, title, note, card, party }),
    accounts: isCard ? [] : [source],
    userAccountId: source.id,
    rows: [
      { label: { fa: 'مبلغ', en: 'Amount' }, value: String(amount), type: 'Amount' },
      { label: { fa: 'مبدا', en: 'From' }, value: source.number, type: numberType },
      { label: { fa: 'مقصد', en: 'To' }, value: to.number, type: numberType },
      { label: { fa: 'گیرنده', en: 'Receiver' }, value: to.fullName },
      ...(paymentId ? [{ label: { fa: 'شناسه واریز', en: 'Payment id' }, value: paymentId }] : []),
      ...(note ? [{ label: { fa: 'شرح', en: 'Description' }, value: note }] : []),
    ],
  });
}
