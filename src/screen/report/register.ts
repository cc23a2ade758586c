import type { Screens, Workers } from '../../state/register';
import { placeholderScreen, placeholderSlice, placeholderWorker } from '../placeholders';
import { report } from './report';
import { statement } from './statement';

export const slices = {
  receipt: placeholderSlice,
  reprint: placeholderSlice,
  statement,
  report,
};

export const workers = {
  receipt: placeholderWorker,
} satisfies Workers;

export const screens = {
  cartableReceipt: placeholderScreen('cartableReceipt'),
  chequeCartableReceipt: placeholderScreen('chequeCartableReceipt'),
  TransactionResultModal: placeholderScreen('TransactionResultModal'),
  FullscreenChart: placeholderScreen('FullscreenChart'),
  receiptScreen: placeholderScreen('receiptScreen'),
  barcodeScanner: placeholderScreen('barcodeScanner'),
  selectStatementSource: placeholderScreen('selectStatementSource'),
  reports: placeholderScreen('reports'),
  statement: placeholderScreen('statement'),
  statementDetails: placeholderScreen('statementDetails'),
  statementTransactionDetails: placeholderScreen('statementTransactionDetails'),
  reprint: placeholderScreen('reprint'),
  eventReportList: placeholderScreen('eventReportList'),
} satisfies Screens;
