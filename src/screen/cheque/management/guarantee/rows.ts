import { holderRows, type RowList, type RowName } from '../../pieces/chequeRows';

export const statusRows: RowName[] = ['chequeStatus', 'blockStatus', 'guaranteeStatus', 'lock'];

/** What is read before a guarantee is given, refused or stopped. */
export const guaranteeRows: RowList = [
  'sayadId',
  'seriesSerial',
  'dueDate',
  ['fromIban', 'common.ibanNumber'],
  'chequeType',
  'chequeMedia',
  'branchCode',
  ['amountIranRial', 'common.amount'],
  ...statusRows,
  'description',
];

export const guaranteeStatusRows: RowList = [
  'sayadId',
  'serialSeries',
  'dueDate',
  ['fromIban', 'common.ibanNumber'],
  'branchCode',
  ['amountRial', 'common.amount'],
  'chequeType',
  'chequeMedia',
  'chequeStatus',
  'guaranteeStatus',
  'blockStatus',
  'lock',
  'description',
];

/** The holder's usual rows, with the currency's full name and the hour of the registration. */
export const guaranteeRequestRows: RowList = holderRows.map((row) => {
  if (row === 'issueDate') return ['issueTime', 'dashboard.cheque.dataRegisterCheque'];
  return row[0] === 'amountRial' ? ['amountIranRial', 'common.amount'] : row;
});

export const guaranteeRequestDashes: RowName[] = [
  'fromIban',
  'toIban',
  'lockerBranchCode',
  'issueTime',
  'signer',
  ...statusRows,
];
