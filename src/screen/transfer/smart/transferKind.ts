import { rials } from '@/bank/amounts';
import { detectDestinationTypeByCardNumber } from '@/bank/destinationKinds';
import { asText, type Told } from '@/bank/digits';
import type { IbanType, TransferRequest } from './doTransactionByType';

export type { IbanType };
export type RequestType = TransferRequest['type'];

/** What the rules need of a chosen source or destination. */
export type End = { key: string; type: 'account' | 'card' | 'iban' | null; isLoan?: boolean };

/** As the bank sends it; empty while it hasn't. */
type Bound = string | number | null | undefined;
type IbanBounds = Record<`${'min' | 'max'}${'Paya' | 'Satna'}Amount`, Bound>;
type PolBounds = { instantPaymentMinAmount?: Bound; instantPaymentMaxAmount?: Bound };

const isCardOf = ({ type, key }: End, kind: 'loanCard' | 'shetabCard') =>
  type === 'card' && detectDestinationTypeByCardNumber(key) === kind;

/** A card of another bank: paying it takes what is printed on the source card. */
export const isShetabCard = (destination: End) => isCardOf(destination, 'shetabCard');

/** The codes by which an owner inquiry marks the account of a loan. */
export const isLoanCode = (targetCode: Told) => [1, 2].includes(Number(targetCode));

/** `targetCode` is what the owner inquiry has said of this destination. */
export const isLoanDestination = (destination: End, targetCode?: Told) =>
  Boolean(destination.isLoan) ||
  isCardOf(destination, 'loanCard') ||
  (destination.type === 'account' && isLoanCode(targetCode));

/** Nothing while an end is missing, and for a pair between which the bank moves no money. */
export function getDoTransactionType(
  source: End,
  destination: End,
  isLoan: boolean,
): RequestType | undefined {
  if (!source.type || !destination.type) return undefined;
  if (isLoan) return source.type === 'card' ? 'cardInstallment' : 'accountInstallment';
  return (source.type === 'card') === (destination.type === 'card') ? destination.type : undefined;
}

export const isInstallment = (type?: RequestType) =>
  type === 'accountInstallment' || type === 'cardInstallment';

export const isExistServiceByKey = (services: { key: string }[] | null | undefined, key: string) =>
  (services ?? []).some((service) => service.key === key);

const areTold = (...bounds: Bound[]) => bounds.every((bound) => asText(bound) !== '');

/**
 * Which ways to an IBAN an amount allows. The least amount is inside Paya's bounds, but outside Satna's. A bound that
 * the bank hasn't told rules nothing out: the customer may choose that way, but the form doesn't.
 */
export function getIbanState(
  amount: string,
  services: { key: string }[] | null | undefined,
  bounds: IbanBounds & PolBounds,
) {
  const value = rials(amount);
  const isWithin = (min: bigint, max: Bound) =>
    amount !== '' && value >= min && (!areTold(max) || value <= rials(max));
  const fitsPaya = isWithin(rials(bounds.minPayaAmount), bounds.maxPayaAmount);
  const fitsSatna =
    isWithin(rials(bounds.minSatnaAmount) + BigInt(1), bounds.maxSatnaAmount) &&
    isExistServiceByKey(services, 'Account_ShetabTransfer');
  const isPaya =
    fitsPaya &&
    areTold(bounds.minPayaAmount, bounds.maxPayaAmount) &&
    isExistServiceByKey(services, 'Account_PayaTransfer');
  const isSatna = fitsSatna && areTold(bounds.minSatnaAmount, bounds.maxSatnaAmount);
  const fitsPol =
    value >= rials(bounds.instantPaymentMinAmount) &&
    value <= rials(bounds.instantPaymentMaxAmount ?? amount);
  return { isPaya, isSatna, canChoose: { paya: fitsPaya, satna: fitsSatna, pol: fitsPol } };
}

export type IbanState = ReturnType<typeof getIbanState>;

/**
 * The form's own choice. Instant payment is chosen by hand only, as is the way while a limit of Satna is missing: the
 * former one stays then, unless the amount rules it out.
 */
export function chooseIbanType({ isPaya, isSatna, canChoose }: IbanState, before: IbanType): IbanType {
  if (isSatna) return 'satna';
  if (isPaya && !canChoose.satna) return 'paya';
  return canChoose[before] ? before : ((['paya', 'satna'] as const).find((way) => canChoose[way]) ?? before);
}

const toAccount = 'transferMoney.destinationAccountOwner';
const payLoan = {
  type: 'loan.payLoan',
  transactionType: 'loan.payLoan',
  destinationOwnerType: 'loan.loanAccountOwner',
} as const;
const toIban = <Kind extends IbanType>(kind: Kind, serviceName: string) =>
  ({
    type: `transferMoney.${kind}Transfer`,
    transactionType: `transferMoney.${kind}`,
    destinationOwnerType: toAccount,
    serviceName,
  }) as const;

const operations = {
  card: {
    type: 'transferMoney.cardToCardTransfer',
    transactionType: 'transferMoney.cardToCard',
    destinationOwnerType: 'transferMoney.destinationCardOwner',
    serviceName: 'Card_Transfer',
  },
  account: {
    type: 'transferMoney.accountToAccountTransfer',
    transactionType: 'transferMoney.accountToAccount',
    destinationOwnerType: toAccount,
    serviceName: 'Account_Transfer',
  },
  accountInstallment: { ...payLoan, serviceName: 'Account_Installment' },
  cardInstallment: { ...payLoan, serviceName: 'Card_Transfer' },
  satna: toIban('satna', 'Account_ShetabTransfer'),
  paya: toIban('paya', 'Account_PayaTransfer'),
  pol: toIban('pol', 'pol'),
} as const;

/** The keys of the texts that name a transfer, and the service whose limits hold for it. */
export const getOperationType = (type: RequestType, ibanType: IbanType = 'paya') =>
  operations[type === 'iban' ? ibanType : type];

const otpServices = {
  paya: 'PayaTransferMoney',
  satna: 'SatnaTransferMoney',
  pol: 'PolTransferMoney',
} as const;

/** The row of `dataByService` under which an account's code is asked. */
export function getOtpService(type: RequestType | undefined, ibanType: IbanType) {
  if (type === 'iban') return otpServices[ibanType];
  return type === 'accountInstallment' ? 'AccountInstallmentToAccount' : 'InternalTransferMoney';
}
