import type { Told } from '@/bank/digits';

/** A book. A digital one has the last three as well; its leaves are asked with its `index`. */
export type ChequeSerie = {
  serie: Told;
  count: number;
  index?: number;
  startSerial?: string;
  endSerial?: string;
};

export type ChequeBooks = {
  accountNumber: string;
  accountName: string;
  accountType: string;
  accountIBan: string;
  accountLastBalance: number;
  passedChequesNumber: number;
  notPassedChequesNumber: number;
  notProcessedChequesNumber: number;
  /** One for each paper book, and one for each digital book. */
  chequeSeries: ChequeSerie[];
  chequeDigitalSeries?: ChequeSerie[];
};

/** One leaf of a book. */
export type Cheque = {
  series: Told;
  serial: Told;
  sayyadId?: string;
  status: Told;
  /** Stays the same in both languages: "PS" passed, "TB" blocked for the time being ... */
  statusKey: string;
  /** How the bank calls what can be done with the cheque. */
  operations: { key: string; title: string }[];
  hasBlockPermission: boolean;
  hasHistoryPermission: boolean;
  hasConfirmPermission: boolean;
  hasRegisterPermission: boolean;
  hasInquiryPermission: boolean;
};

export type Cheques = { cheques: Cheque[] | null };

export type ChequeHistory = {
  history: {
    oldChequeStatus: string;
    newChequeStatus: string;
    organizationUnitCode: string;
    organizationUnitName: string;
    changeDateTime: string;
  }[];
};

/** `idType` is the `value` of a customer type. */
export type ChequePerson = { idCode: string; name: string; idType: string };

/** A cheque as the central bank's registry holds it. */
export type SayadCheque = {
  sayyadId: string;
  seriNo: string;
  serialNo: string;
  iban: string;
  amount: string;
  dueDate: string;
  bankCode: string;
  branchCode: string;
  currency: string | number;
  description: string;
  chequeType: string | number;
  chequeMedia: string | number;
  /** 1 the holder may transfer it; 7 and 8 the receiver may accept or reject it. */
  chequeStatus: string | number;
  guaranteeStatus: string | number;
  chequeBlock: string | number;
  lock: string | number;
  wsrecieverInquiryType: ChequePerson[] | null;
  transferRecieverInquiryType:
    | (ChequePerson & { acceptTransfer: string | number; lastActionDate: string })[]
    | null;
};

export type SayadInquiry = { response: SayadCheque };

export type NameInquiry = { name: string };

/** `placeHolder` names the code that identifies such a customer. */
export type CustomerTypes = { objects: { value: string; title: string; placeHolder: string }[] };
