import { put } from 'redux-saga/effects';
import { TransferMoneyServiceProvider } from '../../api/TransferMoneyServiceProvider';
import { showFailure } from '../../state/slices/common';
import { ask } from '../../state/workers';
import { transferMoneyActions } from '../operation/transferMoney/transferMoneySlice';

/** Without an answer the list stays as it is; a sheet that has none says so when it is opened. */
export function* fetchTransferReasonCodeList() {
  const { data } = yield* ask(TransferMoneyServiceProvider.fetchReasonCodeList);
  if (data.isSuccessful) yield put(transferMoneyActions.setReasonCodeList(data.list ?? []));
  else yield* showFailure(data.message);
}
