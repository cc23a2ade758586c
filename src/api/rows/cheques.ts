/*
 * Gathers the bank's cheque calls: listing books and their cheques, blocking one or confirming its
 * amount, ordering a new book, and inquiring, registering, transferring and accepting cheques
 * under `Pichak/`. An entry turns its arguments into a path with a body or query and hands them to
 * `get` or `post` along with LANG. Calls that change something are wrapped in `once`, while lists
 * and inquiries are not. The answer of a registration goes on to `getChequeReceipt`, which builds
 * the receipt's address from it.
 */
import type { Told } from '@/bank/digits';
import type { ChakadCheque } from '../answers/chakad';
import type {
  ChequeBooks,
  ChequeHistory,
  ChequePerson,
  Cheques,
  CustomerTypes,
  NameInquiry,
  SayadInquiry,
} from '../answers/cheques';
import type { Operation, Receipt } from '../answers/transfers';
import type { AccountInfo } from '../requests';
import { digits, get, LANG, once, post } from '../rows';

/** As the inquiry of the cheque gave it, but for the customer's own description. */
type SayadRequest = {
  sayyadId: string;
  seriesNo: string;
  serialNo: string;
  amount: string;
  dueDate: string;
  description: string;
};

/** `requestType`: 1 accepts the cheque, 0 rejects it. For a digital one the amount goes out as a number. */
export type ChequeDecision = Pick<
  ChakadCheque,
  'seriesNo' | 'serialNo' | 'amount' | 'dueDate' | 'description'
> & {
  sayyadId: string;
  requestType: number;
};

/**
 * `dueDate` is taken out and declared again because its form differs here. Both are plain strings,
 * so the compiler does not notice when the date of an inquiry is passed on unconverted.
 */
export type SayadRegisterRequest = Omit<SayadRequest, 'dueDate'> & {
  sourceAccountInfo: AccountInfo;
  /** The start of the day, as ISO text. */
  dueDate: string;
  /** With its leading "IR", or empty. */
  toIban: string;
  persons: ChequePerson[];
};

/**
 * The first call fixes the path while the table is built, and the second one sends:
 * `sayadInquiry('Holder')` posts to `Pichak/HolderInquiry`. The three inquiries therefore share
 * one body and one answer type.
 */
const sayadInquiry = (by: string) => (sayyadId: string) =>
  post<SayadInquiry>(`Pichak/${by}Inquiry`, { sayyadId }, LANG);

export const chequeRows = {
  getChequeList: (accountNumber: string) =>
    get<ChequeBooks>('Cheque/ChequeList', ['accountNumber', accountNumber], LANG),
  /** Only a digital book is asked with its `index`. */
  getChequeSerieList: (accountNumber: string, serie: string, index?: number) =>
    post<Cheques>('Cheque/SerieDetail', { accountNumber, serie, index }, LANG),
  getChequeHistory: (series: Told, serial: Told, accountNumber: string) =>
    post<ChequeHistory>('Cheque/GetChequeHistory', { series, serial, accountInfo: { accountNumber } }, LANG),
  blockCheque: once(
    (series: string, serial: string, accountNumber: string, accountPin: string, passwordType: number) => {
      // The separate arguments are gathered into the nested object that goes out as
      // `sourceAccountInfo`; the type annotation has the compiler check its field names.
      const sourceAccountInfo: AccountInfo = { accountNumber, accountPin, passwordType };
      return post<Operation>('BlockCheque/DoTransaction', { series, serial, sourceAccountInfo }, LANG);
    },
  ),
  chequeAmountConfirm: once(
    (
      series: string,
      serial: string,
      amount: string,
      accountNumber: string,
      accountPin: string,
      passwordType: number,
    ) => {
      const sourceAccountInfo: AccountInfo = { accountNumber, accountPin, passwordType };
      const cheque = { series, serial, amount, sourceAccountInfo };
      return post<Operation>('ChequeAmountConfirm/DoTransaction', cheque, LANG);
    },
  ),
  requestChequeBook: once(
    (
      accountNumber: string,
      passwordType: number,
      accountPin: string,
      /** The number of cheques: "10", "25", "50" or "100". */
      chequeBookType: string,
      branchCode: string,
    ) =>
      post<Operation>(
        'Cheque/RequestChequeBook',
        { accountNumber, passwordType, accountPin: digits(accountPin), chequeBookType, branchCode },
        LANG,
      ),
  ),

  getCustomerTypes: () => get<CustomerTypes>('Pichak/GetCustomerTypes', LANG),
  getInquiryName: (person: { idCode: string; idType: string; sayyadId?: string }) =>
    post<NameInquiry>('Pichak/GetNameInquiry', person, LANG),
  pichakHolderInquiry: sayadInquiry('Holder'),
  pichakTransferInquiry: sayadInquiry('Transfer'),
  pichakIssuerInquiry: sayadInquiry('Issuer'),
  addCheque: once((cheque: object) => post<Operation>('Pichak/Register', cheque, LANG)),
  /** `toIban` without its leading "IR", or empty. */
  transferCheque: once((transfer: SayadRequest & { toIban: string; persons: ChequePerson[] }) =>
    post<Operation>('Pichak/TransferCheque', transfer, LANG),
  ),
  confirmCheque: once((decision: ChequeDecision) => post<Operation>('Pichak/ConfirmCheque', decision, LANG)),
  /** Of a registration. Ids that its answer lacks stay out of the address. */
  getChequeReceipt: (answer: Partial<Operation>) => {
    const { transactionTypeString, isBatch, hasWorkflow, batchId, transactionId, workflowId } = answer;
    // The order of the keys becomes the order of the query. `isBatch === true` turns a missing
    // flag into false, and `transactionId` goes out under the name `txId`.
    const query = {
      isBatch: isBatch === true,
      shouldBeSuccessful: false,
      hasWorkflow,
      batchId,
      txId: transactionId,
      workflowId,
    };
    // Tests for null and undefined instead of truthiness, so false and 0 stay. With `hasWorkflow`
    // false, `transactionId` 77 and no other ids, what remains is isBatch=false,
    // shouldBeSuccessful=false, hasWorkflow=false and txId=77.
    const given = Object.entries(query).filter(([, value]) => value !== null && value !== undefined);
    // The answer must carry `transactionTypeString`, since it is the first part of the path.
    return get<Receipt>(`${transactionTypeString}/GetReceiptDetails`, ...given, LANG);
  },
};
