// The wire format of the SMS channel. The bank relies on every name, index, type word, flag and on the order
// of the rows, odd as some of them look: "numericString", for one, also carries names and free text.
// The files import each other directly, never through this one: a base or model must exist before its user.

export * from './accounts';
export * from './accountTransfers';
export * from './cardAndBatchTransfers';
export * from './cardlessEtcAndOrders';
export * from './cardServices';
export * from './cards';
export * from './chat';
export * from './cheques';
export * from './destinations';
export * from './frame';
export * from './ibanEtcAndChequeLists';
export * from './loanPaymentsAndOrders';
export * from './loanStatus';
export * from './login';
export * from './statements';
export * from './topUpAndBills';
