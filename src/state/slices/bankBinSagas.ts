/*
 * Skips the load when offline or already done, otherwise takes the rows from the app or the server
 * and stores them by prefix.
 */
import { put } from 'redux-saga/effects';
import { bankApi } from '@/api/bankApi';
import { bankPrefixes } from '@/bank/bankPrefixes';
import { isOlvana } from '@/bank/environment';
import { isConnected } from '@/platform/network';
import { ask, read } from '../workers';
import { commonActions } from './common';

const BankBinServiceProvider = {
  getBankBins: async (isInVirtualCounter?: boolean) => (await bankApi.getBankBins(isInVirtualCounter)).data,
};

/** Loads the banks once between two logouts. The bank's own servers take them from the app. */
export function* fetchBankBins({ payload }: ReturnType<typeof commonActions.getBankBins>) {
  const { loadedBankBinsBy } = yield* read((state) => state.common);
  const isOnline = yield* ask(isConnected);
  if (!isOnline || loadedBankBinsBy === 'server') return;
  const rows = isOlvana()
    ? bankPrefixes
    : yield* ask(BankBinServiceProvider.getBankBins, payload?.isInVirtualCounter);
  // A refusal comes as an object; returning here leaves the mark unset, so a later request tries
  // again.
  if (!Array.isArray(rows)) return;
  const bankBins = Object.fromEntries(rows.map(({ bin, ...bank }) => [bin, bank]));
  // The banks go in before the mark, so whoever sees "server" finds them there.
  yield put(commonActions.setBankBins(bankBins));
  yield put(commonActions.setLoadedBankBinsBy('server'));
}
