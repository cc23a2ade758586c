import { actionCreator } from '../actionCreator';
import { createReduxConstant } from '../createReduxConstant';
import { sliceReducer } from '../sliceReducer';

const messages = createReduxConstant('MESSAGES');

export const messagesTypes = {
  NOTIFICATION_COUNT: messages('NOTIFICATION_COUNT'),
  SAGAS_NOTIFICATION_COUNT: messages('SAGAS_NOTIFICATION_COUNT'),
  LOADING: messages('LOADING'),
};

/** With `{ sagas: true }` the bank is asked how many messages wait for the customer. */
export const messagesActions = {
  getNotificationCount: actionCreator<number | null>(
    messagesTypes.NOTIFICATION_COUNT,
    messagesTypes.SAGAS_NOTIFICATION_COUNT,
  ),
  setLoading: actionCreator<boolean>(messagesTypes.LOADING),
};

export const messagesReducer = sliceReducer(
  { notificationCount: 0, loading: false },
  { [messagesTypes.NOTIFICATION_COUNT]: 'notificationCount', [messagesTypes.LOADING]: 'loading' },
  { lasts: 'login' },
);
