import { bankApi } from '../../api/bankApi';
import type { HttpResponse } from '../../api/http';
import { preLoginApi } from '../../api/preLoginApi';
import type { Envelope } from '../../api/rows';
import { accountActions } from '../../domain/records/accountSlice';
import { cardActions } from '../../domain/records/cardSlice';
import {
  CHECK_FOR_UPDATE_FAILURE,
  CHECK_FOR_UPDATE_LOADING,
  CHECK_FOR_UPDATE_SUCCESS,
  GET_ABOUT_US_FAILED,
  GET_ABOUT_US_LOADING,
  GET_ABOUT_US_SUCCESS,
  HIDE_MODAL_ABOUT_US,
  SETTING_GET_BANK_NUMBERS_FAILURE,
  SETTING_GET_BANK_NUMBERS_LOADING,
  SETTING_GET_BANK_NUMBERS_SUCCESS,
  SETTING_HIDE_ERROR_MODAL,
} from '../../state/actionTypes';
import type { AppThunk } from '../../store';

/** A read whose outcome goes into the slice. It gives what it has stored, or nothing after a failure. */
const load =
  <Answer extends Envelope, Stored>(
    [loading, success, failure]: [string, string, string],
    request: () => Promise<HttpResponse<Answer>>,
    toStore: (answer: Answer) => Stored,
  ): AppThunk<Promise<Stored | undefined>> =>
  async (dispatch) => {
    dispatch({ type: loading });
    try {
      const { data } = await request();
      if (!data.isSuccessful) throw data.extendedMessage;
      const payload = toStore(data);
      dispatch({ type: success, payload });
      return payload;
    } catch (reason) {
      dispatch({ type: failure, payload: String(reason ?? '') });
      return undefined;
    }
  };

export const settingActions = {
  hideModal: () => ({ type: SETTING_HIDE_ERROR_MODAL }),
  hideModalAboutUs: () => ({ type: HIDE_MODAL_ABOUT_US }),

  /** The bank names kinds and services of accounts and cards in the language in which it was asked. */
  recall: (): AppThunk => (dispatch) => {
    dispatch(accountActions.setUserAccounts([], { sagas: true }));
    dispatch(cardActions.setUserCards([], { sagas: true }));
  },

  checkForUpdate: () =>
    load(
      [CHECK_FOR_UPDATE_LOADING, CHECK_FOR_UPDATE_SUCCESS, CHECK_FOR_UPDATE_FAILURE],
      () => preLoginApi.checkForUpdate(),
      ({ isSuccessful, extendedMessage, ...details }) => details,
    ),

  getBankNumbers: () =>
    load(
      [SETTING_GET_BANK_NUMBERS_LOADING, SETTING_GET_BANK_NUMBERS_SUCCESS, SETTING_GET_BANK_NUMBERS_FAILURE],
      () => bankApi.getBankNumbers(),
      ({ list }) => ({
        list: list ?? [],
        defaultBankNumber: list?.find(({ isDefault }) => isDefault)?.number ?? '-',
      }),
    ),

  aboutUsSummary: () =>
    load(
      [GET_ABOUT_US_LOADING, GET_ABOUT_US_SUCCESS, GET_ABOUT_US_FAILED],
      () => bankApi.aboutUsSummary(),
      ({ items }) => items ?? [],
    ),
};
