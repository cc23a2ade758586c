import { actionCreator } from '../actionCreator';
import { createReduxConstant } from '../createReduxConstant';
import type { Lifetime } from '../lifetime';
import { sliceReducer } from '../sliceReducer';

const messages = createReduxConstant('MESSAGES');
const workflow = createReduxConstant('WORKFLOW');

export const messagesTypes = {
  NOTIFICATION_COUNT: messages('NOTIFICATION_COUNT'),
  SAGAS_NOTIFICATION_COUNT: messages('SAGAS_NOTIFICATION_COUNT'),
  LOADING: messages('LOADING'),
};

export const workflowTypes = {
  GET_NOTIFICATION_COUNT: workflow('GET_NOTIFICATION_COUNT'),
  SAGAS_GET_NOTIFICATION_COUNT: workflow('SAGA_GET_NOTIFICATION_COUNT'),
  SET_LOADING: workflow('SET_LOADING'),
};

/** With `{ sagas: true }` the bank is asked how many messages wait for the customer. */
export const messagesActions = {
  getNotificationCount: actionCreator<number | null>(
    messagesTypes.NOTIFICATION_COUNT,
    messagesTypes.SAGAS_NOTIFICATION_COUNT,
  ),
  setLoading: actionCreator<boolean>(messagesTypes.LOADING),
};

/** The same for the items of the cartable. */
export const workflowActions = {
  getNotificationCount: actionCreator<number | null>(
    workflowTypes.GET_NOTIFICATION_COUNT,
    workflowTypes.SAGAS_GET_NOTIFICATION_COUNT,
  ),
  setLoading: actionCreator<boolean>(workflowTypes.SET_LOADING),
};

const initialState = { notificationCount: 0, loading: false };

const countReducer = (count: string, loading: string, lasts: Lifetime) =>
  sliceReducer(initialState, { [count]: 'notificationCount', [loading]: 'loading' }, { lasts });

export const messagesReducer = countReducer(messagesTypes.NOTIFICATION_COUNT, messagesTypes.LOADING, 'login');
export const workflowReducer = countReducer(
  workflowTypes.GET_NOTIFICATION_COUNT,
  workflowTypes.SET_LOADING,
  'profile',
);
