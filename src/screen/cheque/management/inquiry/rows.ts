/*
 * Two ordered row lists for showing an inquired cheque, both opening with the same shared rows. An
 * entry is a bare field name, or a pair of the field and the text key of its label.
 */
import type { RowList } from '../../pieces/chequeRows';

const firstRows: RowList = [
  'sayadId',
  'seriesSerial',
  'dueDate',
  'branchCode',
  ['amountIranRial', 'common.amount'],
  'description',
  ['chequeType', 'dashboard.cheque.cartable.type'],
  ['chequeMedia', 'dashboard.cheque.cartable.media'],
  'guaranteeStatus',
  'blockStatus',
  'lock',
];

export const transferStatusRows: RowList = [
  ...firstRows,
  ['fromIban', 'common.ibanNumber'],
  'bankCode',
  ['chequeStatus', 'dashboard.cheque.inquiryResultKeys.chequeStatus'],
];

export const holderInquiryRows: RowList = [
  ...firstRows,
  'fromIban',
  'toIban',
  'lockerBranchCode',
  'signer',
  'chequeStatus',
  'issueDate',
];
