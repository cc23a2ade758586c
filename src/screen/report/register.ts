import type { Screens, Workers } from '../../state/register';
import { placeholderScreen, placeholderSlice, placeholderWorker } from '../placeholders';
import { report } from './reportSlice';
import { statement } from './statement/statementSlice';

export const slices = {
  reprint: placeholderSlice,
  statement,
  report,
};

export const workers = {
  receipt: placeholderWorker,
} satisfies Workers;

export const screens = {
  cartableReceipt: placeholderScreen,
  chequeCartableReceipt: placeholderScreen,
  FullscreenChart: placeholderScreen,
  barcodeScanner: () => import('./BarcodeScanner'),
  selectStatementSource: placeholderScreen,
  reports: placeholderScreen,
  statement: placeholderScreen,
  statementDetails: placeholderScreen,
  statementTransactionDetails: placeholderScreen,
  reprint: placeholderScreen,
  eventReportList: placeholderScreen,
} satisfies Screens;
