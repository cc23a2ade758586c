import type { TextKey } from '@/i18n';

/** The text key of each code of the central bank's cheque registry; a code may come as a text or a number. */
type CodeLabels = Readonly<Partial<Record<string | number, TextKey>>>;

export const CHEQUE_STATUS: CodeLabels = {
  1: 'ChequeScreen.chequeStatus1',
  2: 'ChequeScreen.chequeStatus2',
  3: 'ChequeScreen.chequeStatus3',
  4: 'ChequeScreen.chequeStatus4',
  5: 'ChequeScreen.chequeStatus5',
  6: 'ChequeScreen.chequeStatus6',
  7: 'ChequeScreen.chequeStatus7',
  8: 'ChequeScreen.chequeStatus8',
};

export const CHEQUE_TYPE: CodeLabels = {
  1: 'ChequeScreen.chequeType1',
  2: 'ChequeScreen.chequeType2',
  3: 'ChequeScreen.chequeType3',
};

export const CHEQUE_MEDIA: CodeLabels = { 1: 'ChequeScreen.chequeMedia1', 2: 'ChequeScreen.chequeMedia2' };

export const GUARANTEE_STATUS: CodeLabels = {
  1: 'ChequeScreen.guaranteeStatus1',
  2: 'ChequeScreen.guaranteeStatus2',
  3: 'ChequeScreen.guaranteeStatus3',
  4: 'ChequeScreen.guaranteeStatus4',
  5: 'ChequeScreen.guaranteeStatus5',
};

export const CHEQUE_BLOCK: CodeLabels = {
  0: 'ChequeScreen.chequeBlock0',
  1: 'ChequeScreen.chequeBlock1',
  2: 'ChequeScreen.chequeBlock2',
  3: 'ChequeScreen.chequeBlock3',
};

export const LOCK: CodeLabels = { 0: 'ChequeScreen.lock0', 1: 'ChequeScreen.lock1' };

/** How a receiver has answered a transfer. */
export const ACCEPT_TRANSFER: CodeLabels = {
  0: 'ChequeScreen.acceptTransferNoAction',
  1: 'ChequeScreen.acceptTransferRejected',
  2: 'ChequeScreen.acceptTransferAccepted',
  3: 'ChequeScreen.acceptTransferInProgress',
};

/** The same answers, in the words of the digital cheques. */
export const mappedAcceptTransfer: CodeLabels = {
  0: 'dashboard.cheque.acceptTransfer.noAction',
  1: 'dashboard.cheque.acceptTransfer.rejected',
  2: 'dashboard.cheque.acceptTransfer.accepted',
  3: 'dashboard.cheque.acceptTransfer.inProgress',
};

/** What a cheque of a paper book can be; "All" stands for every status. */
export const chequeStatusKeyTable = [
  { key: 'All', English: 'All', Farsi: 'همه' },
  { key: 'CL', English: 'Canceled', Farsi: 'باطل شده' },
  { key: 'DB', English: 'Definitively Blocked', Farsi: 'مسدود قطعی' },
  { key: 'PR', English: 'Partialy Returned', Farsi: 'برگشت شده بخشی' },
  { key: 'PS', English: 'Passed', Farsi: 'پاس شده' },
  { key: 'NP', English: 'Not Processed', Farsi: 'پردازش نشده' },
  { key: 'RT', English: 'Returned', Farsi: 'برگشت شده' },
  { key: 'TB', English: 'Temporarily Blocked', Farsi: 'مسدود موقت' },
];

/** A code's text in the language of `t`; empty for a code that the table lacks. */
export function labelOf(
  table: CodeLabels,
  code: string | number | null | undefined,
  t: (key: TextKey) => string,
) {
  const key = table[code ?? ''];
  return key ? t(key) : '';
}
