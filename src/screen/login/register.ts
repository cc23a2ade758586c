import type { Screens, Workers } from '../../state/register';
import {
  placeholderResetSlice,
  placeholderScreen,
  placeholderSlice,
  placeholderWorker,
} from '../placeholders';
import { loginScreen } from './loginScreen';
import { profile } from './profile';

export const slices = {
  loginScreen,
  drawerMenu: placeholderSlice,
  profile,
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
