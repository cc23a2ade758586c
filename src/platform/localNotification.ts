import * as Notifications from 'expo-notifications';
import { os } from './os';
import { isPush } from './push';

/** While the app is in front, the phone shows a notice only if the app agrees. */
const showOwnNotices = () =>
  Notifications.setNotificationHandler({
    handleNotification: async ({ request: { trigger } }) => {
      const isOwn = !isPush(trigger);
      return {
        shouldShowBanner: isOwn,
        shouldShowList: isOwn,
        shouldPlaySound: isOwn,
        shouldSetBadge: false,
      };
    },
  });

/** Notices of the phone that the app itself shows. */
export const localNotification = {
  /** Gives the channel's id. Only Android sorts notices by channels. */
  async createChannel(id: string, name: string): Promise<string> {
    await Notifications.setNotificationChannelAsync(id, {
      name,
      importance: Notifications.AndroidImportance.HIGH,
    });
    return id;
  },

  async display(notice: { title: string; body: string; channelId: string }): Promise<void> {
    showOwnNotices();
    const { channelId, ...content } = notice;
    await Notifications.scheduleNotificationAsync({
      content,
      trigger: os === 'android' ? { channelId } : null,
    });
  },
};
