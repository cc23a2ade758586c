import { put, race, take } from 'redux-saga/effects';
import type { Operation } from '@/api/answers/transfers';
import type { Envelope } from '@/api/rows';
import { resourcesI18n } from '@/i18n';
import { answerOrAlert, askBank, wordsOf } from '@/state/askBank';
import type { Action } from '@/state/sliceReducer';
import { showFailure } from '@/state/slices/common';
import { ask } from '@/state/workers';
import { dalviraActionCreators as actions, dalviraTypes } from '../dalvira2Slice';
import { extractAssignTokenSerial, DalviraServiceProvider as service } from './DalviraServiceProvider';

type Wish<Name extends keyof typeof actions> = ReturnType<(typeof actions)[Name]>;

const showServerError = () => showFailure(resourcesI18n.t('common.serverError'));

const whileLoading = <Action>(work: (action: Action) => Generator) =>
  function* run(action: Action) {
    yield put(actions.setLoading(true));
    try {
      yield* work(action);
    } finally {
      yield put(actions.setLoading(false));
    }
  };

const isFreshStart = ({ type, payload }: Action) =>
  type === dalviraTypes.SEND_OTP_ACTIVATION_CODE && payload === false;

/** The answer would turn the page to its second stage, so it is dropped once a page has begun anew. */
const untilFreshStart = <Wanted>(work: (action: Wanted) => Generator) =>
  whileLoading(function* (action: Wanted) {
    yield race([work(action), take(isFreshStart)]);
  });

const words = (said?: Envelope) => wordsOf(said) || resourcesI18n.t('common.serverError');

export const assignToken = untilFreshStart(function* ({ payload }: Wish<'assignToken'>) {
  const answer = yield* answerOrAlert(() => service.assignToken(payload), words);
  if (!answer) return;
  const serial = extractAssignTokenSerial(answer);
  yield put(actions.setTokenSerial(serial));
  yield put(actions.sendActivationCode(true));
  if (!serial) yield* showServerError();
});

export const setUserAccountToken = whileLoading(function* ({ payload }: Wish<'setUserAccountToken'>) {
  const { callback, ...tie } = payload;
  if (yield* answerOrAlert(() => service.setUserAccountToken(tie), words)) callback?.();
});

export const removeUserAccountToken = whileLoading(function* ({ payload }: Wish<'removeUserAccountToken'>) {
  const { callback, ...tie } = payload;
  if (yield* answerOrAlert(() => service.removeUserAccountToken(tie), words)) callback?.();
});

export const sendOtpActivation = untilFreshStart(function* ({ payload }: Wish<'sendOtpActivation'>) {
  if (yield* answerOrAlert(() => service.sendOtpActivation(payload.phoneNumber), words))
    yield put(actions.sendActivationCode(true));
});

/** Empty where the receipt can't be read: the serial is in the SMS too. */
async function readSerial({ transactionTypeString, hasWorkflow, transactionId, workflowId }: Operation) {
  // An operation's receipt may itself come as a refusal.
  const { said, refusal } = await askBank(() =>
    service.fetchReceipt({ transactionTypeString, hasWorkflow, txId: transactionId, workflowId }),
  );
  return String((said ?? refusal)?.keyValues?.find(({ key }) => key === '{TOKENSERIAL}')?.value ?? '');
}

export const sendSerialRequest = whileLoading(function* ({ payload }: Wish<'sendSerialRequest'>) {
  const { phoneNumber, activationCode, callback } = payload;
  if (!(yield* answerOrAlert(() => service.verifyOtpActivation(phoneNumber, activationCode), words))) return;
  const registration = yield* answerOrAlert(() => service.registerOtp(payload), words);
  if (!registration) return;
  // The former token is void by now, so the customer goes on whatever becomes of the receipt.
  yield put(actions.setTokenSerial(yield* ask(readSerial, registration)));
  callback?.();
});
