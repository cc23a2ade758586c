/*
 * Ties each bank query about paper cheques to the store field that holds its answer and to a
 * `pick` that reduces the reply to what is kept. The series and history pages pass these to
 * `useLoad` with the query's argument.
 */
import { bankApi } from '@/api/bankApi';
import { omitBaseHttpClientProperties } from '@/bank/omitBaseHttpClientProperties';
import { shortWordsOf } from '@/state/askBank';
import { defineRead } from '@/state/defineRead';
import type { OfLeaf } from '../reads';

/** The pages of paper cheques tell a refusal in the bank's short words. */
const inShort = { refusalText: shortWordsOf };

export const getChequeList = defineRead({
  ...inShort,
  field: 'accountData',
  select: (state) => state.cheque.accountData,
  ask: (accountNumber: string) => bankApi.getChequeList(accountNumber),
  pick: omitBaseHttpClientProperties,
});

export const getChequeSerieList = defineRead({
  ...inShort,
  field: 'cheques',
  select: (state) => state.chequeSerieList.cheques,
  ask: ({ accountNumber, serie }: { accountNumber: string; serie: string }) =>
    bankApi.getChequeSerieList(accountNumber, serie),
  // A reply without a list counts as an empty one, so the page can show its empty text.
  pick: ({ cheques }) => cheques ?? [],
});

export const GetChequeHistory = defineRead({
  ...inShort,
  field: 'history',
  select: (state) => state.chequeHistory.history,
  ask: ({ series, serial, accountNumber }: OfLeaf) => bankApi.getChequeHistory(series, serial, accountNumber),
  pick: ({ history }) => history ?? [],
});
