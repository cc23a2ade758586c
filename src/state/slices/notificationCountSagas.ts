import { put } from 'redux-saga/effects';
import { bankApi } from '../../api/bankApi';
import { ask, reportFault } from '../workers';
import { showFailure } from './common';
import { messagesActions } from './notificationCounts';
import { workflowActions } from './workflow';

const MessagesServiceProvider = {
  getNotificationCount: async () => (await bankApi.getMessageCount()).data,
};
const WorkflowServiceProvider = {
  getNotificationCount: async () => (await bankApi.getWorkflowCount()).data,
};

export function* fetchNotificationCount() {
  yield put(messagesActions.setLoading(true));
  try {
    const answer = yield* ask(MessagesServiceProvider.getNotificationCount);
    if (answer.isSuccessful) yield put(messagesActions.getNotificationCount(answer.result));
    else yield* showFailure(answer.extendedMessage);
  } catch (failure) {
    reportFault(failure);
  }
  yield put(messagesActions.setLoading(false));
}

/** Tells of no failure: the customer hasn't asked for this count. */
export function* getNotification() {
  yield put(workflowActions.setLoading(true));
  try {
    const answer = yield* ask(WorkflowServiceProvider.getNotificationCount);
    if (answer.isSuccessful) yield put(workflowActions.getNotificationCount(answer.result));
  } catch (failure) {
    reportFault(failure);
  }
  yield put(workflowActions.setLoading(false));
}
