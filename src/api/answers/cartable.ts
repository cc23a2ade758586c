import type { Id } from '../rows';
import type { ColumnHeader } from './transfers';

/** Something that needs the signatures of several people. */
export type WorkflowItem = {
  workflowRunId: Id;
  /** The service that answers for the item; in the history it stands in `serviceDBName`. */
  serviceKey?: string;
  serviceDBName?: string;
  serviceName: string;
  accountNumber: string;
  initiatorUser: string;
  initiateDateTimeCultured: string;
  endDateTimeCultured?: string;
  /** Waiting: 5 for this customer, 2 signed, 3 rejected. History: 1 executed, 2 failed. */
  state: number;
  /** The customer may sign or reject it now. */
  isSign: boolean;
  transactionId?: Id | null;
  isBatch?: boolean;
  batchId?: Id | null;
};

export type CartablePage = { workflows: WorkflowItem[]; totalCount: number };

export type CartableStates = { states: { key: Id; title: string }[] };

export type WorkflowUser = {
  username: string;
  imageUrl: string;
  firstName: string;
  lastName: string;
  canSeeProgress: boolean;
  /** -1 no decision, 0 rejected, 1 confirmed, 2 started. */
  state: number;
  logDateCultured: string;
};

export type WorkflowDetail = {
  initiators: WorkflowUser[];
  levels: { users: WorkflowUser[] }[];
  signatories: WorkflowUser[];
};

export type CartableDetail = {
  serviceName: string;
  accountNumber: string;
  keyValues?: { key: string; label: string; value: string | number; type?: string }[] | null;
  /** Each row holds its cells in the order of the headers. */
  batchDetails?: { headers: ColumnHeader[]; rows: (string | number)[][] } | null;
  /** What the digital signature is made over. */
  tbs?: string;
};

/** `shouldExecute`: it was the last signature that was needed. */
export type CartableAction = { shouldExecute: boolean };

/** Why the bank refused to activate or remove a token. */
export type TokenAnswer = { responseDescFa?: string; responseDescEn?: string };

/** Where tokens can be activated, the last one first. */
export type TokenTabs = { list: { id: number; nameFa: string; nameEn: string }[] };
