import * as Notifications from 'expo-notifications';
import { os } from './os';

/** Notices of the phone that the app itself shows, once it listens to the messages of `push`. */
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
    const { channelId, ...content } = notice;
    await Notifications.scheduleNotificationAsync({
      content,
      trigger: os === 'android' ? { channelId } : null,
    });
  },
};
