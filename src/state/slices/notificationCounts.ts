/*
 * State for the number of waiting messages and for whether it is being loaded. The bank isn't
 * asked here: a saga reacts to the `SAGAS_` type and sends its result back through the plain
 * actions, which the reducer stores.
 */
import { actionCreator } from '../actionCreator';
import { createReduxConstant } from '../createReduxConstant';
import { sliceReducer } from '../sliceReducer';

/**
 * The profile slice has a type named LOADING too; only the word given here sets the two apart.
 */
const messages = createReduxConstant('MESSAGES');

/**
 * The reducer takes only NOTIFICATION_COUNT and LOADING. An action with a `SAGAS_` type changes no
 * field by itself.
 */
export const messagesTypes = {
  NOTIFICATION_COUNT: messages('NOTIFICATION_COUNT'),
  SAGAS_NOTIFICATION_COUNT: messages('SAGAS_NOTIFICATION_COUNT'),
  LOADING: messages('LOADING'),
  // Reserved: the conversations' pages have slices of their own.
  NOTIFICATIONS: messages('NOTIFICATIONS'),
  SAGAS_NOTIFICATIONS: messages('SAGAS_NOTIFICATIONS'),
  MESSAGES_LIST: messages('MESSAGES_LIST'),
  SAGAS_MESSAGES_LIST: messages('SAGAS_MESSAGES_LIST'),
  SELECTED_MESSAGE: messages('SELECTED_MESSAGE'),
  SAGAS_SELECTED_MESSAGE: messages('SAGAS_SELECTED_MESSAGE'),
  CHAT_LIST: messages('CHAT_LIST'),
  SAGAS_CHAT_LIST: messages('SAGAS_CHAT_LIST'),
  SEND_REPLY: messages('SEND_REPLY'),
  SAGAS_SEND_REPLY: messages('SAGAS_SEND_REPLY'),
  ADMIN_GROUP_LIST: messages('ADMIN_GROUP_LIST'),
  SAGAS_ADMIN_GROUP_LIST: messages('SAGAS_ADMIN_GROUP_LIST'),
  ADD_MESSAGE: messages('ADD_MESSAGE'),
  SAGAS_ADD_MESSAGE: messages('SAGAS_ADD_MESSAGE'),
  NEW_MESSAGE_DATA: messages('NEW_MESSAGE_DATA'),
  SAGAS_NEW_MESSAGE_DATA: messages('SAGAS_NEW_MESSAGE_DATA'),
  DELETE_MESSAGE: messages('DELETE_MESSAGE'),
  SAGAS_DELETE_MESSAGE: messages('SAGAS_DELETE_MESSAGE'),
};

/** With `{ sagas: true }` the bank is asked how many messages wait for the customer. */
export const messagesActions = {
  getNotificationCount: actionCreator<number | null>(
    messagesTypes.NOTIFICATION_COUNT,
    messagesTypes.SAGAS_NOTIFICATION_COUNT,
  ),
  setLoading: actionCreator<boolean>(messagesTypes.LOADING),
};

/**
 * Each type names the field that takes its payload. A new count doesn't touch `loading`, so
 * whoever raises the flag has to lower it too.
 */
export const messagesReducer = sliceReducer(
  { notificationCount: 0, loading: false },
  { [messagesTypes.NOTIFICATION_COUNT]: 'notificationCount', [messagesTypes.LOADING]: 'loading' },
  { lasts: 'login' },
);
