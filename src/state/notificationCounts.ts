import { actionCreator } from './actionCreator';

/** With `{ sagas: true }` the bank is asked how many messages wait for the customer. */
export const messagesActions = {
  getNotificationCount: actionCreator<number | null>(
    'MESSAGES/NOTIFICATION_COUNT',
    'MESSAGES/SAGAS_NOTIFICATION_COUNT',
  ),
};

/** The same for the items of the cartable. */
export const workflowActions = {
  getNotificationCount: actionCreator<number | null>(
    'WORKFLOW/GET_NOTIFICATION_COUNT',
    'WORKFLOW/SAGA_GET_NOTIFICATION_COUNT',
  ),
};
