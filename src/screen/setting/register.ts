import type { Screens, Workers } from '../../state/register';
import {
  placeholderResetSlice,
  placeholderScreen,
  placeholderSlice,
  placeholderWorker,
} from '../placeholders';

export const slices = {
  setting: placeholderSlice,
  cardAccountManagement: placeholderResetSlice,
};

export const workers = {
  cardAccountManagement: placeholderWorker,
} satisfies Workers;

export const screens = {
  profilePage: placeholderScreen,
  checkAccountPassword: placeholderScreen,
  about: placeholderScreen,
  management: placeholderScreen,
  helpScreen: placeholderScreen,
  changePasswordScreen: () => import('./UserPasswordChange'),
  changeCardPin: placeholderScreen,
  activeFingerprintScreen: () => import('./ActiveFingerPrint'),
  otherServices: placeholderScreen,
  settings: placeholderScreen,
} satisfies Screens;
