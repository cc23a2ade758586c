import { put } from 'redux-saga/effects';
import { bankApi } from '@/api/bankApi';
import { answerOrAlert, askBank, reasonOf } from '../askBank';
import { ask } from '../workers';
import { messagesActions } from './notificationCounts';
import { workflowActions } from './workflow';

export function* fetchNotificationCount() {
  yield put(messagesActions.setLoading(true));
  const said = yield* answerOrAlert(bankApi.getMessageCount, reasonOf, 'refusals');
  if (said) yield put(messagesActions.getNotificationCount(said.result));
  yield put(messagesActions.setLoading(false));
}

/** Tells of no failure: the customer hasn't asked for this count. */
export function* getNotification() {
  yield put(workflowActions.setLoading(true));
  const { said } = yield* ask(() => askBank(bankApi.getWorkflowCount));
  if (said) yield put(workflowActions.getNotificationCount(said.result));
  yield put(workflowActions.setLoading(false));
}
