import type { Screens, Workers } from '../../state/register';
import {
  placeholderResetSlice,
  placeholderScreen,
  placeholderSlice,
  placeholderWorker,
} from '../placeholders';

export const slices = {
  loginScreen: placeholderSlice,
  drawerMenu: placeholderSlice,
  profile: placeholderResetSlice,
  user: placeholderResetSlice,
  faceDetection: placeholderSlice,
  registration: placeholderResetSlice,
};

export const workers = {
  profile: placeholderWorker,
  user: placeholderWorker,
  faceDetection: placeholderWorker,
  pushNotification: placeholderWorker,
  registration: placeholderWorker,
} satisfies Workers;

export const screens = {
  login: placeholderScreen('login'),
  register: placeholderScreen('register'),
  changePassword: placeholderScreen('changePassword'),
} satisfies Screens;
