/*
 * Opens a case for identification by face and starts the film if the bank agrees. The ticket in
 * the virtualCounter state goes out with the request and is replaced by the one in the answer. A
 * refusal or a wish for the serial ends in an alert, and a change of step ends the work early.
 */
import { put } from 'redux-saga/effects';
import type { FaceRegistration } from '@/api/answers/registration';
import { BaseAPI } from '@/api/baseApi';
import type { Answer } from '@/api/rows';
import { resourcesI18n } from '@/i18n';
import { liveness } from '@/platform/liveness';
import { showFailure } from '@/state/slices/common';
import { virtualCounterActions } from '@/state/slices/virtualCounter';
import { ask, read, reportFault } from '@/state/workers';
import { faceDetectionActions } from './faceDetectionSlice';
import { untilNextStep } from './registrationSagas';

const { httpService } = new BaseAPI({ suffix: 'FaceDetection' });

type Registration = { nationalCardSerial: string; nationalCode: string; ticket: string };

const FaceDetectionServiceProvider = {
  faceDetectionRegister: (body: Registration) => httpService.post<Answer<FaceRegistration>>('Register', body),
};

type Wish = ReturnType<typeof faceDetectionActions.fetchRegister>;

export const fetchRegister = untilNextStep(function* ({ payload }: Wish) {
  const { callback, nationalCardSerial, nationalCode } = payload;
  const formerTicket = yield* read((state) => state.virtualCounter.vcServicesTicket);
  yield put(faceDetectionActions.setLoading(true));
  try {
    const { isSuccessful, ticket, status, extendedMessage } = yield* ask(
      FaceDetectionServiceProvider.faceDetectionRegister,
      { nationalCardSerial, nationalCode, ticket: formerTicket },
    );
    // Stored before the status is looked at, so that when the bank wants the serial (status 2),
    // the next request goes out with the new ticket.
    if (isSuccessful) yield put(virtualCounterActions.setVCServicesTicket(ticket));
    if (!isSuccessful || status === 2) {
      yield* showFailure(extendedMessage);
      // Whoever has sent a serial has been asked already, so they get the alert alone.
      if (!nationalCardSerial) callback();
    } else if (status === 0 || status === 1) liveness.start(ticket);
  } catch (failure) {
    reportFault(failure);
    yield* showFailure(resourcesI18n.t('common.serverError'));
  } finally {
    // Runs after success and failure, and also when a change of step cancels the saga, which skips
    // the catch.
    yield put(faceDetectionActions.setLoading(false));
  }
});
