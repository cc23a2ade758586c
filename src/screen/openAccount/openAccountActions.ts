/*
 * Makes the bank calls of opening an account and carries their answers into the store. A call is
 * described to `request`, `operation` or `perform` by its parts: `send` makes it, `keep` writes to
 * the store and `read` picks what the caller gets. Steps are marked within `keep`, so they follow
 * an answer and not a press. The tracking record ties the visits together: generateTransactionCode
 * obtains its code, saveProgress updates it, and findTransactionCode brings it back through
 * `restore`.
 */
import type { OpeningResult } from '@/api/answers/openAccount';
import { preLoginApi } from '@/api/preLoginApi';
import { type Outcome, perform } from '@/domain/operation/perform';
import { resourcesI18n } from '@/i18n';
import {
  ADD_PROVINCE,
  OPEN_ACCOUNT_CHECK_CARD_NATIONAL_CODE,
  OPEN_ACCOUNT_USER_VERIFICATION,
} from '@/state/actionTypes';
import { shortWordsOf } from '@/state/askBank';
import type { AppThunk } from '@/store';
import { issuedCardOf } from './card/cardRecords';
import { operation, request } from './openingRequest';
import { changeOpenAccount, changeStep, doneStep } from './stepActions';
import {
  type OpenAccountTransaction,
  type ProcessState,
  readTransaction,
  transactionOf,
} from './trackingRecord';

type Body = Record<string, unknown>;

/** "Open account", as the bank names this kind of request. */
export const REQUEST_TYPE = 'OA';

/**
 * Gives undefined when the answer has no result, so callers must allow for that.
 */
const variablesOf = <Variables>({ result }: OpeningResult<Variables>) => result?.variables;

export const verifyUserInfo = (body: Parameters<typeof preLoginApi.openAccountUserVerification>[0]) =>
  request({
    send: () => preLoginApi.openAccountUserVerification(body),
    keep: (_, dispatch) => {
      // What is stored is what was sent, not what came back: these are the details the bank has
      // just checked.
      dispatch({ type: OPEN_ACCOUNT_USER_VERIFICATION, payload: body });
      dispatch(changeStep(1));
    },
  });

export const faceDetectionRegister = (body: { nationalCardSerial: string; nationalCode: string }) =>
  request({
    send: (ticket) => preLoginApi.faceDetectionRegister({ ...body, ticket }),
    // Narrows the answer to the three fields that callers get.
    read: ({ status, extendedMessage, ticket }) => ({ status, extendedMessage, ticket }),
  });

export const faceDetectionLogin = (video: unknown, json: unknown) =>
  request({
    send: () => preLoginApi.faceDetectionLogin({ video, json }),
    isOffChain: true,
    // The bank's own words are passed over. As a function, the text is looked up in the language
    // in use when the refusal comes.
    refusalText: () => resourcesI18n.t('main.connectionError'),
  });

export const sendCode = (body: Body) =>
  request({ send: (ticket) => preLoginApi.openAccountRegister({ ...body, ticket }) });

export const verificationFaceCode = (body: Body) =>
  request({ send: (ticket) => preLoginApi.openAccountCodeVerification({ ...body, ticket }) });

export const checkNationalCode = (body: Body) =>
  request({
    send: (ticket) => preLoginApi.checkPanAndNationalCode({ ...body, ticket }),
    // The bank's result goes into the store as it came, without a step being marked.
    keep: ({ result }, dispatch) =>
      dispatch({ type: OPEN_ACCOUNT_CHECK_CARD_NATIONAL_CODE, payload: result }),
  });

export const olvanaAcceptRules = (body: Body) =>
  request({ send: (ticket) => preLoginApi.checkCardInfo({ ...body, ticket }) });

/** Step 2 ends only with the tracking code, since nothing of step 3 could be saved without it. */
export const generateTransactionCode = (): AppThunk<Promise<string>> => (dispatch, getState) => {
  // The record already says 3 although step 2 is still open. It is what a later resume reads, and
  // by then step 2 will be done.
  const additionalData = transactionOf(getState().openAccount, 3);
  return dispatch(
    request({
      send: (ticket) => preLoginApi.openAccountGenerateTransaction({ additionalData, ticket }),
      keep: (said) => {
        const id = variablesOf(said)?.result;
        // Thrown before either dispatch, so without a code neither the id nor the steps change.
        if (!id) throw resourcesI18n.t('common.serverError');
        dispatch(changeOpenAccount({ id: String(id) }));
        dispatch(changeStep(2));
      },
      // By now `keep` has refused an answer without a code, and the caller gets the same text that
      // was stored as id.
      read: (said) => String(variablesOf(said)?.result),
    }),
  );
};

/** An answer without a code leaves the one at hand. */
export const updateTransitionCode = (body: { id?: string; additionalData: OpenAccountTransaction }) =>
  request({
    send: () => preLoginApi.openAccountUpdateTransaction(body),
    isOffChain: true,
    keep: (said, dispatch) => {
      const id = variablesOf(said)?.id;
      // The id is kept as text, as generateTransactionCode does too.
      if (id) dispatch(changeOpenAccount({ id: String(id) }));
    },
  });

