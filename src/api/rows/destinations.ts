/*
 * Looks up the owners of accounts, cards and IBANs and keeps the customer's saved destinations.
 * Small builders, `save`, `edit` and `remove`, take the end of a path and return the method that
 * posts to it, so most of the upkeep differs only in that name. Where the bank wants other field
 * names than the app uses, a function from `requestFields` shapes the body first. Accounts, cards,
 * IBANs and toll tags hang on a person, who has separate calls of their own.
 */
import type {
  AccountOwner,
  CardOwner,
  Destinations,
  EditedDestination,
  IbanOwner,
  SavedDestination,
} from '../answers/destinations';
import type { LoanStatus } from '../answers/loans';
import {
  addContactDestinationFileds,
  addDestinationIbanFields,
  type Contact,
  type Destination,
  deleteDesAccountFields,
  deleteDesCardFields,
  deleteDesETCFields,
  deleteDesIbanFields,
  destinationAccountNumberField,
  getCardDestinationSummaryFileds,
} from '../requestFields';
import { digits, get, type Id, LANG, post, type ViaSms } from '../rows';

/**
 * Shared by both IBAN lookups, which differ in whether the digits are converted before they get
 * here.
 */
const ibanOwner = (iban: string, isSatna: boolean) =>
  get<IbanOwner>('TransferMoney/Satna/GetIbanSummary', ['iban', iban], ['isSatna', isSatna], LANG);

const save = (operation: string) => (destination: object) =>
  post<SavedDestination>(`Destination/${operation}`, destination, LANG);

/**
 * Same shape as `save`, but kept apart because the bank's answer to an edit has another type.
 */
const edit = (operation: string) => (destination: object) =>
  post<EditedDestination>(`Destination/${operation}`, destination, LANG);

/** The bank's own path is misspelt. */
const remove = (kind: string, fields: (id: Id, personId: Id) => object) => (id: Id, personId: Id) =>
  post(`Destiantion/Delete/${kind}`, fields(id, personId), LANG);

export const destinationRows = {
  getDestinationSummary: (destinationAccountNumber: string) =>
    post<AccountOwner>(
      'TransferMoney/Internal/GetDestinationSummary',
      destinationAccountNumberField(destinationAccountNumber),
      LANG,
    ),
  // `_viaSms` is not used; it holds its place so that `isSatna` stays the third argument. The IBAN
  // goes out as given, so it must already have Latin digits.
  getIbanDestinationSummary: (iban: string, _viaSms?: ViaSms, isSatna = false) => ibanOwner(iban, isSatna),
  // Here `isSatna` is the second argument, and Persian digits are accepted: `۱۲` is asked as
  // `iban=12`.
  getShabaDestinationSummary: (iban: string, isSatna = false) => ibanOwner(digits(iban), isSatna),
  getCardDestinationSummary: (cardInfo: object, destinationPan: string) =>
    post<CardOwner>(
      'CardTransferMoney/GetDestinationOwner',
      getCardDestinationSummaryFileds(cardInfo, destinationPan),
      LANG,
    ),
  checkIbanIsMine: (ibanNumber: string) => post('Sayah/CheckData', { ibanNumber }, LANG),
  getAccountInfo: (accountNumber: string) =>
    post<LoanStatus>('AccountInfo/GetAccountStatus', { accountNumber }, LANG),

  addDestinationAccount: save('AddDestinationAccount'),
  addDestinationCard: save('AddDestinationCard'),
  // Not a bare `save` like its neighbours, since the destination is first cut down to the fields
  // that the bank takes.
  addDestinationIban: (iban: Destination) => save('AddDestinationIban')(addDestinationIbanFields(iban)),
  editDestinationAccount: edit('EditDestinationAccount'),
  editDestinationCard: edit('EditDestinationCard'),
  editDestinationIban: edit('EditDestinationIban'),
  editDestinationETC: edit('EditDestinationETC'),
  deleteDesAccount: remove('Account', deleteDesAccountFields),
  deleteDesIban: remove('Iban', deleteDesIbanFields),
  deleteDesCard: remove('Card', deleteDesCardFields),
  deleteDesETC: remove('ETC', deleteDesETCFields),

  // Only the mobile number and the email have their digits converted; the names pass through in
  // `names` as they were typed.
  addContactDestination: ({ mobileNumber, email, ...names }: Contact) =>
    post(
      'Destination/AddDestination',
      addContactDestinationFileds({ ...names, mobileNumber: digits(mobileNumber), email: digits(email) }),
      LANG,
    ),
  getContactDestinationsList: () => get<Destinations>('Destination/GetDestinations', LANG),
  // Same path as the plain list, but the customer's own accounts and cards are asked for along
  // with the saved ones.
  getDestinationsWithOwn: () =>
    get<Destinations>(
      'Destination/GetDestinations',
      ['lang', 'fa'],
      ['loadMyAccounts', true],
      ['loadMyCards', true],
    ),
  addOrEditDesPeople: (person: object) => post('Destination/EditDestination', person, LANG),
  // Changes data although it is a GET, so it must not be fetched ahead or repeated like a list.
  deleteDesPeopleItem: (id: Id) => get('Destination/DeleteDestination', LANG, ['id', id]),
};
