/*
 * Checks that a message arriving in front is shown either by the app or by the phone, not by both.
 * The mocks catch the handler and the listener that `push.onMessage` registers, and each case
 * gives both the same notification.
 */
import * as Notifications from 'expo-notifications';
import { push } from './push';

jest.mock('expo-notifications', () => ({
  setNotificationHandler: jest.fn(),
  addNotificationReceivedListener: jest.fn(),
}));

const message = (imageUrl: string | null) => ({
  type: 'push',
  remoteMessage: { notification: { imageUrl } },
});

test.each([
  ['a message', message(null), 'app'],
  ['a message with a picture', message('https://bank.test/a.png'), 'phone'],
  ['a notice of the app', { channelId: 'bank' }, 'phone'],
])('%s is shown once', async (_, trigger, shownBy) => {
  const byApp = jest.fn();
  push.onMessage(byApp);
  const notification = { request: { content: { title: 'Bank', body: null }, trigger } } as never;
  // Earlier cases have registered theirs on the same mocks, so the last call is this case's own.
  const [handler] = jest.mocked(Notifications.setNotificationHandler).mock.lastCall ?? [];
  const [receive] = jest.mocked(Notifications.addNotificationReceivedListener).mock.lastCall ?? [];
  receive?.(notification);
  expect(await handler?.handleNotification(notification)).toMatchObject({
    shouldShowBanner: shownBy === 'phone',
  });
  // The null body must reach the app as an empty text.
  expect(byApp.mock.calls).toEqual(shownBy === 'app' ? [[{ title: 'Bank', body: '' }]] : []);
});
