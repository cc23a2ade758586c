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
import { get, LANG, post } from '../rows';

// Dates are eight Jalali digits. The bodies differ in their spelling; the bank reads them just so.

export type SignData = { cms: string; tokenType: number; dateTime: string };

export type OfCheque = { sayyadId: string };
export type OfChequeType = OfCheque & { chequeType: string | number };
type Assigned = { signData: SignData; assignDate: string };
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
  Amount: string;
  description: string;
  guarantors: ChakadPerson[];
  receivers: ChakadPerson[];
  signers: never[];
  sayyadId: string;
  reasonCode: string;
};

/** Passes a cheque on, answers a transfer that is under way, or gives the cheque back. */
export type ChakadTransferRequest = OfCheque & {
  acceptTransfer: boolean;
  description?: string;
  reason?: string;
  receivers?: ChakadPerson[];
  /** With its leading "IR". */
  toIban?: string;
  giveBack?: 1;
};

export type LockRequest = OfCheque &
  Pick<ChakadCheque, 'serialNo' | 'fromIban' | 'chequeType' | 'chequeMedia' | 'holders'> & {
    cashingAmount: ChakadCheque['amount'];
    cashingDueDate: ChakadCheque['dueDate'];
    /** Without its leading "IR". */
    holderIban: string;
    cashierBranchCode: string | number;
    bounceCheque: number;
  };

export type CashingRequest = OfCheque & {
  cashingAmount: ChakadCheque['amount'];
  /** With its leading "IR". */
  holderIban: string;
  description?: string;
};

/** 1 the first activation, 2 its renewal. */
export type ActivationType = 1 | 2;

const chakad =
  <Body, Fields = Operation>(service: string) =>
  (body: Body) =>
    post<Fields>(`Chakad/${service}`, body, LANG);

const inquiry = <Body, Data = ChakadCheque>(service: string) => chakad<Body, Relayed<Data>>(service);

export const chakadRows = {
  getCmsData: chakad<{ functionCode: string; model: object }, CmsData>('GetCmsData'),
  challengeCode: inquiry<{ requestType: ActivationType; tokenType: number }, Challenge>('SendChallengeCode'),
  activation: chakad<
    Challenge & { requestType: ActivationType; signData: SignData; requestDateTime: string },
    Acknowledged
  >('CustomerActivation'),
  deActivation: chakad<{ tokenType: number }, Acknowledged>('CustomerDeactivation'),

  requestDigitalChequeBook: chakad<DigitalChequeBookRequest>('DigitalChequebookRequest'),
  followUpCheckBookRequest: chakad<{ accountNumber: string }, ChequeBookRequests>(
    'ViewAccountChequeBookRequests',
  ),
  chakadCartable: () => post<Relayed<ChakadCartableItem[]>>('Chakad/ChakadCartable', {}, LANG),
  getChakadBlockReasons: () => get<BlockReasons>('Chakad/BlockReasons', LANG),

  holderInquiry: inquiry<OfCheque>('HolderInquiry'),
  issuerInquiry: inquiry<OfCheque>('IssuerInquiry'),
  getGuarantorInquiry: inquiry<OfCheque>('GuarantorInquiry'),
  getChakadGuaranteeInquiry: inquiry<OfCheque>('GuaranteeInquiry'),
  getChakadTransferInquiry: inquiry<OfChequeType>('ChakadTransferInquiry'),
  getChakadOwnerChequeStatusInquiry: inquiry<OfCheque, OwnerChequeStatus>('ChakadOwnerChequeStatus'),
  chakadDynamicInfoInquiry: inquiry<ChequeItems, ChequeHolders>('ChakadDynamicInfo'),
  chakadTransfersChainInquiry: inquiry<OfChequeType, TransfersChain>('ChakadTransfersChainInquiry'),

  issueChakadCheque: chakad<ChakadIssueModel & { signData: SignData; tbs: string }>('ChequeIssue'),
  transferChakadCheque: chakad<ChakadTransferRequest>('ChakadTransfer'),
  lockingCheque: chakad<LockRequest>('LockChequeForCashing'),
  setUnlockChequeForCashing:
    chakad<Pick<LockRequest, 'sayyadId' | 'cashierBranchCode' | 'holders'>>('UnlockChequeForCashing'),
  setCashingCheque: chakad<CashingRequest>('ChequeClearing'),
  blockChakadCheque: chakad<Letter & { reasonCode2: string | number; sayadId: string }>('BlockChakad'),
  unblockCheque: chakad<Letter & OfCheque>('UnblockChakad'),
  revokeCheque: chakad<OfCheque, Acknowledged>('RevokeCheque'),

  /** Only an acceptance, 1, is signed. */
  guarantorSign: chakad<OfCheque & { acceptGuarantee: 0 | 1; signData?: SignData }>('GuarantorSign'),
  stopGuarantorSigning: chakad<OfCheque>('StopGuarantorSigning'),
  guarantorsDetermination: chakad<OfCheque & Assigned & { guarantors: ChakadPerson[] }>(
    'GuarantorsDetermination',
  ),
  requestForGuarantee: chakad<OfCheque & Assigned>('RequestForGuarantee'),
};
