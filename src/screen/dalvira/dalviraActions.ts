import type { TokenAnswer } from '@/api/answers/cartable';
import { bankApi } from '@/api/bankApi';
import { preLoginApi } from '@/api/preLoginApi';
import type { Answer } from '@/api/rows';
import { dayAndTimeText } from '@/bank/periods';
import type { DalviraTokenRecord } from '@/domain/pin/token/tokenTypes';
import { resourcesI18n } from '@/i18n';
import {
  DALVIRA_ACTIVATE_ACCOUNT_TOKEN_FAILURE,
  DALVIRA_ACTIVATE_ACCOUNT_TOKEN_SUCCESSFUL,
  DALVIRA_ACTIVATE_CARD_TOKEN_FAILURE,
  DALVIRA_ACTIVATE_CARD_TOKEN_LOADING,
  DALVIRA_ACTIVATE_CARD_TOKEN_SUCCESSFUL,
  DALVIRA_ACTIVATE_TOKEN_LOADING,
  DALVIRA_GET_TABS_SUCCESSFUL,
  DALVIRA_HIDE_MODAL,
} from '@/state/actionTypes';
import { answerOrThrow, askBank } from '@/state/askBank';
import type { AppThunk } from '@/store';
import { dalviraActionCreators } from './dalvira2Slice';
import { defaultTabs } from './dalviraSlice';
import { findGuest } from './ownership';

/** Absent when the token was opened from the login page. */
export type Source = 'loggedin' | undefined;

const errorCodeText = (code: unknown) =>
  code === null || code === undefined
    ? resourcesI18n.t('main.opFailure')
    : resourcesI18n.t('Dalvira.errorCode', { code: String(code) });

/** The bank's own words for a refused token. */
const words = (said?: Answer<TokenAnswer>) =>
  said &&
  (resourcesI18n.byLanguage(said.responseDescFa, said.responseDescEn) || errorCodeText(said.errorCode));

/** Never fails: the tokens on the phone must be usable without the bank. A refusal gives the usual tabs. */
export const getTabs = (): AppThunk<Promise<void>> => async (dispatch) => {
  const { said, refusal } = await askBank(preLoginApi.getDalviraTabs);
  const tabs = said?.list?.length ? [...said.list].reverse() : defaultTabs;
  if (said || refusal) dispatch({ type: DALVIRA_GET_TABS_SUCCESSFUL, payload: { tabs } });
};

/** "04/05/2024 09:30" */
function dateAndTime() {
  const [day, time] = dayAndTimeText(new Date(), 'en').split(' ');
  return `${day.split('/').reverse().join('/')} ${time}`;
}

const activation =
  (
    [loading, successful, failed]: [string, string, string],
    token: DalviraTokenRecord,
    source: Source,
    send: () => Promise<{ data: Answer<TokenAnswer> }>,
  ): AppThunk<Promise<DalviraTokenRecord>> =>
  async (dispatch) => {
    // First, since a logout ends this question, but not the activation.
    const guest = source && (await dispatch(findGuest));
    dispatch({ type: loading });
    const { said, failure } = await askBank(send, words);
    dispatch(said ? { type: successful, payload: true } : { type: failed, payload: failure });
    if (!said) throw failure;
    return guest ? { ...token, guest } : token;
  };

export function activateAccountToken(
  tokenSerial: string,
  activationCode: string,
  phoneId: string,
  source: Source,
) {
  const send = source ? bankApi.activateDalviraAccountToken : preLoginApi.activateDalviraAccountToken_VC;
  return activation(
    [
      DALVIRA_ACTIVATE_TOKEN_LOADING,
      DALVIRA_ACTIVATE_ACCOUNT_TOKEN_SUCCESSFUL,
      DALVIRA_ACTIVATE_ACCOUNT_TOKEN_FAILURE,
    ],
    { activationCode, tokenSerial, type: 'account' },
    source,
    () => send({ tokenSerial, activationCode, phoneId, dateAndTime: dateAndTime() }),
  );
}

export function activateCardToken(
  pan: string,
  tokenSerial: string,
  activationCode: string,
  phoneId: string,
  source: Source,
) {
  const send = source ? bankApi.activateDalviraCardToken : preLoginApi.activateDalviraCardToken_VC;
  return activation(
    [
      DALVIRA_ACTIVATE_CARD_TOKEN_LOADING,
      DALVIRA_ACTIVATE_CARD_TOKEN_SUCCESSFUL,
      DALVIRA_ACTIVATE_CARD_TOKEN_FAILURE,
    ],
    { activationCode, tokenSerial, type: 'pin2', cardNumber: pan },
    source,
    () => send({ cardInfo: { pan }, tokenSerial, activationCode, phoneId, dateAndTime: dateAndTime() }),
  );
}

export function deleteToken(tokenSerial: string, activationCode: string, source: Source) {
  const send = source ? bankApi.deleteDalviraToken : preLoginApi.deleteDalviraToken_VC;
  return answerOrThrow(() => send({ tokenSerial, activationCode }), words);
}

export function deletePin2Token(pan: string, tokenSerial: string, activationCode: string, source: Source) {
  const send = source ? bankApi.deleteDalviraTokenCard : preLoginApi.deleteDalviraTokenCard_VC;
  return answerOrThrow(() => send({ cardInfo: { pan }, tokenSerial, activationCode }), words);
}

/** Fails unless the card is this customer's. */
export function cardHolderInquiry(pan: string, nationalCode: string, customerCode: string, appId: number) {
  const holder = { nationalCode, customerCode, cardInfo: { pan }, appId };
  return answerOrThrow(
    () => preLoginApi.inquiryDalveraCardHolder(holder),
    (said) => said && (said.message || errorCodeText(said.errorCode)),
  );
}

export const hideModal = () => ({ type: DALVIRA_HIDE_MODAL });

/** Empties the serial and the activation code that were typed or received. */
export const forgetTokenKey = (): AppThunk<void> => (dispatch) => {
  dispatch(dalviraActionCreators.setTokenSerial(''));
  dispatch(dalviraActionCreators.setActivationCode(''));
};
