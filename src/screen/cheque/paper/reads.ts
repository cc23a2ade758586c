import { bankApi } from '@/api/bankApi';
import { omitBaseHttpClientProperties } from '@/bank/omitBaseHttpClientProperties';
import { shortWordsOf } from '@/state/askBank';
import { defineRead } from '@/state/defineRead';
import { leavesOf } from '../leavesOf';
import type { OfLeaf } from '../reads';

/** The pages of paper cheques show a failure themselves, in the bank's short words. */
const toldByPage = { isQuiet: true, refusalText: shortWordsOf };

export const getChequeList = defineRead({
  ...toldByPage,
  field: 'accountData',
  select: (state) => state.cheque.accountData,
  ask: (accountNumber: string) => bankApi.getChequeList(accountNumber),
  pick: omitBaseHttpClientProperties,
});

export const getChequeSerieList = defineRead({
  ...toldByPage,
  field: 'cheques',
  select: (state) => state.chequeSerieList.cheques,
  ask: ({ accountNumber, serie }: { accountNumber: string; serie: string }) =>
    bankApi.getChequeSerieList(accountNumber, serie),
  pick: leavesOf,
});

export const GetChequeHistory = defineRead({
  ...toldByPage,
  field: 'history',
  select: (state) => state.chequeHistory.history,
  ask: ({ series, serial, accountNumber }: OfLeaf) => bankApi.getChequeHistory(series, serial, accountNumber),
  pick: ({ history }) => history ?? [],
});
