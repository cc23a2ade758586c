/*
 * Fetches a receipt as a PDF, saves it and tells the customer how it went. A saved file is
 * announced by a toast, one that wasn't saved is opened in a viewer instead, and faults along the
 * way end in one general message.
 */
import { put } from 'redux-saga/effects';
import { bankApi } from '@/api/bankApi';
import type { Envelope } from '@/api/rows';
import { resourcesI18n } from '@/i18n';
import { saveToDownloads, viewFile } from '@/platform/files';
import { os } from '@/platform/os';
import { commonActions, showFailure } from '@/state/slices/common';
import { ask, reportFault } from '@/state/workers';
import type { ReceiptKey } from './receiptPdfTypes';

const PDF = 'application/pdf';

/**
 * Nothing is padded, and months count from 0, hence the + 1: 3 April 2026, 9:05 gives
 * `2026_4_3T9_5.pdf`.
 */
const nameByClock = (now: Date) =>
  `${now.getFullYear()}_${now.getMonth() + 1}_${now.getDate()}T${now.getHours()}_${now.getMinutes()}.pdf`;

/** Has the bank make a PDF of a receipt, and puts it where the customer finds it. */
export function* fetchReceiptPDF({ payload: { receiptTypeString, ...key } }: { payload: ReceiptKey }) {
  const { t } = resourcesI18n;
  try {
    const { data } = yield* ask(bankApi.createReceiptPdf, receiptTypeString, key);
    // A PDF comes as a string; anything else is taken for an envelope whose message is shown.
    if (!data || typeof data !== 'string')
      return yield* showFailure((data as unknown as Envelope | null)?.message || t('common.serverError'));
    const { address, isSaved } = yield* ask(
      saveToDownloads,
      os === 'ios' ? 'Receipt.pdf' : nameByClock(new Date()),
      data,
      PDF,
    );
    if (isSaved)
      yield put(
        commonActions.setShowToast({ showToast: true, message: t('receipt.exportSuccess'), duration: 3000 }),
      );
    else if (!(yield* ask(viewFile, address, PDF))) throw new Error('Nobody can read the receipt');
  } catch (failure) {
    reportFault(failure);
    yield* showFailure(t('common.serverError'));
  }
}
