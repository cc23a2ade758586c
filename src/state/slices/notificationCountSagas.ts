/*
 * Two sagas that fetch a number from the bank and put it into a slice. Both come from one
 * generator function, which raises the slice's loading flag, asks, stores the result and lowers
 * the flag.
 */
import { put } from 'redux-saga/effects';
import { bankApi } from '@/api/bankApi';
import type { HttpResponse } from '@/api/http';
import type { Envelope } from '@/api/rows';
import { askBank } from '../askBank';
import type { Action } from '../sliceReducer';
import { ask } from '../workers';
import { messagesActions } from './notificationCounts';
import { workflowActions } from './workflow';

type Actions = {
  setLoading: (isLoading: boolean) => Action;
  getNotificationCount: (count: number) => Action;
};

/** Tells of no failure: the customer hasn't asked for these counts. */
const countLoader = (
  { getNotificationCount, setLoading }: Actions,
  request: () => Promise<HttpResponse<Envelope & { result: number }>>,
) =>
  function* load() {
    yield put(setLoading(true));
    const { said } = yield* ask(() => askBank(request));
    // Without an answer the former count stays. A result of 0 is stored too, since the test looks
    // at the answer, not at the number.
    if (said) yield put(getNotificationCount(said.result));
    yield put(setLoading(false));
  };

export const fetchNotificationCount = countLoader(messagesActions, bankApi.getMessageCount);
export const getNotification = countLoader(workflowActions, bankApi.getWorkflowCount);
