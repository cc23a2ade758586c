import type { Operation } from './transfers';

// The central bank's system for digital cheques. Its answers spell `sayadId`, most requests `sayyadId`.
// Dates are texts of Jalali digits, yyyymmdd; amounts are rials; every `…Description` is in the asked language.

/** The bank passes on what the central system has told it, wrappers and all. */
export type Relayed<Data> = { result: { result: { data: Data } } };

/** `idType` is the `value` of a customer type. */
export type ChakadPerson = { idType: string | number; idCode: string; name: string; shahabId?: null };

type ChakadGuarantor = ChakadPerson & {
  guarantorAcceptStatusDescription?: string;
  /** Ready to be shown. */
  guaranteeDate?: string;
};

/** Each inquiry tells its own choice of these. */
export type ChakadCheque = {
  sayadId: string;
  seriesNo?: string | number;
  serialNo?: string | number;
  amount?: string | number;
  dueDate?: string;
  /** Of the first registration; hour and minute may follow the day. */
  issueDate?: string;
  description?: string;
  /** Both with their leading "IR". */
  fromIban?: string;
  toIban?: string;
  bankCode?: string | number;
  branchCode?: string | number;
  /** 1 ordinary, 2 a bank's, 3 with a PIN, 4 for a single case. */
  chequeType?: string | number;
  chequeTypeDescription?: string;
  /** 1 paper, 2 digital. */
  chequeMedia?: number;
  chequeMediaDescription?: string;
  chequeStatusDescription?: string;
  guaranteeStatusDescription?: string;
  blockStatusDescription?: string;
  /** 1 while it is locked for cashing, at the branch `lockerBranchCode`. */
  locked?: number;
  lockedDescription?: string;
  lockerBranchCode?: string | number;
  holders?: ChakadPerson[];
  receivers?: ChakadPerson[];
  guarantors?: ChakadGuarantor[];
  /** Who has signed for the drawer. */
  signers?: { name: string }[];
  /** The asker may accept or refuse the transfer that is under way. */
  canDoAction?: boolean;
};

export type ChakadCartableItem = ChakadCheque & {
  /** Whether it has several receivers, in words. */
  sharedDescription?: string;
  /** What the asker may do with it now. */
  operations: { key: string; title: string }[];
};

/** Sums of the drawer's cheques: on their way, bounced, and bounced but cleared since. */
export type OwnerChequeStatus = {
  onGoing: number;
  ownersInfo: { idType: string | number; idCode: string; bounced: number; cleared: number }[];
};

export type ChequeHolders = { holders: ChakadPerson[] };

/** Whose hands a cheque has passed through, by their role: 1, 2 or 3. */
export type TransfersChain = {
  chain: { roleType: number; roleTypeDescription: string; customers: ChakadPerson[] }[];
};

export type ChequeBookRequestItem = {
  requestCode: string | number;
  /** Digital or paper. */
  chequeMedia: 'D' | 'P';
  /** Digits that begin with the day. */
  requestTime: string;
  pageCount: number;
  statusDescription: string;
};

export type ChequeBookRequests = { result: { objectValue: { chequebookList: ChequeBookRequestItem[] } } };

/** A list shows `name` where there is one; a reason with `isEnable` false can't be chosen. */
export type BlockReason = { key: string | number; value: string; name?: string; isEnable?: boolean };

export type BlockReasons = { result: BlockReason[] };

/** Whatever else it holds is signed and sent back with it. */
export type Challenge = { challengeCode: string; activationTicketId: string };

/** `tbsBase64` is the text to be signed; one of the two times comes with it. */
export type CmsData = { tbsBase64: string; requestDateTime?: string | null; assignDate?: string | null };

/** The answer to what has no receipt: activation, deactivation, revocation. */
export type Acknowledged = Partial<Operation> & { result?: { meta?: { transactionId?: string } } | null };
