import { call, delay, put, select } from 'redux-saga/effects';
import type { BrokenPasswordRules, PasswordRules } from '../../api/answers/login';
import { appSignal } from '../../api/appSignal';
import { bankApi } from '../../api/bankApi';
import { MD5 } from '../../api/crypto';
import type { Answer, Envelope } from '../../api/rows';
import { convertNumberToEnglish } from '../../bank/digits';
import { resourcesI18n } from '../../i18n';
import { dismissKeyboard } from '../../platform/keyboard';
import { commonActions, showFailure, type Toast } from '../../state/slices/common';
import { type PasswordChange, userActions } from '../../state/slices/user';
import { secureStorage } from '../../storage';
import type { RootState } from '../../store';

type Rules = PasswordRules['errors'];

export const PasswordRecoveryServiceProvider = {
  GetAllPasswordErrors: async () => {
    const url = `PasswordRecovery/GetAllPasswordErrors?lang=${resourcesI18n.language}`;
    return (await bankApi.call<Answer<PasswordRules>>({ method: 'get', url })).data;
  },
};

export const UserPasswordServiceProvider = {
  checkCurrentUserPassword: async (password: string) => (await bankApi.chackUserPasswrod(MD5(password))).data,
  GetPasswordErrors: async (username: string, password: string) =>
    (await bankApi.getPasswordErrors(username, password)).data,
  changePassword: async (oldPassword: string, newPassword: string, isPassExpired: boolean) =>
    (await bankApi.changeUserPassword({ oldPassword: MD5(oldPassword), newPassword, isPassExpired })).data,
};

/** What to tell of the broken rules. */
export const generatePasswordErrorMessages = (keys: string[], rules?: Rules) =>
  keys.flatMap((key) => {
    const rule = rules?.find((one) => one.key === key);
    return rule ? [rule, ...rule.subErrors].map(({ errorMessage }) => errorMessage) : [];
  });

function* noteBrokenRules(rules: Rules) {
  yield put(userActions.setNewPassError(rules));
  yield put(userActions.setNewPassHasError(rules.length > 0));
}

const showToast = (type: Toast['type'], message: string) =>
  put(commonActions.setShowToast({ message, type, duration: 2000, showToast: true }));

/** Whoever is known by then: before the login is complete no profile is there. */
const selectUsername = ({ profile, user }: RootState) => profile.currentCustomer.username || user.username;

function* change({ isPassExpired, callback, ...typed }: PasswordChange) {
  // The login sends ASCII digits too.
  const currentPassword = convertNumberToEnglish(typed.currentPassword);
  const newPassword = convertNumberToEnglish(typed.newPassword);
  const username: string = yield select(selectUsername);

  const catalogue: Partial<PasswordRules> = yield call(PasswordRecoveryServiceProvider.GetAllPasswordErrors);
  const rules = catalogue.errors ?? [];
  yield put(userActions.setAllPasswordError(rules));

  const { checkCurrentUserPassword, GetPasswordErrors, changePassword } = UserPasswordServiceProvider;
  const check: Envelope = yield call(checkCurrentUserPassword, currentPassword);
  if (!check.isSuccessful) {
    yield* showFailure(check.message);
    return;
  }

  const broken: Answer<BrokenPasswordRules> = yield call(GetPasswordErrors, username, newPassword);
  if (!broken.isSuccessful) {
    yield* showFailure(broken.message);
    return;
  }
  const keys = broken.errorKeys ?? [];
  if (generatePasswordErrorMessages(keys, rules).length) {
    yield* noteBrokenRules(rules.filter(({ key }) => keys.includes(key)));
    return;
  }

  const changed: Envelope = yield call(changePassword, currentPassword, newPassword, isPassExpired);
  if (!changed.isSuccessful) {
    yield showToast('error', changed.extendedMessage ?? '');
    return;
  }

  yield put(userActions.changePasswordSidebar(true));
  yield showToast('success', resourcesI18n.t('userPassword.successfulChangePassword'));
  // Hold at once. That the phone may fail to keep them must not stop the logout.
  secureStorage.setItem('password', newPassword).catch(() => {});
  yield delay(1000);
  appSignal.dispatch('LOGOUT');
  if (isPassExpired) {
    secureStorage.setItem('username', convertNumberToEnglish(username)).catch(() => {});
    callback();
  }
}

export function* changePasswordSidebar({ payload }: { payload: PasswordChange }) {
  dismissKeyboard();
  yield put(userActions.setLoading(true));
  yield* noteBrokenRules([]);
  try {
    yield* change(payload);
  } catch {}
  yield put(userActions.setLoading(false));
}
