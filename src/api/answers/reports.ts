import type { LoanStatus } from './loans';

export type StatementTypes = { statementTypes: { key: string; serviceKey: string; serviceName: string }[] };

/** Its fields are the columns that this kind of statement has. */
export type StatementRow = Record<string, string | number | null | undefined>;

type StatementTotals = {
  totalCreditAmount?: number | null;
  totalDebitAmount?: number | null;
  totalLoanCreditAmount?: number | null;
  totalLoanDebitAmount?: number | null;
};

/** A total that is missing may stand in the header. */
export type Statement = StatementTotals & {
  invoiceItems: StatementRow[];
  header?: StatementTotals | null;
  loanStatus?: Partial<LoanStatus> | null;
};

/** `groupPercentage` is a fraction of 1. */
type ChartGroup = { title: string; groupPercentage: number; groupTotal: number };

export type StatementChart = {
  lineChart?: {
    /** YYYY-MM-DDTHH:mm:ss */
    date: string | null;
    totalRemain: number | null;
    totalDeposit: number | null;
    totalWithdrawl: number | null;
  }[];
  depositPieChart?: ChartGroup[];
  withdrawPieChart?: ChartGroup[];
};

export type Events = {
  eventList: {
    id: number;
    transactionType: string;
    transactionTypeId: number;
    description: string;
    dateTime: string;
    ip: string;
  }[];
  totalCount: number;
};

export type Receipts = {
  receipts: {
    /** The transaction's. */
    id: number;
    transactionType: string;
    /** The service that has the receipt. */
    transactionTypeString: string;
    retrievalReferenceNumber: string;
    dateTime: string;
  }[];
};

export type TransactionTypes = { transactionTypes: { id: number; name: string }[] };

export type Banks = { banks: { code: number | string; name: string }[] };

/** What a report of Satna or Paya transfers can be filtered by. */
export type OrderTypes = {
  orderTypes: {
    value: number | string;
    name: string;
    transactionStatuses: { value: number; name: string }[];
  }[];
};
