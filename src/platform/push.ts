import * as Notifications from 'expo-notifications';

export type PushMessage = { title: string; body: string };

/** Whether a notice came from the bank; the app's own notices have other triggers. */
export const isPush = (trigger: Notifications.NotificationTrigger) =>
  trigger !== null && 'type' in trigger && trigger.type === 'push';

const asNumber = ({ granted }: { granted: boolean }) => (granted ? 1 : 0);

/** Push messages of the bank. */
export const push = {
  /** 1 when the customer has allowed messages; 0 when not, or not asked yet. */
  getPermission: async (): Promise<number> => asNumber(await Notifications.getPermissionsAsync()),
  requestPermission: async (): Promise<number> => asNumber(await Notifications.requestPermissionsAsync()),
  getToken: async (): Promise<string> => (await Notifications.getDevicePushTokenAsync()).data,

  /** Hears the messages that arrive while the app is in front and have something to show. */
  onMessage(listener: (message: PushMessage) => void): () => void {
    const subscription = Notifications.addNotificationReceivedListener(
      ({ request: { content, trigger } }) => {
        const { title, body } = content;
        if (isPush(trigger) && (title || body)) listener({ title: title ?? '', body: body ?? '' });
      },
    );
    return () => subscription.remove();
  },
};
