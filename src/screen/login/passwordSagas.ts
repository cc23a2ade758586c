/*
 * Changes the customer's password in two stages. The saga `changePasswordSidebar` clears old
 * errors, lets the bank check both passwords and hands the page's callback a function, or
 * undefined if something is wrong. Calling that function sends the change through `perform` and
 * then brings the stored login into line with the outcome. It runs outside the saga, so it carries
 * the username and the converted passwords with it.
 */
import { Keyboard } from 'react-native';
import { put } from 'redux-saga/effects';
import type { PasswordRules } from '@/api/answers/login';
import { bankApi } from '@/api/bankApi';
import { MD5 } from '@/api/crypto';
import { convertNumberToEnglish } from '@/bank/digits';
import { perform } from '@/domain/operation/perform';
import { answerOrAlert, askBank, extendedMessageOf, shortReasonOf, textOf } from '@/state/askBank';
import { selectUsername } from '@/state/selectors';
import { showFailure } from '@/state/slices/common';
import { type PasswordChange, userActions } from '@/state/slices/user';
import { soon } from '@/state/soon';
import { ask, read } from '@/state/workers';
import { secureStorage } from '@/storage';
import { type Credentials, isStoredUser, storeLogin } from './storedLogin';

type Rules = PasswordRules['errors'];

const PasswordRecoveryServiceProvider = {
  GetAllPasswordErrors: () => soon(askBank(() => bankApi.getPasswordRules())),
};

const UserPasswordServiceProvider = {
  changePassword: (oldPassword: string, newPassword: string, isPassExpired: boolean) =>
    bankApi.changeUserPassword({ oldPassword: MD5(oldPassword), newPassword, isPassExpired }),
};

/** What to tell of the broken rules. */
export const generatePasswordErrorMessages = (keys: string[], rules?: Rules) =>
  keys.flatMap((key) => {
    // A key without a rule gives no text. An empty result therefore means that nothing is broken
    // or that the texts are missing.
    const rule = rules?.find((one) => one.key === key);
    // The rule's own text comes first, then its parts: a rule with two `subErrors` gives three
    // lines.
    return rule ? [rule, ...(rule.subErrors ?? [])].map(({ errorMessage }) => errorMessage) : [];
  });

/**
 * Sets the list and its flag together so that they agree; an empty list clears both.
 */
function* noteBrokenRules(rules: Rules) {
  yield put(userActions.setNewPassError(rules));
  yield put(userActions.setNewPassHasError(rules.length > 0));
}

/** The fingerprint logs in with what the phone keeps, so that has to follow, also after a logout in between. */
async function sendChange(login: Credentials, oldPassword: string, isPassExpired: boolean) {
  // Read before the request goes out, to tell afterwards whether the phone still keeps the same
  // user's login.
  const formerUser: string = await secureStorage.getItem('username');
  const outcome = await perform({
    type: 'password',
    name: 'userPassword.changePassword',
    unknownText: 'userPassword.outcomeUnknown',
    acceptedText: 'userPassword.successfulChangePassword',
    refusedText: 'userPassword.notChanged',
    send: () => UserPasswordServiceProvider.changePassword(oldPassword, login.password, isPassExpired),
    refusalText: extendedMessageOf,
  });
  // Asked only after the answer, because the stored user may have changed during the request.
  const isTheirs = await isStoredUser(login.username);
  // A login with an expired password has stored nothing. Somebody else may have logged in by then.
  const isNew = isPassExpired && (await isStoredUser(formerUser));
  // If `expired` changes the password while the phone keeps `direct` before and after, `isNew`
  // holds and the new login replaces that of `direct`. If `company` has logged in meanwhile,
  // neither condition holds and its login stays.
  if (outcome.end === 'done' && (isTheirs || isNew)) await storeLogin(login);
  // Either password may be valid now, so neither is kept. The username stays.
  if (outcome.end === 'unknown' && isTheirs) await secureStorage.removeItem('password').catch(() => {});
  return outcome;
}

/** Asks the bank about both passwords. If it finds no fault, there is a way to change them. */
function* check({ isPassExpired, ...typed }: PasswordChange) {
  // The login sends ASCII digits too.
  const currentPassword = convertNumberToEnglish(typed.currentPassword);
  // Converted once, ahead of the checks, so that the password judged by the bank is the very one
  // sent and stored later.
  const newPassword = convertNumberToEnglish(typed.newPassword);
  const username = yield* read(selectUsername);

  // Without their texts the bank still judges the new password.
  const told = yield* ask(PasswordRecoveryServiceProvider.GetAllPasswordErrors);
  // A refusal can carry the texts as well. Without any, the list is empty and the check goes on.
  const rules = (told?.said ?? told?.refusal)?.errors ?? [];
  yield put(userActions.setAllPasswordError(rules));

  const checked = yield* ask(() =>
    askBank(() => bankApi.chackUserPasswrod(MD5(currentPassword)), shortReasonOf),
  );
  if (!checked.said) {
    // Only an answer from the bank can mean a wrong password. After a lost connection the page is
    // shown the failure alone.
    if (checked.refusal) typed.onWrongPassword?.();
    return void (yield* showFailure(checked.failure));
  }
  const broken = yield* answerOrAlert(() => bankApi.getPasswordErrors(username, newPassword), shortReasonOf);
  if (!broken) return undefined;

  const keys = broken.errorKeys ?? [];
  // Stops only for broken rules that can be explained. With the key `length` but no rules loaded
  // there is no text, so the change is still handed over and the bank decides on it.
  if (generatePasswordErrorMessages(keys, rules).length) {
    yield* noteBrokenRules(rules.filter(({ key }) => keys.includes(key)));
    return undefined;
  }
  const login = { username: yield* read(({ user }) => user.username), password: newPassword };
  return () => sendChange(login, currentPassword, isPassExpired);
}

export function* changePasswordSidebar({ payload }: { payload: PasswordChange }) {
  Keyboard.dismiss();
  yield* noteBrokenRules([]);
  let change: Parameters<typeof payload.callback>[0];
  try {
    change = yield* check(payload);
  } catch (failure) {
    yield* showFailure(textOf(failure));
  }
  // Reached after a failure too, with `change` still undefined, so that the page learns of the end
  // in either case.
  payload.callback(change);
}
