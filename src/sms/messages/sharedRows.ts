// Rows that classes of several files have in common without having a common base.

import type { Table } from '../form';
import { BatchDetails, ReceiptField } from './frame';

/** Names the operation whose receipt is wanted, by the values of its `TransactionResponse`. */
export const receiptQuery = {
  isBatch: [30, 'boolean'],
  shouldBeSuccessful: [31, 'boolean'],
  hasWorkflow: [32, 'boolean'],
  batchId: [33, 'numericString'],
  txId: [34, 'number'],
  workflowId: [35, 'number'],
} satisfies Table;

/** A receipt numbered apart from `ReceiptDetailsModel`, with a free-form record beside its rows. */
export const receiptWithExtras = {
  description: [30, 'numericString'],
  workflowDescription: [31, 'numericString'],
  keyValues: [32, 'object[]', ReceiptField],
  extraInformation: [33, 'object'],
  batchDetails: [34, 'object', BatchDetails],
} satisfies Table;

/** Names one standing order. */
export const standingOrderQuery = {
  sourceAccountNumber: [30, 'numericString'],
  standingOrderCode: [31, 'numericString'],
  destinationAccountNumber: [32, 'numericString'],
  lang: [33, 'string'],
} satisfies Table;

/** The owner and the numbers of an account or a card. */
export const basicStatus = {
  firstName: [30, 'numericString'],
  familyName: [31, 'numericString'],
  accountNumber: [32, 'numericString'],
  cardNumber: [33, 'numericString'],
  ibanNumber: [34, 'numericString'],
} satisfies Table;

/** A loan's status inside another message. `LoanStatus` has the same names under other indices and flags. */
export const loanStatusRows = {
  isOtherLoan: [100, 'boolean', 'optional'],
  totalRemain: [101, 'numericString', 'optional'],
  penalty: [102, 'numericString', 'optional'],
  accountType: [103, 'number'],
  accountTypeTitle: [104, 'numericString', 'optional'],
  accountTypeId: [105, 'number', 'optional'],
  delayRemain: [106, 'numericString', 'optional'],
  wage: [107, 'numericString', 'optional'],
  allLoanCount: [108, 'numericString', 'optional'],
  payLoanCount: [109, 'numericString', 'optional'],
  firstLoanDate: [110, 'numericString', 'optional'],
  nextLoanDate: [111, 'numericString'],
  accountStatusTitle: [112, 'numericString', 'optional'],
  accountStatus: [113, 'number', 'optional'],
  firstName: [114, 'numericString'],
  familyName: [115, 'numericString'],
  accountNumber: [116, 'numericString'],
  cardNumber: [117, 'numericString'],
  amount: [118, 'numericString'],
  totalAmount: [119, 'numericString', 'optional'],
  defTotal: [120, 'numericString', 'optional'],
  settlementRemain: [121, 'numericString', 'optional'],
  ibanNumber: [122, 'numericString', 'optional'],
  showAccountStatusLink: [123, 'boolean', 'optional'],
} satisfies Table;
