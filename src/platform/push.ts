import * as Notifications from 'expo-notifications';

export type PushMessage = { title: string; body: string };

/**
 * Whether it is a message of the bank that the app shows by a notice of its own. These notices hold no
 * picture, so the phone itself shows a message that brings one.
 */
const isForApp = (trigger: Notifications.NotificationTrigger) =>
  trigger !== null &&
  'type' in trigger &&
  trigger.type === 'push' &&
  !('remoteMessage' in trigger && trigger.remoteMessage?.notification?.imageUrl);

const asNumber = ({ granted }: { granted: boolean }) => (granted ? 1 : 0);

/** Push messages of the bank. */
export const push = {
  /** 1 when the customer has allowed messages; 0 when not, or not asked yet. */
  getPermission: async (): Promise<number> => asNumber(await Notifications.getPermissionsAsync()),
  requestPermission: async (): Promise<number> => asNumber(await Notifications.requestPermissionsAsync()),
  getToken: async (): Promise<string> => (await Notifications.getDevicePushTokenAsync()).data,

  /** Hears the messages that arrive while the app is in front and that it has to show. */
  onMessage(listener: (message: PushMessage) => void): () => void {
    // While the app is in front, the phone shows a notice only if the app agrees.
    Notifications.setNotificationHandler({
      handleNotification: async ({ request: { trigger } }) => {
        const isShown = !isForApp(trigger);
        return {
          shouldShowBanner: isShown,
          shouldShowList: isShown,
          shouldPlaySound: isShown,
          shouldSetBadge: false,
        };
      },
    });
    const subscription = Notifications.addNotificationReceivedListener(
      ({ request: { content, trigger } }) => {
        const { title, body } = content;
        if (isForApp(trigger) && (title || body)) listener({ title: title ?? '', body: body ?? '' });
      },
    );
    return () => subscription.remove();
  },
};
