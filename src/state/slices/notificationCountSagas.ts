import { call, put } from 'redux-saga/effects';
import type { NotificationCount } from '../../api/answers/profile';
import { bankApi } from '../../api/bankApi';
import type { Answer } from '../../api/rows';
import { resourcesI18n } from '../../i18n';
import { showFailure } from './common';
import { messagesActions, workflowActions } from './notificationCounts';

const countOf = (subject: 'Chat' | 'Menu') => async () => {
  const url = `${subject}/GetNotificationCount?lang=${resourcesI18n.language}`;
  return (await bankApi.call<Answer<NotificationCount>>({ method: 'get', url })).data;
};

export const MessagesServiceProvider = { getNotificationCount: countOf('Chat') };
export const WorkflowServiceProvider = { getNotificationCount: countOf('Menu') };

export function* fetchNotificationCount() {
  yield put(messagesActions.setLoading(true));
  try {
    const answer: Answer<NotificationCount> = yield call(MessagesServiceProvider.getNotificationCount);
    if (answer.isSuccessful) yield put(messagesActions.getNotificationCount(answer.result));
    else yield* showFailure(answer.extendedMessage);
  } catch {}
  yield put(messagesActions.setLoading(false));
}

/** Tells of no failure: the customer hasn't asked for this count. */
export function* getNotification() {
  yield put(workflowActions.setLoading(true));
  try {
    const answer: Answer<NotificationCount> = yield call(WorkflowServiceProvider.getNotificationCount);
    if (answer.isSuccessful) yield put(workflowActions.getNotificationCount(answer.result));
  } catch {}
  yield put(workflowActions.setLoading(false));
}
