import type {
  AccountOwner,
  CardOwner,
  Destinations,
  IbanOwner,
  SavedDestination,
} from '../answers/destinations';
import type { LoanStatus } from '../answers/loans';
import { digits, get, type Id, LANG, post, type ViaSms } from '../rows';

const ibanOwner = (iban: string, isSatna: boolean) =>
  get<IbanOwner>('TransferMoney/Satna/GetIbanSummary', ['iban', iban], ['isSatna', isSatna], LANG);

const save = (operation: string) => (destination: object) =>
  post<SavedDestination>(`Destination/${operation}`, destination, LANG);

/** The bank's own path is misspelt. */
const remove = (kind: string, idField: string) => (id: Id, destinationPersonId: Id) =>
  post(`Destiantion/Delete/${kind}`, { destinationPersonId, [idField]: id }, LANG);

export const destinationRows = {
  getDestinationSummary: (destinationAccountNumber: string) =>
    post<AccountOwner>(
      'TransferMoney/Internal/GetDestinationSummary',
      { destinationAccountNumber: digits(destinationAccountNumber) },
      LANG,
    ),
  getIbanDestinationSummary: (iban: string, _viaSms?: ViaSms, isSatna = false) => ibanOwner(iban, isSatna),
  getShabaDestinationSummary: (iban: string, isSatna = false) => ibanOwner(digits(iban), isSatna),
  getCardDestinationSummary: (cardInfo: object, destinationPan: string) =>
    post<CardOwner>(
      'CardTransferMoney/GetDestinationOwner',
      { cardInfo, DestinationPan: digits(destinationPan) },
      LANG,
    ),
  getAccountInfo: (accountNumber: string) =>
    post<LoanStatus>('AccountInfo/GetAccountStatus', { accountNumber }, LANG),

  addDestinationAccount: save('AddDestinationAccount'),
  addDestinationCard: save('AddDestinationCard'),
  addDestinationIban: ({ name, number, nameFamily }: { name: string; number: string; nameFamily?: string }) =>
    save('AddDestinationIban')({
      name: digits(name),
      number: digits(number),
      nameFamily: digits(nameFamily),
    }),
  editDestinationAccount: save('EditDestinationAccount'),
  editDestinationCard: save('EditDestinationCard'),
  editDestinationIban: save('EditDestinationIban'),
  editDestinationETC: save('EditDestinationETC'),
  deleteDesAccount: remove('Account', 'accountId'),
  deleteDesIban: remove('Iban', 'ibanId'),
  deleteDesCard: remove('Card', 'cardId'),
  deleteDesETC: remove('ETC', 'etcId'),

  addContactDestination: (contact: {
    firstName: string;
    lastName: string;
    mobileNumber?: string;
    email?: string;
  }) =>
    post(
      'Destination/AddDestination',
      {
        id: null,
        name: contact.firstName,
        family: contact.lastName,
        mobileNumber: digits(contact.mobileNumber),
        email: digits(contact.email),
        accountList: [],
        cardList: [],
        ibanList: [],
        etcList: [],
        loanAccountList: [],
        loanCardList: [],
      },
      LANG,
    ),
  getContactDestinationsList: () => get<Destinations>('Destination/GetDestinations', LANG),
  addOrEditDesPeople: (person: object) => post('Destination/EditDestination', person, LANG),
  deleteDesPeopleItem: (id: Id) => get('Destination/DeleteDestination', LANG, ['id', id]),
};
