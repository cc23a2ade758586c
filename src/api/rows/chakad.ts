/*
 * Describes the requests of the digital cheque service: activation, cheque books, inquiries,
 * issue, transfer, cashing, blocking and guarantees. Nearly all rows are made by `chakad`, which
 * turns a service name into a function from body to request; `inquiry` does the same for answers
 * that come inside `Relayed`. Whatever changes a cheque or an activation is wrapped in `once`,
 * while questions stay plain. Signatures aren't made here: the caller brings a finished `signData`
 * in the body.
 */
import type {
  Acknowledged,
  BlockReasons,
  ChakadCartableItem,
  ChakadCheque,
  ChakadPerson,
  Challenge,
  ChequeBookRequests,
  ChequeHolders,
  CmsData,
  OwnerChequeStatus,
  Relayed,
  TransfersChain,
} from '../answers/chakad';
import type { Operation } from '../answers/transfers';
import type { AccountInfo } from '../requests';
import { get, LANG, once, post } from '../rows';

// Dates are eight Jalali digits. The bodies differ in their spelling; the bank reads them just so.

export type SignData = { cms: string; tokenType: number; dateTime: string };

/**
 * The base of most bodies about a single cheque. `blockChakadCheque` can't use it, as its field is
 * spelled `sayadId`.
 */
export type OfCheque = { sayyadId: string };
export type OfChequeType = OfCheque & { chequeType: string | number };
/**
 * The signature and the day of the assignment, which both requests for a guarantee must carry
 * together.
 */
type Assigned = { signData: SignData; assignDate: string };
/**
 * Blocking and unblocking both have to cite a letter by its number and date.
 */
type Letter = { letterNumber: string; letterDate: string };

export type ChequeItems = OfCheque & { amount: string; dueDate: string; idType: string; idCode: string };

export type DigitalChequeBookRequest = {
  pageCount: number;
  /** The bank's prefix, then the branch's own code. */
  branchCode: number;
  sourceAccountInfo: AccountInfo;
};

export type ChakadIssueModel = {
  sourceAccountInfo: AccountInfo;
  dueDate: string;
  /** Without its leading "IR". */
  toIban: string;
  /**
   * Capitalised here, unlike `amount` in `ChequeItems`, so the one object can't be spread into the
   * other.
   */
  Amount: string;
  description: string;
  guarantors: ChakadPerson[];
  receivers: ChakadPerson[];
  /**
   * `never[]` lets only an empty list through, so a filled one fails to compile.
   */
  signers: never[];
  sayyadId: string;
  reasonCode: string;
};

/** Passes a cheque on, answers a transfer that is under way, or gives the cheque back. */
export type ChakadTransferRequest = OfCheque & {
  /**
   * Always required, even when the cheque is given back, since one type serves all three uses.
   */
  acceptTransfer: boolean;
  description?: string;
  reason?: string;
  receivers?: ChakadPerson[];
  /** With its leading "IR". */
  toIban?: string;
  /**
   * Either 1 or left out; the type admits neither 0 nor a boolean.
   */
  giveBack?: 1;
};

/**
 * Takes its field types from the cheque that an inquiry returns, so a change to `ChakadCheque`
 * reaches this request too, and the unlocking, which picks three fields from here.
 */
type LockRequest = OfCheque &
  Pick<ChakadCheque, 'serialNo' | 'fromIban' | 'chequeType' | 'chequeMedia' | 'holders'> & {
    /**
     * The cheque's own `amount` and `dueDate` go out under new names, so spreading a cheque into
     * the request isn't enough.
     */
    cashingAmount: ChakadCheque['amount'];
    cashingDueDate: ChakadCheque['dueDate'];
    /** Without its leading "IR". */
    holderIban: string;
    cashierBranchCode: string | number;
    bounceCheque: number;
  };

/**
 * `holderIban` has the same name as in `LockRequest` but another form: "IR" stays on here and is
 * cut off there. A value taken over from the locking has to get it back first.
 */
type CashingRequest = OfCheque & {
  cashingAmount: ChakadCheque['amount'];
  /** With its leading "IR". */
  holderIban: string;
  description?: string;
};

/** 1 the first activation, 2 its renewal. */
export type ActivationType = 1 | 2;

