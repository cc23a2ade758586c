import { messagesReducer, messagesTypes } from '../../state/notificationCounts';
import type { Screens, Workers } from '../../state/register';
import { RESET_FACTORY } from '../../state/sliceReducer';
import { lazyWorker, stoppedBy, watchLatest } from '../../state/workers';
import { placeholderScreen, placeholderSlice } from '../placeholders';
import { conversations } from './conversations';

export const slices = {
  conversations,
  chatPage: placeholderSlice,
  addMessage: placeholderSlice,
  messages: messagesReducer,
};

const fetchNotificationCount = lazyWorker(
  () => import('../../state/notificationCountSagas'),
  'fetchNotificationCount',
);

export const workers = {
  *messages() {
    yield watchLatest(
      messagesTypes.SAGAS_NOTIFICATION_COUNT,
      stoppedBy([RESET_FACTORY], fetchNotificationCount),
    );
  },
} satisfies Workers;

export const screens = {
  addMessage: placeholderScreen('addMessage'),
  conversations: placeholderScreen('conversations'),
  chatePage: placeholderScreen('chatePage'),
} satisfies Screens;
