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

export function cardRecipient(bank: Bank, number: string): Recipient {
  const isKnown = isOwnCard(number)
    ? cards(bank).some((card) => card.number === number)
    : isCardNumber(number) && bankBins.some(({ bin }) => number.startsWith(bin));
  if (!isKnown) refuse('کارتی با این شماره یافت نشد.', 'No card has this number.');
  const card = cards(bank).find((one) => one.number === number);
  return card ? { ...namesOf(bank, card.holder), number, account: card.account } : outsider(number);
}
