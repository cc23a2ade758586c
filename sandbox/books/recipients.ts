import type { Bank } from '../bank';
import { bankBins } from '../banks';
import { isCardNumber, isIban, isOwnCard, isOwnIban } from '../numbers';
import { refuse } from '../subject';
import { type Account, accounts } from './accounts';
import { cards } from './cards';
import { house } from './house';
import { namesOf } from './people';

/** Who gets the money that is sent to a number. */
export type Recipient = {
  /** As it was sent; an IBAN without its "IR". */
  number: string;
  name: string;
  family: string;
  fullName: string;
  /** Where in the books it goes. */
  account: string;
};

/** Customers of other banks: each of their numbers always belongs to the same one. */
const outsiders = ['علی قاسمی', 'فاطمه حیدری', 'محمد نوروزی', 'لیلا جعفری', 'امیر صادقی', 'نرگس اکبری'];

function outsider(number: string): Recipient {
  const fullName = outsiders[Number(number.slice(-6)) % outsiders.length];
  const [name, family] = fullName.split(' ');
  return { number, name, family, fullName, account: house.otherBanks };
}

export function accountAt(bank: Bank, number: string): Account {
  const account = accounts(bank).find((one) => one.number === number);
  return account ?? refuse('حسابی با این شماره یافت نشد.', 'No account has this number.');
}

export function accountRecipient(bank: Bank, number: string): Recipient {
  const { holder } = accountAt(bank, number);
  return { ...namesOf(bank, holder), number, account: number };
}

/** Takes an IBAN with or without its leading "IR". */
export function ibanRecipient(bank: Bank, iban: string): Recipient {
  const digits = iban.replace(/^IR/i, '');
  if (!isIban(digits)) refuse('شماره شبا نادرست است.', "The IBAN isn't valid.");
  return isOwnIban(digits)
    ? { ...accountRecipient(bank, digits.slice(5).replace(/^0+/, '')), number: digits }
    : outsider(digits);
}

/** Its bank tells nobody whose it is. */
export const IBAN_WITHOUT_INQUIRY = '770170000000208841730005';
/** Its bank tells whose it is, but not for a transfer by Satna. */
export const IBAN_WITHOUT_SATNA_INQUIRY = '260120000000005519204471';

/** Their banks tell the name in one piece only. */
export const NAMED_WHOLE = ['820540102680020817909002', '6219861234567898'];

const isGovernmentFunds = (card: string) => card.startsWith('63679570');
const treasury = { name: 'خزانه‌داری', family: 'کل کشور', fullName: 'خزانه‌داری کل کشور' };

/** The treasury takes no money without a payment id. It tells its name without one, though. */
export function checkPaymentId({ number }: Recipient, paymentId: string) {
  if (isGovernmentFunds(number) && !/^\d+$/.test(paymentId))
    refuse('واریز وجوه دولتی شناسه واریز می‌خواهد.', 'Government funds need a payment id.');
}

export function cardRecipient(bank: Bank, number: string): Recipient {
  const isKnown = isOwnCard(number)
    ? cards(bank).some((card) => card.number === number)
    : isCardNumber(number) && bankBins.some(({ bin }) => number.startsWith(bin));
  if (!isKnown) refuse('کارتی با این شماره یافت نشد.', 'No card has this number.');
  if (isGovernmentFunds(number)) return { ...outsider(number), ...treasury };
  const card = cards(bank).find((one) => one.number === number);
  return card ? { ...namesOf(bank, card.holder), number, account: card.account } : outsider(number);
}
