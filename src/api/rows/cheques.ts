import type {
  ChequeBooks,
  ChequeHistory,
  ChequePerson,
  Cheques,
  CustomerTypes,
  SayadInquiry,
} from '../answers/cheques';
import type { Operation } from '../answers/transfers';
import type { AccountInfo } from '../requests';
import { digits, get, LANG, post } from '../rows';

/** As the inquiry of the cheque gave it, but for the customer's own description. */
type SayadRequest = {
  sayyadId: string;
  seriesNo: string;
  serialNo: string;
  amount: string;
  dueDate: string;
  description: string;
};

const sayadInquiry = (by: string) => (sayyadId: string) =>
  post<SayadInquiry>(`Pichak/${by}Inquiry`, { sayyadId }, LANG);

export const chequeRows = {
  getChequeList: (accountNumber: string) =>
    get<ChequeBooks>('Cheque/ChequeList', ['accountNumber', accountNumber], LANG),
  getChequeSerieList: (accountNumber: string, serie: string) =>
    post<Cheques>('Cheque/SerieDetail', { accountNumber, serie }, LANG),
  getChequeHistory: (series: string, serial: string, accountNumber: string) =>
    post<ChequeHistory>('Cheque/GetChequeHistory', { series, serial, accountInfo: { accountNumber } }, LANG),
  blockCheque: (
    series: string,
    serial: string,
    accountNumber: string,
    accountPin: string,
    passwordType: number,
  ) => {
    const sourceAccountInfo: AccountInfo = { accountNumber, accountPin, passwordType };
    return post<Operation>('BlockCheque/DoTransaction', { series, serial, sourceAccountInfo }, LANG);
  },
  chequeAmountConfirm: (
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
  requestChequeBook: (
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

  getCustomerTypes: () => get<CustomerTypes>('Pichak/GetCustomerTypes', LANG),
  pichakHolderInquiry: sayadInquiry('Holder'),
  pichakTransferInquiry: sayadInquiry('Transfer'),
  pichakIssuerInquiry: sayadInquiry('Issuer'),
  addCheque: (cheque: object) => post<Operation>('Pichak/Register', cheque, LANG),
  /** `toIban` without its leading "IR", or empty. */
  transferCheque: (transfer: SayadRequest & { toIban: string; persons: ChequePerson[] }) =>
    post<Operation>('Pichak/TransferCheque', transfer, LANG),
  /** `requestType`: 1 accepts the cheque, 0 rejects it. */
  confirmCheque: (decision: SayadRequest & { requestType: number }) =>
    post<Operation>('Pichak/ConfirmCheque', decision, LANG),
};
