import { settings } from '@/platform/settings';
import { asText, type Told } from './digits';

/** The services of which a source needs at least one to pay to a destination of the kind. */
const destinationTable = {
  iban: ['Account_ShetabTransfer', 'Account_PayaTransfer'],
  loanCard: ['Account_Transfer', 'Card_Transfer'],
  selfLoanCard: ['Self_Account_Transfer', 'Card_Transfer'],
  otherLoanCard: ['Account_Transfer', 'Card_Transfer'],
  olvanaCard: ['Card_Transfer'],
  installment: ['Account_Installment', 'Card_Transfer'],
  shetabCard: ['Card_ShetabTransfer'],
  olvanaAccount: ['Self_Account_Transfer', 'Account_Transfer'],
  selfOlvanaAccount: ['Self_Account_Transfer'],
  otherOlvanaAccount: ['Account_Transfer'],
  loanAccount: ['Card_Transfer', 'Account_Transfer'],
  selfLoanAccount: ['Self_Account_Transfer', 'Card_Transfer'],
  otherLoanAccount: ['Card_Transfer', 'Account_Transfer'],
  accountRegisterStandingOrder: ['Account_RegisterStandingOrder'],
};

type DestinationKind = keyof typeof destinationTable;

/** The services of which an account or card needs at least one to be the source of any transfer. */
const AuthorizerServices = {
  account: ['Account_ShetabTransfer', 'Account_PayaTransfer', 'Account_Transfer', 'Self_Account_Transfer'],
  card: ['Card_ShetabTransfer', 'Card_Transfer'],
};

type SourceKind = keyof typeof AuthorizerServices;

/** Among the cards under the first loan prefix, ordinary ones are told by the three digits after it. */
function isOrdinary(card: string, from: number, to: number) {
  const digits = Number(card.slice(8, 11));
  return card.startsWith(settings.loanCardPrefixes[0]) && digits >= from && digits <= to;
}

export const isLoanException = (card: string) => /^\d{16}$/.test(card) && isOrdinary(card, 940, 982);

export function cardNumberIsLoan(card: Told) {
  const number = asText(card);
  return settings.loanCardPrefixes.some((prefix) => number.startsWith(prefix)) && !isLoanException(number);
}

export function detectDestinationTypeByCardNumber(card: unknown) {
  const number = String(card);
  if (isOrdinary(number, 942, 982)) return 'olvanaCard';
  if (cardNumberIsLoan(number)) return 'loanCard';
  return number.startsWith(settings.ownCardPrefix.slice(0, 4)) ? 'olvanaCard' : 'shetabCard';
}

export const detectDestinationTypeByAccountTypeString = (type?: string | null) =>
  type === 'DE' || type === 'LO' ? 'loanAccount' : 'olvanaAccount';

type Source = {
  number: Told;
  category?: { typeString?: string | null } | null;
  services?: { key: string }[] | null;
};

const detectors = {
  account: ({ category }: Source) => detectDestinationTypeByAccountTypeString(category?.typeString),
  card: ({ number }: Source) => detectDestinationTypeByCardNumber(number),
};

const offersOneOf = ({ services }: Pick<Source, 'services'>, keys: string[]) =>
  (services ?? []).some(({ key }) => keys.includes(key));

/**
 * The accounts or cards that can pay to a destination of the given kind or, without one, to a destination
 * of their own kind.
 */
export function filterPickerItemsWhichHasTransferFeature<Item extends Source>(
  items: Item[] | null | undefined,
  itemKind: SourceKind,
  destination?: DestinationKind,
) {
  const detect = detectors[itemKind];
  return (
    detect && (items ?? []).filter((item) => offersOneOf(item, destinationTable[destination ?? detect(item)]))
  );
}

export const filterByAtLeastOneAuthorizerServices = <Item extends Pick<Source, 'services'>>(
  items: Item[],
  sourceKind: SourceKind,
) => items.filter((item) => offersOneOf(item, AuthorizerServices[sourceKind]));