/**
 * Works in two steps: the service name is fixed when the rows are built, the body comes with the
 * call. `chakad('RevokeCheque')` followed by `{ sayyadId }` posts to `Chakad/RevokeCheque` with
 * the language in the query. The body isn't changed on the way, so digits and dates must have
 * their final form. Without a second type the answer is an `Operation`.
 */
const chakad =
  <Body, Fields = Operation>(service: string) =>
  (body: Body) =>
    post<Fields>(`Chakad/${service}`, body, LANG);

/**
 * Differs from `chakad` in types alone: the data lies inside `Relayed`, and is a `ChakadCheque`
 * unless a row names something else, as the challenge and the transfers chain do.
 */
const inquiry = <Body, Data = ChakadCheque>(service: string) => chakad<Body, Relayed<Data>>(service);

export const chakadRows = {
  getCmsData: chakad<{ functionCode: string; model: object }, CmsData>('GetCmsData'),
  challengeCode: inquiry<{ requestType: ActivationType; tokenType: number }, Challenge>('SendChallengeCode'),
  activation: once(
    chakad<
      Challenge & { requestType: ActivationType; signData: SignData; requestDateTime: string },
      Acknowledged
    >('CustomerActivation'),
  ),
  deActivation: once(chakad<{ tokenType: number }, Acknowledged>('CustomerDeactivation')),

  requestDigitalChequeBook: once(chakad<DigitalChequeBookRequest>('DigitalChequebookRequest')),
  followUpCheckBookRequest: chakad<{ accountNumber: string }, ChequeBookRequests>(
    'ViewAccountChequeBookRequests',
  ),
  // Written out because it takes no argument, while a row made by `chakad` wants a body; an empty
  // object is posted in its place.
  chakadCartable: () => post<Relayed<ChakadCartableItem[]>>('Chakad/ChakadCartable', {}, LANG),
  // The only row here that is a GET and so has no body.
  getChakadBlockReasons: () => get<BlockReasons>('Chakad/BlockReasons', LANG),

  holderInquiry: inquiry<OfCheque>('HolderInquiry'),
  issuerInquiry: inquiry<OfCheque>('IssuerInquiry'),
  getGuarantorInquiry: inquiry<OfCheque>('GuarantorInquiry'),
  getChakadGuaranteeInquiry: inquiry<OfCheque>('GuaranteeInquiry'),
  getChakadTransferInquiry: inquiry<OfChequeType>('ChakadTransferInquiry'),
  getChakadOwnerChequeStatusInquiry: inquiry<OfCheque, OwnerChequeStatus>('ChakadOwnerChequeStatus'),
  chakadDynamicInfoInquiry: inquiry<ChequeItems, ChequeHolders>('ChakadDynamicInfo'),
  chakadTransfersChainInquiry: inquiry<OfChequeType, TransfersChain>('ChakadTransfersChainInquiry'),

  issueChakadCheque: once(chakad<ChakadIssueModel & { signData: SignData; tbs: string }>('ChequeIssue')),
  transferChakadCheque: once(chakad<ChakadTransferRequest>('ChakadTransfer')),
  lockingCheque: once(chakad<LockRequest>('LockChequeForCashing')),
  setUnlockChequeForCashing: once(
    chakad<Pick<LockRequest, 'sayyadId' | 'cashierBranchCode' | 'holders'>>('UnlockChequeForCashing'),
  ),
  setCashingCheque: once(chakad<CashingRequest>('ChequeClearing')),
  blockChakadCheque: once(chakad<Letter & { reasonCode2: string | number; sayadId: string }>('BlockChakad')),
  unblockCheque: once(chakad<Letter & OfCheque>('UnblockChakad')),
  revokeCheque: once(chakad<OfCheque, Acknowledged>('RevokeCheque')),

  /** Only an acceptance, 1, is signed. */
  guarantorSign: once(chakad<OfCheque & { acceptGuarantee: 0 | 1; signData?: SignData }>('GuarantorSign')),
  stopGuarantorSigning: once(chakad<OfCheque>('StopGuarantorSigning')),
  guarantorsDetermination: once(
    chakad<OfCheque & Assigned & { guarantors: ChakadPerson[] }>('GuarantorsDetermination'),
  ),
  requestForGuarantee: once(chakad<OfCheque & Assigned>('RequestForGuarantee')),
};
