import type { Operation } from './transfers';
import type { VoucherCode } from './vouchers';

/** The counter keeps its receipts on the phone, so the answer holds what they show. */
export type CounterOperation = Pick<
  Operation,
  'transactionId' | 'transactionType' | 'transactionTypeString' | 'hasWorkflow' | 'workflowDescription'
> & { dateTime: string };

export type VoucherSale = CounterOperation & VoucherCode;

export type TollTagSale = CounterOperation & { etcAmount: number };

export type CounterBalance = { balance: number; transactionId: number; dateTime: string };

export type TopUpOperators = { operators: { key: string; value: string }[] };

/** A shareholder as the securities registry knows them. */
export type Shareholder = {
  id: number;
  name: string;
  familyName: string;
  fatherName: string;
  nationalCode: string;
  birthDate: string;
};

/** In rials; an investment is a multiple of the coefficient. */
export type InvestmentBounds = { min: number; max: number; coefficient: number };

/**
 * What the counter offers for the cards that begin with `bin`; an empty one stands for all others. The
 * answer is a bare list of these.
 */
export type BinServices = {
  bin: string;
  services: { key: string; isEnabled: boolean }[];
  openAccountDisabled?: boolean;
};

/** A service that the bank runs as a web page. */
export type ECounterService = { key: string; name: string; address: string; isEnable?: boolean };

export type ECounterServices = { publicServices?: ECounterService[] };
