import type { PasswordRules } from '@/api/answers/login';
import type { Configs } from '@/api/answers/settings';
import type { Outcome } from '@/domain/operation/perform';
import type { RootState } from '@/store';
import { actionCreator } from '../actionCreator';
import { createReduxConstant } from '../createReduxConstant';
import { sliceReducer } from '../sliceReducer';

const name = createReduxConstant('USER');

export const userTypes = {
  SET_LOADING: name('SET_LOADING'),
  SAGAS_SET_LOADING: name('SAGA_SET_LOADING'),
  RESET: name('RESET'),
  SHOW_ERROR: name('SHOW_ERROR'),
  RESET_STORE: name('RESET_STORE'),
  SET_CONFIGS: name('SET_CONFIGS'),
  SAGAS_CHECK_CLEAR_CACHED_FILES: name('SAGAS_CHECK_CLEAR_CACHE_FILES'),
  SAGAS_GET_LOGIN_CONFIG: name('SAGAS_GET_LOGIN_CONFIG'),
  SAGAS_CHANGE_PASSWORD: name('SAGAS_CHANGE_PASSWORD'),
  SET_NEW_PASS_ERROR: name('SET_NEW_PASS_ERROR'),
  SET_NEW_PASS_HAS_ERROR: name('SET_NEW_PASS_HAS_ERROR'),
  SET_PASSWORD_ERROR: name('SET_PASSWORD_ERROR'),
  SAGAS_SET_PASSWORD_ERROR: name('SAGA_SET_PASSWORD_ERROR'),
  SET_CURRENT_PASS_HAS_ERROR: name('SET_CURRENT_PASS_HAS_ERROR'),
  SAGAS_CHANGE_PASSWORD_SIDEBAR: name('SAGAS_CHANGE_PASSWORD_SIDEBAR'),
  CHANGE_PASSWORD_SIDEBAR: name('CHANGE_PASSWORD_SIDEBAR'),
  LOGIN: name('LOGIN'),
  SAGAS_LOGIN: name('SAGA_LOGIN'),
};

export type PasswordChange = {
  currentPassword: string;
  newPassword: string;
  confirmPassword: string;
  /** The bank demands the change before it lets the customer in. */
  isPassExpired: boolean;
  /** Gets what changes the password, unless the bank finds fault with either of them. */
  callback: (change?: () => Promise<Outcome>) => void;
  /** The bank has refused the current password. */
  onWrongPassword?: () => void;
};

export const userActions = {
  setLoading: actionCreator<boolean>(userTypes.SET_LOADING, userTypes.SAGAS_SET_LOADING),
  /** Loads the bank's settings before the login, and stores those that are read from the storage. */
  getProjectConfigs: actionCreator<void>(userTypes.SAGAS_CHECK_CLEAR_CACHED_FILES),
  /** Loads them for the customer who has logged in. */
  getLoginConfigs: actionCreator<void>(userTypes.SAGAS_GET_LOGIN_CONFIG),
  showError: actionCreator<boolean>(userTypes.SHOW_ERROR),
  setConfigs: actionCreator<Partial<Configs>>(userTypes.SET_CONFIGS),
  changePassword: actionCreator<unknown>(userTypes.SAGAS_CHANGE_PASSWORD),
  setNewPassError: actionCreator<PasswordRules['errors']>(userTypes.SET_NEW_PASS_ERROR),
  setNewPassHasError: actionCreator<boolean>(userTypes.SET_NEW_PASS_HAS_ERROR),
  setAllPasswordError: actionCreator<PasswordRules['errors']>(
    userTypes.SET_PASSWORD_ERROR,
    userTypes.SAGAS_SET_PASSWORD_ERROR,
  ),
  setCurrentPassHasError: actionCreator<boolean>(userTypes.SET_CURRENT_PASS_HAS_ERROR),
  /** With `{ sagas: true }` the bank is asked to change the password; without, the result is stored. */
  changePasswordSidebar: actionCreator<boolean | PasswordChange>(
    userTypes.CHANGE_PASSWORD_SIDEBAR,
    userTypes.SAGAS_CHANGE_PASSWORD_SIDEBAR,
  ),
  login: actionCreator<{ username: string; password?: string }>(userTypes.LOGIN, userTypes.SAGAS_LOGIN),
};

const initialState = {
  /** Who logged in last, as typed. */
  username: '',
  loading: false,
  showError: false,
  /** The bank's settings for the app; empty until it has answered. */
  configs: {} as Partial<Configs>,
  /** The rules that the new password breaks. */
  newPassError: [] as PasswordRules['errors'],
  newPassHasError: false,
  allPasswordErrors: [] as PasswordRules['errors'],
  currentPassHasError: false,
  isPasswordChanged: false,
};

export const userReducer = sliceReducer(
  initialState,
  {
    [userTypes.LOGIN]: (_, { username }: { username: string }) => ({ username }),
    [userTypes.SET_LOADING]: 'loading',
    [userTypes.SHOW_ERROR]: 'showError',
    [userTypes.SET_CONFIGS]: 'configs',
    [userTypes.SET_NEW_PASS_ERROR]: 'newPassError',
    [userTypes.SET_NEW_PASS_HAS_ERROR]: 'newPassHasError',
    [userTypes.SET_PASSWORD_ERROR]: 'allPasswordErrors',
    [userTypes.SET_CURRENT_PASS_HAS_ERROR]: 'currentPassHasError',
    [userTypes.CHANGE_PASSWORD_SIDEBAR]: 'isPasswordChanged',
    [userTypes.RESET_STORE]: () => initialState,
  },
  { lasts: 'login' },
);

/** Whether the bank's settings are neither there nor on their way. */
export const selectLacksConfigs = ({ user }: RootState) =>
  !user.loading && Object.keys(user.configs).length === 0;
