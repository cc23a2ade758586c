/*
 * Serves the public counter, where nobody is logged in: the services on offer, a card's balance,
 * and the addresses of the electronic counter. Its routes are all registered on on.open, so the
 * balance rests on the card's own details, which counterCard checks before the balance is read.
 */
import type { BinServices, CounterBalance, ECounterServices } from '@/api/answers/counter';
import { newId } from '../books/book';
import { counterCard } from '../books/cards';
import { balanceOf } from '../books/transactions';
import { dateText } from '../dates';
import { eCounterServices } from '../eCounter';
import { fields } from '../fields';
import { subject } from '../subject';

const forAllCards = [
  'CardBalance',
  'CardTopUp',
  'CardShetabTransferMoney',
  'CardBillPayment',
  'CardInstallment',
  'ETC',
];
/**
 * Built on forAllCards, so a service added there is offered for these cards too.
 */
const forOwnCards = [...forAllCards, 'CardTransferMoney', 'ETF', 'NewGiftCard'];

const offer = (bin: string, keys: string[]): BinServices => ({
  bin,
  services: keys.map((key) => ({ key, isEnabled: true })),
  openAccountDisabled: false,
});

export const counter = subject((on) => {
  on.open.get<BinServices[]>('GetPublicServices', () => [
    offer('990011', forOwnCards),
    offer('', forAllCards),
  ]);

  on.open.post<CounterBalance>('CardList/VC_GetCardBalance', (question) => {
    const { bank, sent, lang } = question;
    // The request sends the card's details flat, with year and month apart. They are gathered here
    // as the card fields that counterCard takes, year first: "05" and "12" become "0512".
    const info = fields({
      pan: sent.text('pan'),
      pin2: sent.text('pin2'),
      cvv2: sent.text('cvv2'),
      expirationDate: sent.text('expirationYear') + sent.text('expirationMonth'),
    });
    // A dynamic PIN has to have been ordered under this same service name.
    const { account } = counterCard(question, info, { service: 'BalanceInquiry' });
    return {
      balance: Number(balanceOf(bank, account)),
      transactionId: newId(bank),
      dateTime: dateText(bank.now().toISOString(), lang),
    };
  });

  // An entry that doesn't set isEnable counts as enabled.
  on.open.get<ECounterServices>('GetEcounterServiceAddress', ({ lang, origin }) => ({
    publicServices: eCounterServices.map(({ key, name, isEnable = true }) => ({
      key,
      name: name[lang],
      address: `${origin}/ecounter/${key}`,
      isEnable,
    })),
  }));
});
