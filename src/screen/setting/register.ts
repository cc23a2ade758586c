/*
 * Registers the slices, the worker and the screens of the settings area. Screens and the saga are
 * behind `import()`, so their code loads on first use.
 */
import type { Screens, Workers } from '@/state/register';
import { lazyWorker, watchLatest } from '@/state/workers';
import { cardAccountManagement, managementTypes } from './management/cardAccountManagementSlice';
import { setting } from './settingSlice';

export const slices = {
  setting,
  cardAccountManagement,
};

export const workers = {
  *cardAccountManagement() {
    // The export is named by a string, so renaming the saga must be followed here.
    yield watchLatest(
      managementTypes.SAGAS_UPDATE_PRIORITY,
      lazyWorker(() => import('./management/sagas'), 'updatePriority'),
    );
  },
} satisfies Workers;

/**
 * The keys are the names that pages navigate by, as in `navigate('checkAccountPassword')`.
 */
export const screens = {
  profilePage: () => import('./ProfilePage'),
  checkAccountPassword: () => import('./security/CheckAccountPassword'),
  about: () => import('./About'),
  management: () => import('./management/Management'),
  helpScreen: () => import('./help/HelpScreen'),
  changePasswordScreen: () => import('./UserPasswordChange'),
  changeCardPin: () => import('./security/ChangeCardPIN'),
  activeFingerprintScreen: () => import('./ActiveFingerPrint'),
  otherServices: () => import('./OtherServices'),
  settings: () => import('./Setting'),
} satisfies Screens;
