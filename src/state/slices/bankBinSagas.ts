import { call, put, select } from 'redux-saga/effects';
import type { BankBin } from '../../api/answers/settings';
import { bankApi } from '../../api/bankApi';
import { bankPrefixes } from '../../bank/bankPrefixes';
import { isOlvana } from '../../bank/environment';
import { isConnected } from '../../platform/network';
import type { RootState } from '../../store';
import { commonActions } from './common';

export const BankBinServiceProvider = {
  getBankBins: async (isInVirtualCounter = false) => {
    const { data } = await bankApi.call<BankBin[]>({
      method: 'get',
      url: isInVirtualCounter ? 'VC_BankBin' : 'BankBin',
    });
    return data;
  },
};

/** Loads the banks once between two logouts. The bank's own servers take them from the app. */
export function* fetchBankBins({ payload }: ReturnType<typeof commonActions.getBankBins>) {
  const { loadedBankBinsBy }: RootState['common'] = yield select((state: RootState) => state.common);
  const isOnline: boolean = yield call(isConnected);
  if (!isOnline || loadedBankBinsBy === 'server') return;
  const rows: BankBin[] = isOlvana()
    ? bankPrefixes
    : yield call(BankBinServiceProvider.getBankBins, payload?.isInVirtualCounter);
  const bankBins = Object.fromEntries(rows.map(({ bin, ...bank }) => [bin, bank]));
  yield put(commonActions.setBankBins(bankBins));
  yield put(commonActions.setLoadedBankBinsBy('server'));
}
