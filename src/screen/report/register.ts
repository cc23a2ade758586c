/*
 * Lists what the report screens add to the app: state slices, a saga worker and screens. Screens
 * and the PDF saga are given as functions that import them, so their modules load only when called
 * for.
 */
import type { Screens, Workers } from '@/state/register';
import { lazyWorker, watchLatest } from '@/state/workers';
import { report } from './events/reportSlice';
import { SAGAS_CREATE_RECEIPT_PDF } from './pdf/receiptPdfTypes';
import { reprint } from './reprint/reprintSlice';
import { statement } from './statement/statementSlice';

export const slices = {
  reprint,
  statement,
  report,
};

export const workers = {
  // The saga is found by its export name, so renaming `fetchReceiptPDF` means changing this string
  // too.
  *receipt() {
    yield watchLatest(
      SAGAS_CREATE_RECEIPT_PDF,
      lazyWorker(() => import('./pdf/receiptPdfSagas'), 'fetchReceiptPDF'),
    );
  },
} satisfies Workers;

/**
 * The keys are the names by which pages are opened, as the tests do with `openPage('reports')`.
 */
export const screens = {
  FullscreenChart: () => import('./chart/FullscreenChart'),
  barcodeScanner: () => import('./BarcodeScanner'),
  selectStatementSource: () => import('./statement/SelectStatementSource'),
  reports: () => import('./Reports'),
  statement: () => import('./statement/Statement'),
  statementDetails: () => import('./statement/StatementDetails'),
  statementTransactionDetails: () => import('./statement/TransactionDetails'),
  reprint: () => import('./reprint/Reprint'),
  eventReportList: () => import('./events/EventReportList'),
} satisfies Screens;
