import type { Told } from '@/bank/digits';

/** The answer to every operation that moves money or changes something at the bank. */
export type Operation = {
  transactionId: number | null;
  transactionType: number;
  /** The service that has the receipt: `<transactionTypeString>/GetReceiptDetails`. */
  transactionTypeString: string;
  batchId: number | null;
  isBatch: boolean;
  executionDate: string;
  isCriticalError: boolean;
  /** The operation waits for more signatures; nothing has moved yet. */
  hasWorkflow: boolean;
  workflowId: number | null;
  workflowShouldBeEdited: boolean;
  workflowDescription?: string;
  userAccountId?: number;
};

export type ReceiptRow = {
  label: string;
  value?: string | number | null;
  type?: 'Amount' | 'CardPan' | 'cardStar';
  key?: string;
};

export type Receipt = {
  keyValues: ReceiptRow[];
  description: string;
  workflowDescription: string;
  /** The single transactions of a batch: destination, amount, transaction id and state of each. */
  batchDetails?: {
    headers: ColumnHeader[] | null;
    rows: { values: string[] | null; isSuccessful: boolean }[];
    transactions: Pick<
      Operation,
      'transactionTypeString' | 'workflowId' | 'transactionId' | 'isBatch' | 'batchId'
    >[];
  };
};

export type ColumnHeader = { header: string; type: string };

export type TransferConfigs = {
  /** An account transfer above it needs a description. */
  maxAmountWithoutDescription: number;
  /** Up to this amount an account with password type 2 asks for no PIN. */
  noPassLimits: { serviceName: string; amount: number }[];
  payaDescription: string;
  payaDescriptionEn: string;
};

/** A bound of Paya or Satna transfers, in rials. */
export type AmountBound = { result: number };

export type ReasonCodes = { list: { code: string; name: string }[] };

export type RepeatTransfer = {
  id: number;
  source: Told;
  destination: Told;
  amount: string;
  destinationOwner: string;
  /** The bank's id of the source account or card. */
  panId: number;
  panType: number;
  paymentId: string;
  tokenTypeId?: number;
  tokenSerial?: string;
};

export type RepeatTransfers = { list: RepeatTransfer[] };
