import { keptId } from './keptId';
import type { PushMessage } from './push';

/** A browser gets a token, so that the phone's registration runs here too, but no messages. */
export const push = {
  getPermission: async () => 1,
  requestPermission: async () => 1,
  getToken: () => keptId('browserPushToken'),
  onMessage: (_listener: (message: PushMessage) => void) => () => {},
};
