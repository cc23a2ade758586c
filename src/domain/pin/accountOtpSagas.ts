/*
 * Sends an account's request for a one-time password to the bank, with the loading flag set around
 * the call. If the bank agrees, the countdown starts and a toast says so.
 */
import { put } from 'redux-saga/effects';
import { bankApi } from '@/api/bankApi';
import { resourcesI18n } from '@/i18n';
import { answerOrAlert } from '@/state/askBank';
import { commonActions } from '@/state/slices/common';
import { timerActions } from '@/state/slices/timer';
import { type AccountOtpRequest, accountOtpActions } from './accountOtpSlice';
import { APP_ID } from './dynamicPin';

function bodyOf(request: AccountOtpRequest) {
  const { accountNumber, serviceName, amount, destination, billId, paymentId, transferType } = request;
  const details = { amount, appId: APP_ID, destination, billId, paymentId, transferType };
  // Drops falsy details: amount 0 and destination '' leave just `appId` beside the account and the
  // service.
  const given = Object.entries(details).filter(([, value]) => value);
  return { accountInfo: { accountNumber }, serviceName, ...Object.fromEntries(given) };
}

export function* send({ payload }: { payload: AccountOtpRequest }) {
  yield put(accountOtpActions.setLoading(true));
  // A failed call gives a falsy result here instead of throwing, so the flag below is still
  // cleared.
  if (yield* answerOrAlert(() => bankApi.harim_acc(bodyOf(payload)))) {
    yield put(timerActions.startTimer());
    const message = resourcesI18n.t('accountOtp.otpRequestSent');
    yield put(commonActions.setShowToast({ showToast: true, duration: 3000, message }));
  }
  yield put(accountOtpActions.setLoading(false));
}
