import type { Account, Service } from '@/api/answers/accounts';
import type { Card } from '@/api/answers/cards';
import { cardNumberIsLoan, detectDestinationTypeByAccountTypeString } from '@/bank/destinationKinds';
import { asText, type Told } from '@/bank/digits';
import type { Owned } from '@/state/selectors';

/** In rials; null until it is asked for, and when the bank can't tell it. */
type WithBalance = { balance: number | null };

export type AccountDto = Account & WithBalance;
export type CardModel = Card & WithBalance;

/** The form of the older lists, where `name` is taken by the owners or the card's type. */
export type ListedAccount = Owned & AccountDto & { name: string; typeString: string; accountName?: string };
export type ListedCard = Owned & CardModel & { name: string; cardName?: string };

export const withoutBalance = <Item extends Account | Card>(item: Item) => ({ ...item, balance: null });

/** For a list that loads beneath other pages: the bank tells it without balances, and those on show are to stay. */
export const withKnownBalances = <Item extends Account | Card>(
  items: Item[],
  former: (AccountDto | CardModel)[],
) => items.map((item) => ({ ...item, balance: former.find(({ id }) => id === item.id)?.balance ?? null }));

export const toListAccount = (account: AccountDto, uuid: string): ListedAccount => ({
  ...account,
  uuid,
  typeString: account.category?.typeString ?? '',
  name: (account.owners ?? []).map(({ fullName }) => (fullName ? `${fullName} ` : '')).join(''),
  accountName: account.name,
});

export const toListCard = (card: CardModel, uuid: string): ListedCard => ({
  ...card,
  uuid,
  name: card.type,
  cardName: card.name,
});

/** The bank may send null in place of an empty list. */
type Offer = { services?: Service[] | null };

/** Whether one of these services is enabled: what the tabs go by. */
export const hasService = ({ services }: Offer, ...keys: string[]) =>
  (services ?? []).some(({ key, isEnabled }) => isEnabled && keys.includes(key));

/** Whether some of these services are there and none of them is disabled: what the older rows go by. */
export function hasOnlyEnabled({ services }: Offer, ...keys: string[]) {
  const found = (services ?? []).filter(({ key }) => keys.includes(key));
  return found.length > 0 && found.every(({ isEnabled }) => isEnabled);
}

/** What may tell a loan; only destinations have the first three. */
type LoanSigns = {
  number?: Told;
  isOtherLoan?: boolean;
  targetCode?: string | null;
  accountTypeString?: string | null;
  typeString?: string | null;
};

const hasLoanLength = ({ number }: LoanSigns) => asText(number).length >= 16;

/** By its type or, where the bank tells none, by its number. */
export function isLoanAccount(entity: LoanSigns) {
  const type = entity.accountTypeString ?? entity.typeString;
  return type ? detectDestinationTypeByAccountTypeString(type) === 'loanAccount' : hasLoanLength(entity);
}

export function loanDetector(kind: string, entity: LoanSigns) {
  const { number, isOtherLoan, targetCode } = entity;
  if (kind === 'card') return cardNumberIsLoan(number) ? 'loanCard' : null;
  if (kind !== 'account') return null;
  const isLoan = targetCode
    ? ['0001', '0002'].includes(targetCode)
    : hasLoanLength(entity) || isLoanAccount(entity);
  return isOtherLoan || isLoan ? 'loanAccount' : null;
}
