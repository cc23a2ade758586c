/*
 * Gathers what the chat adds to the app: its reducers, its worker and its screens, each under the
 * name by which the rest of the app finds it. Screens are functions around `import()`, so the
 * module of a screen isn't loaded before its function is called.
 */
import type { Screens, Workers } from '@/state/register';
import { messagesReducer, messagesTypes } from '@/state/slices/notificationCounts';
import { lazyWorker, watchLatest } from '@/state/workers';
import { addMessage } from './addMessageSlice';
import { chatPage } from './chatPageSlice';
import { conversations } from './conversationsSlice';

export const slices = {
  conversations,
  chatPage,
  addMessage,
  messages: messagesReducer,
};

const fetchNotificationCount = lazyWorker(
  () => import('@/state/slices/notificationCountSagas'),
  'fetchNotificationCount',
);

export const workers = {
  *messages() {
    yield watchLatest(messagesTypes.SAGAS_NOTIFICATION_COUNT, fetchNotificationCount, { lasts: 'login' });
  },
} satisfies Workers;

export const screens = {
  addMessage: () => import('./AddMessageScreen'),
  conversations: () => import('./ConversationsListScreen'),
  // The key is spelled as in the `PageProps` of `useChatPage`, so both have to change together.
  chatePage: () => import('./ChatPageScreen'),
} satisfies Screens;
