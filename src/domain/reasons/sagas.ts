/*
 * Fetches the bank's reasons into the transfer slice; an answer without a list stores an empty
 * one, on which `useReasons` falls back to the app's codes.
 */
import { put } from 'redux-saga/effects';
import { TransferMoneyServiceProvider } from '@/api/TransferMoneyServiceProvider';
import { transferMoneyActions } from '@/domain/operation/transferMoney/transferMoneySlice';
import { askBank } from '@/state/askBank';
import { ask } from '@/state/workers';

/** Without an answer the list stays as it is. */
export function* fetchTransferReasonCodeList() {
  const { said } = yield* ask(() => askBank(TransferMoneyServiceProvider.fetchReasonCodeList));
  if (said) yield put(transferMoneyActions.setReasonCodeList(said.list ?? []));
}
