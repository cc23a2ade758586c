/** A browser shows none. */
export const localNotification = {
  createChannel: async (id: string, _name: string) => id,
  display: async (_notice: { title: string; body: string; channelId: string }) => {},
};
