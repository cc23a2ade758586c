import { Keyboard } from 'react-native';
import { delay, put } from 'redux-saga/effects';
import type { PasswordRules } from '@/api/answers/login';
import { appSignal } from '@/api/appSignal';
import { bankApi } from '@/api/bankApi';
import { MD5 } from '@/api/crypto';
import { convertNumberToEnglish } from '@/bank/digits';
import { resourcesI18n } from '@/i18n';
import { answerOrAlert, shortReasonOf, textOf } from '@/state/askBank';
import { commonActions, showFailure, type Toast } from '@/state/slices/common';
import { type PasswordChange, userActions } from '@/state/slices/user';
import { ask, read, reportFault } from '@/state/workers';
import type { RootState } from '@/store';
import { type Credentials, isStoredUser, storeLogin } from './storedLogin';

type Rules = PasswordRules['errors'];

const PasswordRecoveryServiceProvider = {
  GetAllPasswordErrors: async () => (await bankApi.getPasswordRules()).data,
};

const UserPasswordServiceProvider = {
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

/** No part of the saga, which stops at a logout: the fingerprint needs the new password all the same. */
async function sendChange(login: Credentials, oldPassword: string, isPassExpired: boolean) {
  const answer = await UserPasswordServiceProvider.changePassword(oldPassword, login.password, isPassExpired);
  if (answer?.isSuccessful && (await isStoredUser(login.username))) await storeLogin(login);
  return answer;
}

function* change({ isPassExpired, callback, ...typed }: PasswordChange) {
  // The login sends ASCII digits too.
  const currentPassword = convertNumberToEnglish(typed.currentPassword);
  const newPassword = convertNumberToEnglish(typed.newPassword);
  const username = yield* read(selectUsername);

  const catalogue = yield* ask(PasswordRecoveryServiceProvider.GetAllPasswordErrors);
  const rules = catalogue.errors ?? [];
  yield put(userActions.setAllPasswordError(rules));

  const isRight = yield* answerOrAlert(() => bankApi.chackUserPasswrod(MD5(currentPassword)), shortReasonOf);
  const broken =
    isRight && (yield* answerOrAlert(() => bankApi.getPasswordErrors(username, newPassword), shortReasonOf));
  if (!broken) return;

  const keys = broken.errorKeys ?? [];
  if (generatePasswordErrorMessages(keys, rules).length) {
    yield* noteBrokenRules(rules.filter(({ key }) => keys.includes(key)));
    return;
  }

  const login = { username: yield* read(({ user }) => user.username), password: newPassword };
  const changed = yield* ask(() => sendChange(login, currentPassword, isPassExpired).catch(reportFault));
  if (typeof changed?.isSuccessful !== 'boolean') {
    yield put(userActions.setOutcomeUnknown(true));
    return;
  }
  if (!changed.isSuccessful) {
    yield showToast('error', changed.extendedMessage || resourcesI18n.t('main.OPFailed'));
    return;
  }

  yield put(userActions.changePasswordSidebar(true));
  yield showToast('success', resourcesI18n.t('userPassword.successfulChangePassword'));
  // A login with an expired password has stored nothing.
  if (isPassExpired) yield* ask(storeLogin, login);
  yield delay(1000);
  // In one step, since the logout stops this saga.
  yield* ask(() => {
    appSignal.dispatch('LOGOUT');
    if (isPassExpired) callback();
  });
}

export function* changePasswordSidebar({ payload }: { payload: PasswordChange }) {
  Keyboard.dismiss();
  yield put(userActions.setLoading(true));
  yield* noteBrokenRules([]);
  try {
    yield* change(payload);
  } catch (failure) {
    yield* showFailure(textOf(failure));
  }
  yield put(userActions.setLoading(false));
}
