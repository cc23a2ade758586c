/*
 * Runs the token requests that the pages dispatch and puts their outcome into the `dalvira2`
 * slice. Each worker is wrapped so that the loading mark is set before the request and taken away
 * after it. `assignToken` and `sendOtpActivation` also turn the page to its second stage, and are
 * dropped if a page begins anew meanwhile. Tying and untying share `changeTie`, which reports back
 * through the callback in the action.
 */
import { put, race, take } from 'redux-saga/effects';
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
      // `finally` also runs when the work throws or is cancelled, so the button cannot stay in its
      // loading state.
      yield put(actions.setLoading(false));
    }
  };

/**
 * The payload matters: the workers put the same action with `true`, which would otherwise end
 * their own race.
 */
const isFreshStart = ({ type, payload }: Action) =>
  type === dalviraTypes.SEND_OTP_ACTIVATION_CODE && payload === false;

/** The answer would turn the page to its second stage, so it is dropped once a page has begun anew. */
const untilFreshStart = <Wanted>(work: (action: Wanted) => Generator) =>
  whileLoading(function* (action: Wanted) {
    // Whichever ends first cancels the other. A cancelled worker puts nothing more into the store,
    // though its request may already have reached the bank.
    yield race([work(action), take(isFreshStart)]);
  });

const words = (said?: Envelope) => wordsOf(said) || resourcesI18n.t('common.serverError');

export const assignToken = untilFreshStart(function* ({ payload }: Wish<'assignToken'>) {
  const answer = yield* answerOrAlert(() => service.assignToken(payload), words);
  if (!answer) return;
  const serial = extractAssignTokenSerial(answer);
  // The serial is stored before the second stage opens, so it is there when the customer sends the
  // code.
  yield put(actions.setTokenSerial(serial));
  yield put(actions.sendActivationCode(true));
  if (!serial) yield* showServerError();
});

const changeTie = <Tie extends { callback: () => void }>(
  send: (tie: Omit<Tie, 'callback'>) => Promise<{ data: Envelope }>,
) =>
  whileLoading(function* ({ payload }: { payload: Tie }) {
    // The callback is for this saga alone and is kept out of the request.
    const { callback, ...tie } = payload;
    // There are three ends: an answer runs the callback, a refusal only shows its message, and a
    // lost answer does both.
    const { said, refusal, failure } = yield* ask(() => askBank(() => send(tie), words));
    if (!said) yield* showFailure(failure);
    // Without an answer only the list of accounts can tell whose codes the account takes now.
    if (!refusal) callback?.();
  });

export const setUserAccountToken = changeTie<Wish<'setUserAccountToken'>['payload']>(
  service.setUserAccountToken,
);
export const removeUserAccountToken = changeTie<Wish<'removeUserAccountToken'>['payload']>(
  service.removeUserAccountToken,
);

export const sendOtpActivation = untilFreshStart(function* ({ payload }: Wish<'sendOtpActivation'>) {
  // The second stage opens only after an answer; without one the page stays where the mobile
  // number can be sent again.
  if (yield* answerOrAlert(() => service.sendOtpActivation(payload.phoneNumber), words))
    yield put(actions.sendActivationCode(true));
});
