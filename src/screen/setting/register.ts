import type { Screens, Workers } from '../../state/register';
import { placeholderScreen, placeholderSlice, placeholderWorker } from '../placeholders';

export const slices = {
  setting: placeholderSlice,
  cardAccountManagement: placeholderSlice,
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
