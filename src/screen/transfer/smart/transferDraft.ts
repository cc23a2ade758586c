/*
 * Derives everything the smart form needs after its button is pressed from one frozen `Draft`: the
 * question for the owner, the warning, the rows to confirm and the request. The order is fixed by
 * the data: `getConfirmationWish` needs the draft alone, while the rows and the request also need
 * the `Owner` that the answer brings. Nothing here keeps state or sends anything.
 */
import type { LoanStatus } from '@/api/answers/loans';
import type { AccountInfo, CardInfo } from '@/api/requests';
import type { Id } from '@/api/rows';
import { BankUtilities } from '@/bank/bankUtilities';
import { addAmountSeprator, getCardWithSeparator } from '@/bank/digits';
import { borrowerOf, warnOfAmount } from '@/bank/instalments';
import {
  type ConfirmationWish,
  type Confirmed,
  nameOf,
  type Owner,
  type Reason,
} from '@/domain/operation/transferMoney/transferMoneySlice';
import { resourcesI18n } from '@/i18n';
import type { TransferRequest } from './doTransactionByType';
import {
  getOperationType,
  type IbanType,
  isInstallment,
  isLoanDestination,
  type RequestType,
} from './transferKind';

/**
 * The form as it stood when the customer pressed its button. The confirmation's rows and the request are both
 * made of this alone, so what is shown is what is sent.
 */
export type Draft = {
  /**
   * The kind of the request, which can differ from the destination's type: a loan may be chosen by
   * account or by card, yet its type is an instalment.
   */
  type: RequestType;
  /**
   * Counts for IBANs alone, but is filled for the other kinds too.
   */
  ibanType: IbanType;
  source: { id: Id; type: 'account' | 'card'; key: string };
  /** A saved IBAN's `key` begins with "IR"; its `number` is as the bank wants it. */
  destination: { type: 'account' | 'card' | 'iban'; key: string; number: string };
  /**
   * Empty when no loan is being paid. The instalment branches read the receiver's numbers from
   * here and not from `destination`.
   */
  loan: Partial<LoanStatus>;
  /**
   * Digits without separators, in rials. It stays a string until a loan's request turns it into a
   * number.
   */
  amount: string;
  /** It is the loan's own amount, which the customer hasn't touched. */
  isOffered: boolean;
  /**
   * Empty when the customer gave none, in which case the confirmation has no row for it.
   */
  paymentId: string;
  description: string;
  /** Missing where none is asked. */
  reason?: Reason;
  cardInfo: CardInfo;
  sourceAccountInfo: AccountInfo;
};

/** The question for the destination's owner that comes before the confirmation. */
export function getConfirmationWish(draft: Draft): ConfirmationWish {
  const { destination, ibanType, cardInfo, isOffered } = draft;
  const { type, key, number } = destination;
  // IBANs leave first, so the loan below is worked out for accounts and cards alone and `type` is
  // narrowed to those two.
  if (type === 'iban') return { type, model: { iban: number, isSatna: ibanType === 'satna' } };
  // The loan is asked about again only while its own amount stands; an amount that the customer
  // has changed leaves this undefined.
  const loan = isOffered ? { type, selectedNumber: key } : undefined;
  if (type === 'account') return { type, model: { accountNumber: key }, loan };
  return { type, model: { ...cardInfo, destinationPan: key }, loan };
}

/** Somebody may have paid since the loan was chosen. */
export const getWarning = ({ amount }: Draft, { loan }: Confirmed) => loan && warnOfAmount(loan, amount);

/** Whether the bank's answer allows what was asked: nobody may have known before that it is a loan. */
export const isAllowedBy = ({ type, destination }: Draft, { targetCode }: Owner) =>
  isInstallment(type) || !isLoanDestination(destination, targetCode);

/**
 * Expects a draft that `isAllowedBy` has accepted, as it doesn't check again whether the
 * destination is a loan. `isRepetitive` ends up under three names: `isRepetitive` for accounts and
 * IBANs, `isrepetitive` for cards and `addToInstallmentList` for loans.
 */
