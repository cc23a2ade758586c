import { reloadAppAsync } from 'expo';
import { BackHandler } from 'react-native';
import { os } from './os';

/** Ends the app. iOS lets no app do that: there it starts anew, with nothing left of what was open. */
export const exitApp = () => {
  if (os === 'android') BackHandler.exitApp();
  else reloadAppAsync();
};