/** Has the bank keep the record as it now stands in the store. */
export const saveProgress =
  (processState: ProcessState): AppThunk<Promise<void>> =>
  (dispatch, getState) => {
    // Id and record come from one snapshot, so they belong to the same opening.
    const opening = getState().openAccount;
    return dispatch(
      updateTransitionCode({ id: opening.id, additionalData: transactionOf(opening, processState) }),
    );
  };

/**
 * The record is read when this is called, before there is a thunk to dispatch. A record that
 * cannot be read therefore throws with the store untouched.
 */
export function restore(id: string, aData = ''): AppThunk {
  let found: ReturnType<typeof readTransaction>;
  try {
    found = readTransaction(aData);
  } catch {
    throw resourcesI18n.t('common.serverError');
  }
  return (dispatch) => {
    // Replays the steps before the saved one: a processState of 3 marks 1 and 2 and leaves 3 to be
    // done. The cap of 8 ends the replay at step 7, whatever higher number was saved.
    for (let step = 1; step < Math.min(found.processState, 8); step++) dispatch(changeStep(step));
    // The id stands last, so it wins over one within the restored record.
    dispatch(changeOpenAccount({ ...found.opening, id }));
  };
}

/** Without `authNeeded` the bank sends a code by SMS; with it and that code, record and steps are restored. */
export const findTransactionCode = (body: {
  id: string;
  nationalCode: string;
  authNeeded: boolean;
  password: string;
}) =>
  request({
    send: () => preLoginApi.openAccountFindTrnasaction(body),
    keep: (said, dispatch) => {
      const found = variablesOf(said);
      // Without `authNeeded` the call only asks for the code, so nothing is restored. If the
      // answer names no id, the one the customer gave is kept.
      if (body.authNeeded) dispatch(restore(String(found?.id || body.id), found?.aData));
    },
  });

export const getPersonalInfo = (nationalCode: string, mobileNumber: string, birthDate: string) =>
  request({
    send: (ticket) => preLoginApi.openAccountPersonalInfo({ nationalCode, mobileNumber, birthDate, ticket }),
    // A missing code is written as '', which also clears one left from an earlier answer. For a
    // newcomer saveCustomer fills it in later.
    keep: (said, dispatch) =>
      dispatch(changeOpenAccount({ customerCode: variablesOf(said)?.customerCode ?? '' })),
    read: (said) => variablesOf(said),
  });

export const iDConfirmation = (body: Body) =>
  request({
    send: (ticket) => preLoginApi.openAccountIDConfirmation({ ...body, ticket }),
    refusalText: shortWordsOf,
    // saveCustomer takes the new customerCode from this.
    read: (said) => variablesOf(said),
  });

export const getShahab = (body: { customerCode: string; identificationNo: string; appId: number }) =>
  request({ send: (ticket) => preLoginApi.openAccountGetShahab({ ...body, ticket }) });

export const getProvince = () =>
  request({
    send: () => preLoginApi.getProvince(),
    isOffChain: true,
    refusalText: shortWordsOf,
    // An answer without provinces gives an empty list both here and to the caller, so neither has
    // to handle undefined.
    keep: ({ provinces }, dispatch) => dispatch({ type: ADD_PROVINCE, payload: provinces ?? [] }),
    read: ({ provinces }) => provinces ?? [],
  });

export const getAccountType = () =>
  request({ send: () => preLoginApi.accountType(), isOffChain: true, read: (said) => variablesOf(said) });

/** Pays without opening an account. */
export const payment =
  (body: Body): AppThunk<Promise<Outcome<OpeningResult<unknown>>>> =>
  () =>
    perform({
      type: 'openAccount',
      name: 'Dashboard.openAccount',
      unknownText: 'OpenAccount.paymentUnknown',
      send: () => preLoginApi.openAccountPayment(body),
      refusalText: shortWordsOf,
      // A refused payment is not taken to carry a receipt.
      refusalHasReceipt: () => false,
    });

/** Steps 5 and 6 are done with the bank's yes, whatever becomes of the tracking record. */
export const submitPayment = (payModel: Body, createAccountModel: Body) =>
  operation({
    type: 'openAccount',
    name: 'Dashboard.openAccount',
    unknownText: 'OpenAccount.paymentUnknown',
    send: (ticket) => preLoginApi.payCreateAccount({ payModel, createAccountModel, ticket }),
    // `||` and not `??`, so an empty message from the bank also gives way to the fixed text.
    refusalText: ({ extendedMessage }) => extendedMessage || 'پرداخت ناموفق بود',
    // Three changes from one answer: the receipt is stored first, then steps 5 and 6 are marked in
    // order. Saving the tracking record is no part of it.
    keep: (said, dispatch) => {
      dispatch(changeOpenAccount({ receipt: variablesOf(said) }));
      dispatch(changeStep(5));
      dispatch(changeStep(6));
    },
  });

export const cardIssuance = (body: Body) =>
  operation({
    type: 'cardIssuance',
    name: 'OpenAccount.askForCard',
    unknownText: 'common.outcomeUntold',
    send: (ticket) => preLoginApi.openAccountCardIssuance({ ...body, ticket }),
    refusalText: ({ extendedMessage }) => extendedMessage,
    keep: (said, dispatch) => {
      // Step 7 is also the last one that `restore` replays, for a record saved at 8.
      dispatch(doneStep(7));
      dispatch(changeOpenAccount(issuedCardOf(variablesOf(said))));
    },
  });
