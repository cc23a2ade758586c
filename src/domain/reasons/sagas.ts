import { put } from 'redux-saga/effects';
import { TransferMoneyServiceProvider } from '@/api/TransferMoneyServiceProvider';
import { transferMoneyActions } from '@/domain/operation/transferMoney/transferMoneySlice';
import { answerOrAlert, shortReasonOf } from '@/state/askBank';

/** Without an answer the list stays as it is; a sheet that has none says so when it is opened. */
export function* fetchTransferReasonCodeList() {
  const said = yield* answerOrAlert(
    TransferMoneyServiceProvider.fetchReasonCodeList,
    shortReasonOf,
    'refusals',
  );
  if (said) yield put(transferMoneyActions.setReasonCodeList(said.list ?? []));
}