export function getTransferRequest(draft: Draft, owner: Owner, isRepetitive: boolean): TransferRequest {
  const { type, ibanType, destination, loan, amount, paymentId, cardInfo, sourceAccountInfo } = draft;
  // A missing reason goes out as an empty code, while its row is left out of the confirmation.
  const purpose = { description: draft.description, reasonCode: draft.reason?.code ?? '' };
  // Used for cards and IBANs. An account's owner comes in fields of its own, such as
  // `accountFirstNames`.
  const names = { destinationFirstName: owner.firstName, destinationLastName: owner.lastName };
  const fromAccount = { ...purpose, sourceAccountInfo, amount, paymentId, isRepetitive };

  switch (type) {
    case 'card':
      return {
        type,
        model: {
          ...purpose,
          ...names,
          ...(paymentId ? { paymentId } : null),
          cardInfo,
          destinationPan: destination.key,
          amount,
          isrepetitive: isRepetitive,
          transferInfo: owner.transferInfo,
          inquiryTransactionId: owner.inquiryTransactionId,
        },
      };
    case 'account':
      return {
        type,
        model: {
          ...fromAccount,
          destinationAccountNumber: destination.key,
          destinationFirstName: owner.accountFirstNames,
          destinationLastName: owner.accountLastNames,
          destinationOwner: owner.accountOwners,
        },
      };
    // The bank gets `number`, without "IR", although the confirmation shows `key`. Swapping the
    // two would send an IBAN in the wrong form.
    case 'iban':
      return {
        type,
        ibanType,
        model: {
          ...fromAccount,
          ...names,
          IsWithoutInquiry: owner.isWithoutInquiry,
          DestinationIban: destination.number,
          DestinationBank: BankUtilities.getBankFromIban(destination.number, 'EN').name,
        },
      };
    // Both kinds of instalment end here. They differ in the source's credentials, card or account,
    // and in `isDestinationCard`, which follows the kind of the source and not how the loan was
    // chosen.
    default:
      return {
        type,
        model: {
          ...purpose,
          ...(type === 'cardInstallment' ? { cardInfo } : { sourceAccountInfo }),
          // The bank wants a number here; twelve digits are exact in one.
          amount: Number(amount),
          destinationCardPan: loan.cardNumber,
          destinationAccountNumber: loan.accountNumber,
          isDestinationCard: type === 'cardInstallment',
          addToInstallmentList: isRepetitive,
          loanType: loan.accountTypeId,
          owner: borrowerOf(loan),
        },
      };
  }
}

const labels = {
  source: { card: 'transferMoney.sourceCard', account: 'transferMoney.sourceAccount' },
  destination: {
    card: 'common.destinationCard',
    account: 'transferMoney.destinationAccount',
    iban: 'transferMoney.destinationIban',
  },
} as const;

/**
 * The operator is `||` and not `??`, so an empty name falls through to the next one. Only an IBAN
 * ends in a text that says there was no inquiry.
 */
function getOwnerText({ destination }: Draft, owner: Owner) {
  if (destination.type === 'card') return nameOf(owner);
  if (destination.type === 'account') return owner.accountOwners || nameOf(owner);
  return owner.owner || nameOf(owner) || resourcesI18n.t('common.noInquiry');
}

/**
 * `CardPan` tells the receipt to mask the value. A card number shown without it would stay
 * readable there if these rows replace the bank's receipt.
 */
type Row = { name: string; value?: string | null; suffix?: string; type?: 'CardPan' };

export function getConfirmRows(draft: Draft, owner: Owner): Row[] {
  const { t } = resourcesI18n;
  const { source, destination, loan, paymentId, reason } = draft;
  const operation = getOperationType(draft.type, draft.ibanType);
  const asCard = (number?: string | null) =>
    ({ value: getCardWithSeparator(number), type: 'CardPan' }) as const;
  // Groups a card's digits in fours and marks it as a card; accounts and IBANs are shown as they
  // are.
  const numberOf = ({ type, key }: Draft['source' | 'destination']) =>
    type === 'card' ? asCard(key) : { value: key };

  // A loan shows its account, its card if it has one, and the borrower. Other transfers show the
  // chosen destination and its owner.
  const receiver = isInstallment(draft.type)
    ? [
        { name: t('common.loanAccount'), value: loan.accountNumber },
        ...(loan.cardNumber ? [{ name: t('common.loanCard'), ...asCard(loan.cardNumber) }] : []),
        { name: t(operation.destinationOwnerType), value: borrowerOf(loan) },
      ]
    : [
        { name: t(labels.destination[destination.type]), ...numberOf(destination) },
        { name: t(operation.destinationOwnerType), value: getOwnerText(draft, owner) },
      ];
  // The operation comes first and the owner last. Optional rows vanish when empty, so a row's
  // index isn't fixed.
  return [
    { name: t('transferMoney.operationType'), value: t(operation.type) },
    { name: t(labels.source[source.type]), ...numberOf(source) },
    { name: t('common.amount'), value: addAmountSeprator(draft.amount), suffix: t('common.rial') },
    ...(paymentId ? [{ name: t('transferMoney.transactionId'), value: paymentId }] : []),
    ...(reason ? [{ name: t('transferMoney.paymentReason'), value: reason.name }] : []),
    ...receiver,
  ];
}
