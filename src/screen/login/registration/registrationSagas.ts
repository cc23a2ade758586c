import { put, race, take } from 'redux-saga/effects';
import type { Activation, ActivationSms } from '@/api/answers/registration';
import { BaseAPI } from '@/api/baseApi';
import { getVersion } from '@/api/baseUrl';
import { generateSecureHeaders } from '@/api/crypto';
import { requestLimitExceededClientStatusCode } from '@/api/rateLimit';
import type { Answer } from '@/api/rows';
import { resourcesI18n, type TextKey } from '@/i18n';
import { deviceModel } from '@/platform/device';
import { PHONE_CHANGED_HANDS } from '@/state/lifetime';
import { isPhoneOf } from '@/state/phoneOwner';
import { commonActions, showFailure } from '@/state/slices/common';
import { timerActions } from '@/state/slices/timer';
import { selectLacksConfigs, userActions } from '@/state/slices/user';
import { virtualCounterActions } from '@/state/slices/virtualCounter';
import { ask, read, reportFault } from '@/state/workers';
import { plainStorage, secureStorage } from '@/storage';
import {
  type CodeCheck,
  type CustomerData,
  registrationActions,
  registrationTypes,
  type SmsRequest,
} from './registrationSlice';
import { storageResetFactory } from './registrationStorage';

const { httpService } = new BaseAPI({ suffix: 'activation' });

/** `signed` are the values that the bank checks the request by. */
const signedPost = <Fields>(path: string, body: object, ...signed: (string | number | undefined)[]) =>
  httpService.post<Answer<Fields>>(path, body, {
    headers: generateSecureHeaders(signed.map((value) => value ?? '').join('#')),
  });

const RegistrationServiceProvider = {
  sendSms: (request: SmsRequest) => {
    const { nationalCode, mobileNumber, customerCode, enviroment, os } = request;
    const modelNumber = deviceModel();
    // The bank expects the Android app's name from every phone.
    const version = `KTA-${getVersion()}`;
    return signedPost<ActivationSms>(
      'sendsms2',
      { ...request, modelNumber },
      ...[nationalCode, mobileNumber, customerCode, version, modelNumber, enviroment, os],
    );
  },
  activate: (check: CodeCheck) => {
    const { ticket, nationalCode, mobileNumber, customerCode, activationCode } = check;
    return signedPost<Activation>(
      'validatesms2',
      check,
      ...[ticket, nationalCode, mobileNumber, customerCode, activationCode],
    );
  },
};

const showSuccess = (text: TextKey, duration: number) =>
  put(
    commonActions.setShowToast({
      message: resourcesI18n.t(text),
      duration,
      showToast: true,
      type: 'success',
    }),
  );

/**
 * Without the bank's settings no request may be sent: then the way out is to ask for them again. Gives whether the
 * phone has held the request back.
 */
function* showRejection({ status, message }: { status?: number; message?: string }, unanswered: TextKey) {
  const isTooMany = status === requestLimitExceededClientStatusCode;
  yield* showFailure(isTooMany ? message : resourcesI18n.t(unanswered));
  const lacksConfigs = yield* read(selectLacksConfigs);
  if (isTooMany && !message && lacksConfigs) yield put(userActions.getProjectConfigs());
  return isTooMany;
}

/** What it leads to is the next step, so it ends once the customer has left the one that began it. */
export const untilNextStep = <Action>(work: (action: Action) => Generator) =>
  function* run(action: Action) {
    yield race([work(action), take(registrationTypes.CHANGE_STEP)]);
  };

type SmsWish = ReturnType<typeof registrationActions.sendSms>;

export const sendSms = untilNextStep(function* ({ payload: { onRefused, ...request } }: SmsWish) {
  yield put(commonActions.setLoading(true));
  try {
    const answer = yield* ask(RegistrationServiceProvider.sendSms, request);
    const { isSuccessful, ticket, message, extendedMessage } = answer;
    if (isSuccessful) {
      yield put(timerActions.startTimer());
      yield put(registrationActions.setRegistrationWarningMessage(message ?? extendedMessage ?? ''));
      if (request.sendSms) {
        yield showSuccess('registration.activationCodeHasbeenSent', 2000);
        yield put(registrationActions.setActivationTicket(ticket));
        yield put(registrationActions.changeStep('VERIFY_BY_SMS'));
      } else {
        yield put(virtualCounterActions.setVCServicesTicket(ticket));
        yield put(registrationActions.changeStep('VERIFY_BY_FACE'));
      }
    } else {
      yield* showFailure(extendedMessage);
      onRefused?.();
    }
  } catch (failure) {
    reportFault(failure);
    if (yield* showRejection(failure as object, 'common.serverError')) onRefused?.();
  } finally {
    yield put(commonActions.setLoading(false));
  }
});

export function* checkCode({ payload }: ReturnType<typeof registrationActions.checkCode>) {
  const { callback, ...check } = payload;
  yield put(registrationActions.setLoading(true));
  try {
    const answer = yield* ask(RegistrationServiceProvider.activate, check);
    const { isSuccessful, activationTicket, extendedMessage } = answer;
    if (isSuccessful) {
      const { ticket, activationCode, ...customer } = check;
      yield put(registrationActions.completeActivation({ by: 'sms', customer, activationTicket, callback }));
      return;
    }
    yield* showFailure(extendedMessage);
  } catch (failure) {
    reportFault(failure);
    yield* showRejection(failure as object, 'common.codeMayBeSpent');
  }
  yield put(registrationActions.setLoading(false));
}

/** Gives the key of what to tell the customer if it fails, else the empty one. */
function* keepActivation(customer: CustomerData, activationTicket: string): Generator<unknown, TextKey> {
  const { nationalCode, customerCode, mobileNumber } = customer;
  try {
    if ((yield* ask(isPhoneOf, customer)) === false) {
      yield* ask(storageResetFactory);
      yield put({ type: PHONE_CHANGED_HANDS });
    }
    yield* ask(secureStorage.setItem, 'mobileNumber', mobileNumber);
    if (nationalCode) yield* ask(secureStorage.setItem, 'nationalCode', nationalCode);
    else yield* ask(secureStorage.setItem, 'customerCode', customerCode);
    // Last, since these two make the phone an activated one.
    yield* ask(secureStorage.setItem, 'activationTicket', activationTicket);
    yield* ask(plainStorage.setItem, 'activation', true);
    return '';
  } catch {
    return 'common.serverError';
  }
}

const endings = {
  sms: { success: 'registration.activationWasSuccessful', duration: 3000, noTicket: 'common.serverError' },
  face: { success: 'faceDetection.success', duration: 2000, noTicket: 'faceDetection.faceError' },
} as const;

export function* completeActivation({ payload }: ReturnType<typeof registrationActions.completeActivation>) {
  const { by, customer, activationTicket, callback } = payload;
  const { success, duration, noTicket } = endings[by];
  const failure = activationTicket ? yield* keepActivation(customer, activationTicket) : noTicket;
  yield put(registrationActions.setLoading(false));
  if (failure) {
    yield* showFailure(resourcesI18n.t(failure));
    return;
  }
  yield showSuccess(success, duration);
  yield put(registrationActions.setActivationTicket(''));
  if (by === 'sms') yield put(registrationActions.registerDevice());
  callback();
}
