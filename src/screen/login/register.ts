import { drawerMenuReducer } from '../../state/drawerMenu';
import { profileReducer, profileTypes } from '../../state/profile';
import type { Screens, Workers } from '../../state/register';
import { RESET_FACTORY } from '../../state/sliceReducer';
import { userReducer, userTypes } from '../../state/user';
import { lazyWorker, stoppedBy, watchEvery, watchLatest } from '../../state/workers';
import { faceDetectionReducer, faceDetectionTypes } from './faceDetection';
import { loginScreen } from './loginScreen';
import { registrationReducer, registrationTypes } from './registration';

export const slices = {
  loginScreen,
  drawerMenu: drawerMenuReducer,
  profile: profileReducer,
  user: userReducer,
  faceDetection: faceDetectionReducer,
  registration: registrationReducer,
};

const loadProfile = () => import('./profileSagas');
const loadConfigs = () => import('./configs');
const loadRegistration = () => import('./registrationSagas');
const loadPushNotification = () => import('./pushNotification');

const untilLogout = (worker: ReturnType<typeof lazyWorker>) => stoppedBy([RESET_FACTORY], worker);

export const workers = {
  *profile() {
    yield watchLatest(
      profileTypes.SAGAS_GET_USER_PROFILE,
      untilLogout(lazyWorker(loadProfile, 'fetchUserProfile')),
    );
    yield watchLatest(
      profileTypes.SAGAS_SET_CURRENT_CUSTOMER_PROFILE,
      untilLogout(lazyWorker(loadProfile, 'setCurrentCustomerAndGetDependedItems')),
    );
  },
  *user() {
    yield watchLatest(
      userTypes.SAGAS_CHECK_CLEAR_CACHED_FILES,
      lazyWorker(loadConfigs, 'checkClearCacheFilesAndSmsTimeInterval'),
    );
    yield watchLatest(userTypes.SAGAS_GET_LOGIN_CONFIG, untilLogout(lazyWorker(loadConfigs, 'getAppConfig')));
    yield watchLatest(
      userTypes.SAGAS_CHANGE_PASSWORD_SIDEBAR,
      lazyWorker(() => import('./passwordSagas'), 'changePasswordSidebar'),
    );
  },
  *faceDetection() {
    yield watchLatest(
      faceDetectionTypes.SAGAS_REGISTER_FACE_DETECTION,
      lazyWorker(() => import('./faceDetectionSagas'), 'fetchRegister'),
    );
  },
  *pushNotification() {
    yield watchLatest(
      registrationTypes.SAGAS_REGISTER_DEVICE,
      lazyWorker(loadPushNotification, 'registerDevice'),
    );
  },
  *registration() {
    yield watchLatest(registrationTypes.SAGAS_SEND_SMS, lazyWorker(loadRegistration, 'sendSms'));
    yield watchLatest(registrationTypes.SAGAS_CHECK_CODE, lazyWorker(loadRegistration, 'checkCode'));
    // The bank has spent the code by then: another check must not stop this half-way.
    yield watchEvery(
      registrationTypes.SAGAS_COMPLETE_ACTIVATION,
      lazyWorker(loadRegistration, 'completeActivation'),
    );
  },
} satisfies Workers;

export const screens = {
  login: () => import('./LoginScreen'),
  register: () => import('./registration/Registration'),
  changePassword: () => import('./ChangePassword'),
} satisfies Screens;
