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
  profilePage: placeholderScreen('profilePage'),
  checkAccountPassword: placeholderScreen('checkAccountPassword'),
  about: placeholderScreen('about'),
  management: placeholderScreen('management'),
  helpScreen: placeholderScreen('helpScreen'),
  changePasswordScreen: () => import('./UserPasswordChange'),
  changeCardPin: placeholderScreen('changeCardPin'),
  activeFingerprintScreen: () => import('./ActiveFingerPrint'),
  otherServices: placeholderScreen('otherServices'),
  settings: placeholderScreen('settings'),
} satisfies Screens;
