/*
 * Gathers what the login pages add to the app: slices of state, workers and screens. Each worker
 * generator ties action types to sagas, which are named by their export and reached through a
 * loader, so that their code is imported when needed. The choice between `watchLatest` and
 * `watchEvery` decides whether a repeated action stops the run before it, and `lasts` is given for
 * each watcher as `login` or `app`.
 */
import type { Screens, Workers } from '@/state/register';
import { drawerMenuReducer } from '@/state/slices/drawerMenu';
import { profileReducer, profileTypes } from '@/state/slices/profile';
import { userReducer, userTypes } from '@/state/slices/user';
import { lazyWorker, watchEvery, watchLatest } from '@/state/workers';
import LoginScreen from './LoginScreen';
import { loginScreen } from './loginScreenSlice';
import { faceDetectionReducer, faceDetectionTypes } from './registration/faceDetectionSlice';
import { registrationReducer, registrationTypes } from './registration/registrationSlice';
import { readUserAhead } from './useLoginStart';

/**
 * Selectors find the state under these keys, as in `({ registration }) => registration.step`, so a
 * renamed key has to be renamed there too.
 */
export const slices = {
  loginScreen,
  drawerMenu: drawerMenuReducer,
  profile: profileReducer,
  user: userReducer,
  faceDetection: faceDetectionReducer,
  registration: registrationReducer,
};

/**
 * Calling a loader again is cheap, since a module is evaluated once and then shared. Both profile
 * workers get the same one.
 */
const loadProfile = () => import('./profileSagas');
const loadConfigs = () => import('./configs');
const loadRegistration = () => import('./registration/registrationSagas');
const loadPushNotification = () => import('./registration/pushNotification');

export const workers = {
  *profile() {
    // A newer load takes the place of one still running, so that two answers don't compete for the
    // same profile.
    yield watchLatest(profileTypes.SAGAS_GET_USER_PROFILE, lazyWorker(loadProfile, 'fetchUserProfile'), {
      lasts: 'login',
    });
    // When two profiles are chosen in quick succession, the later choice counts.
    yield watchLatest(
      profileTypes.SAGAS_SET_CURRENT_CUSTOMER_PROFILE,
      lazyWorker(loadProfile, 'setCurrentCustomerAndGetDependedItems'),
      { lasts: 'login' },
    );
  },
  *user() {
    yield watchLatest(
      userTypes.SAGAS_CHECK_CLEAR_CACHED_FILES,
      lazyWorker(loadConfigs, 'checkClearCacheFilesAndSmsTimeInterval'),
      { lasts: 'app' },
    );
    // Each tab asks while the settings are missing: that must not stop an answer on its way.
    yield watchEvery(userTypes.SAGAS_GET_LOGIN_CONFIG, lazyWorker(loadConfigs, 'getAppConfig'), {
      lasts: 'login',
    });
    // A repeated request starts the check afresh. A change already being sent is a plain promise
    // outside the saga, so it isn't stopped here.
    yield watchLatest(
      userTypes.SAGAS_CHANGE_PASSWORD_SIDEBAR,
      lazyWorker(() => import('./passwordSagas'), 'changePasswordSidebar'),
      { lasts: 'login' },
    );
  },
  *faceDetection() {
    yield watchLatest(
      faceDetectionTypes.SAGAS_REGISTER_FACE_DETECTION,
      lazyWorker(() => import('./registration/faceDetectionSagas'), 'fetchRegister'),
      { lasts: 'login' },
    );
  },
  *pushNotification() {
    yield watchLatest(
      registrationTypes.SAGAS_REGISTER_DEVICE,
      lazyWorker(loadPushNotification, 'registerDevice'),
      { lasts: 'app' },
    );
  },
  *registration() {
    yield watchLatest(registrationTypes.SAGAS_SEND_SMS, lazyWorker(loadRegistration, 'sendSms'), {
      lasts: 'login',
    });
    // Only the check of the code entered last goes on.
    yield watchLatest(registrationTypes.SAGAS_CHECK_CODE, lazyWorker(loadRegistration, 'checkCode'), {
      lasts: 'login',
    });
    // The bank has spent the code by then: another check must not stop this half-way.
    yield watchEvery(
      registrationTypes.SAGAS_COMPLETE_ACTIVATION,
      lazyWorker(loadRegistration, 'completeActivation'),
      { lasts: 'app' },
    );
  },
} satisfies Workers;

export const screens = {
  // The first page of all is part of the start.
  login: async () => {
    // Awaited before the component is handed over, so the login page is first drawn after this
    // reading has ended.
    await readUserAhead();
    return { default: LoginScreen };
  },
  // Unlike the login page, which is imported at the top, these two are fetched when their loader
  // is called.
  register: () => import('./registration/Registration'),
  changePassword: () => import('./ChangePassword'),
} satisfies Screens;
