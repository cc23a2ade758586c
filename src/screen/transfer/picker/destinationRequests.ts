/*
 * Gathers by kind of destination the bank calls and saved lists that belong to it, so that the
 * sagas look up an entry by type instead of branching. An inquiry's number is stored under
 * numberField, adding takes such an inquiry item, and a removal looks through lists for the entry
 * to drop.
 */
import type { HttpResponse } from '@/api/http';
import type { Envelope, Id } from '@/api/rows';
import { TransferMoneyServiceProvider } from '@/api/TransferMoneyServiceProvider';
import type { destinationGroups } from '@/bank/contacts';
import { cardNumberIsLoan } from '@/bank/destinationKinds';
import { nameOf } from '@/domain/operation/transferMoney/transferMoneySlice';
import type { DestinationType, InquiryItem } from '@/domain/pickers/pickerSlice';
import { DestiantionServiceProvider, DestinationServiceProvider } from './services';

type Asking<Fields = object> = Promise<HttpResponse<Envelope & Fields>>;

type Requests = {
  /** Where an inquiry's result names its number. */
  numberField: 'accountNumber' | 'cardNumber' | 'ibanNumber';
  /** The lists of a person that hold such numbers, the loans first. */
  lists: (typeof destinationGroups)[number][];
  inquire: (number: string, paymentId?: string) => Asking<InquiryItem>;
  add: (item: InquiryItem) => Asking;
  remove: (destinationPersonId: Id, entryId: Id) => Asking;
};

/** A loan card's owner stands in the status of its loan. */
async function loanCardOwner(number: string) {
  const response = await TransferMoneyServiceProvider.fetchCardLoanStatus(number);
  const { isSuccessful, message, extendedMessage, firstName, familyName: lastName } = response.data;
  const fullName = nameOf({ firstName, lastName });
  // Shaped like the answer of an ordinary card inquiry, with familyName as lastName. Only these
  // fields go on, because getInquiry spreads nearly the whole answer into the inquiry item; the
  // messages stay, so that a refusal can still be explained.
  return { ...response, data: { isSuccessful, message, extendedMessage, firstName, lastName, fullName } };
}

/** What the bank is asked about each kind of destination. */
export const destinationRequests: Record<DestinationType, Requests> = {
  account: {
    numberField: 'accountNumber',
    lists: ['loanAccountList', 'accountList'],
    inquire: (accountNumber) =>
      TransferMoneyServiceProvider.fetchAccountDestinationSummary({ accountNumber }),
    add: ({ targetCode, accountNumber = '', ...owner }) =>
      DestinationServiceProvider.addDestinationAccount({
        // "0001" is paid like a loan too, but the book doesn't keep it as one.
        isLoan: targetCode === '0002',
        id: null,
        number: accountNumber,
        name: nameOf(owner),
        nameFamily: nameOf(owner),
        flag: 1,
      }),
    // The provider that removes is spelled differently from the one that adds, and both are
    // imported; exchanging the names changes which object is called.
    remove: (destinationPersonId, accountId) =>
      DestiantionServiceProvider.removeDestinationAccount({ destinationPersonId, accountId }),
  },
  card: {
    numberField: 'cardNumber',
    lists: ['loanCardList', 'cardList'],
    // The prefix check picks the call: a loan card is looked up by its loan status, which takes no
    // paymentId, so that id reaches the bank only for other cards.
    inquire: (number, paymentId) =>
      cardNumberIsLoan(number)
        ? loanCardOwner(number)
        : TransferMoneyServiceProvider.fetchCardInquiry(number, paymentId),
    // A loan card with a last name is saved with that alone as name, while nameFamily gets the
    // result of nameOf. For an ordinary card, or a loan card without a last name, both fields get
    // the result of nameOf.
    add: ({ cardNumber = '', ...owner }) =>
      DestinationServiceProvider.addDestinationCard({
        isLoan: cardNumberIsLoan(cardNumber),
        id: null,
        number: cardNumber,
        name: (cardNumberIsLoan(cardNumber) && owner.lastName) || nameOf(owner),
        nameFamily: nameOf(owner),
        flag: 1,
      }),
    remove: (destinationPersonId, cardId) =>
      DestiantionServiceProvider.removeDestinationCard({ destinationPersonId, cardId }),
  },
  iban: {
    numberField: 'ibanNumber',
    lists: ['ibanList'],
    inquire: (iban) => TransferMoneyServiceProvider.fetchIbanDestinationSummary({ iban, isSatna: false }),
    // An owner given as one text goes before the name made from its parts; `||` lets an empty one
    // fall through as well.
    add: ({ ibanNumber = '', ...owner }) =>
      DestinationServiceProvider.addDestinationIban({
        number: ibanNumber,
        name: nameOf(owner),
        nameFamily: owner.owner || nameOf(owner),
      }),
    remove: (destinationPersonId, ibanId) =>
      DestiantionServiceProvider.removeDestinationIban({ destinationPersonId, ibanId }),
  },
};
