import { put } from 'redux-saga/effects';
import type { Operation } from '../../../api/answers/transfers';
import type { Envelope } from '../../../api/rows';
import { hear } from '../../../domain/operation/perform';
import { resourcesI18n } from '../../../i18n';
import { showFailure } from '../../../state/slices/common';
import { ask, reportFault } from '../../../state/workers';
import { dalviraActionCreators as actions } from '../dalvira2Slice';
import { extractAssignTokenSerial, DalviraServiceProvider as service } from './DalviraServiceProvider';

type Wish<Name extends keyof typeof actions> = ReturnType<(typeof actions)[Name]>;

const showServerError = () => showFailure(resourcesI18n.t('common.serverError'));

const guarded = <Action>(work: (action: Action) => Generator) =>
  function* run(action: Action) {
    yield put(actions.setLoading(true));
    try {
      yield* work(action);
    } catch (failure) {
      reportFault(failure);
      yield* showServerError();
    }
    yield put(actions.setLoading(false));
  };

/** The answer if the bank accepts; a refusal is shown. */
function* accepted<Said extends Envelope>(request: () => Promise<{ data: Said }>) {
  const { data } = yield* ask(request);
  if (data?.isSuccessful) return data;
  yield* showFailure(data?.extendedMessage);
  return undefined;
}

export const assignToken = guarded(function* ({ payload }: Wish<'assignToken'>) {
  const answer = yield* accepted(() => service.assignToken(payload));
  if (!answer) return;
  const serial = extractAssignTokenSerial(answer);
  yield put(actions.setTokenSerial(serial));
  yield put(actions.sendActivationCode(true));
  if (!serial) yield* showServerError();
});

export const setUserAccountToken = guarded(function* ({ payload }: Wish<'setUserAccountToken'>) {
  const { callback, ...tie } = payload;
  if (yield* accepted(() => service.setUserAccountToken(tie))) callback?.();
});

export const removeUserAccountToken = guarded(function* ({ payload }: Wish<'removeUserAccountToken'>) {
  const { callback, ...tie } = payload;
  if (yield* accepted(() => service.removeUserAccountToken(tie))) callback?.();
});

export const sendOtpActivation = guarded(function* ({ payload }: Wish<'sendOtpActivation'>) {
  if (yield* accepted(() => service.sendOtpActivation(payload.phoneNumber)))
    yield put(actions.sendActivationCode(true));
});

/** Empty where the receipt can't be read: the serial is in the SMS too. */
async function readSerial({ transactionTypeString, hasWorkflow, transactionId, workflowId }: Operation) {
  const receipt = await hear(() =>
    service.fetchReceipt({ transactionTypeString, hasWorkflow, txId: transactionId, workflowId }),
  );
  return String(receipt?.keyValues?.find(({ key }) => key === '{TOKENSERIAL}')?.value ?? '');
}

export const sendSerialRequest = guarded(function* ({ payload }: Wish<'sendSerialRequest'>) {
  const { phoneNumber, activationCode, callback } = payload;
  if (!(yield* accepted(() => service.verifyOtpActivation(phoneNumber, activationCode)))) return;
  const registration = yield* accepted(() => service.registerOtp(payload));
  if (!registration) return;
  // The former token is void by now, so the customer goes on whatever becomes of the receipt.
  yield put(actions.setTokenSerial(yield* ask(readSerial, registration)));
  callback?.();
});
