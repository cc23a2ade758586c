/*
 * Makes the actions that load settings data and store it through the reducer. The three loaders
 * hand attempt their loading, success and failure types, a request, and a function that shapes the
 * answer for the store; the update check also returns what was stored. The remaining actions empty
 * the account and card lists or hide the error.
 */
import type { VersionInfo } from '@/api/answers/settings';
import { bankApi } from '@/api/bankApi';
import { preLoginApi } from '@/api/preLoginApi';
import { virtualCounterApi } from '@/api/virtualCounterApi';
import { accountActions } from '@/domain/records/accountSlice';
import { cardActions } from '@/domain/records/cardSlice';
import {
  CHECK_FOR_UPDATE_FAILURE,
  CHECK_FOR_UPDATE_LOADING,
  CHECK_FOR_UPDATE_SUCCESS,
  GET_ABOUT_US_FAILED,
  GET_ABOUT_US_LOADING,
  GET_ABOUT_US_SUCCESS,
  SETTING_GET_BANK_NUMBERS_FAILURE,
  SETTING_GET_BANK_NUMBERS_LOADING,
  SETTING_GET_BANK_NUMBERS_SUCCESS,
  SETTING_HIDE_ERROR_MODAL,
} from '@/state/actionTypes';
import { attempt, extendedMessageOf, extendedMessageOrSilence } from '@/state/askBank';
import type { AppThunk } from '@/store';

export const settingActions = {
  hideModal: () => ({ type: SETTING_HIDE_ERROR_MODAL }),

  /** The bank names kinds and services of accounts and cards in the language in which it was asked. */
  recall: (): AppThunk => (dispatch) => {
    // Emptying both lists also removes the names that came in the former language.
    dispatch(accountActions.setUserAccounts([], { sagas: true }));
    dispatch(cardActions.setUserCards([], { sagas: true }));
  },

  /** Gives what it has stored, or nothing after a failure. */
  checkForUpdate: (): AppThunk<Promise<VersionInfo | null>> => async (dispatch, getState) => {
    const failure = await dispatch(
      attempt(
        [CHECK_FOR_UPDATE_LOADING, CHECK_FOR_UPDATE_SUCCESS, CHECK_FOR_UPDATE_FAILURE],
        preLoginApi.checkForUpdate,
        ({ isSuccessful, extendedMessage, ...details }) => details,
        extendedMessageOrSilence,
      ),
    );
    // Success is undefined and nothing else, so an empty failure text still counts as a failure.
    // The state is read after the wait, when the new details are in it.
    return failure === undefined ? getState().setting.updateDetails : null;
  },

  // A missing list is stored as an empty one. The default number is "-" when no entry is marked as
  // default or the marked one has no number.
  getBankNumbers: () =>
    attempt(
      [SETTING_GET_BANK_NUMBERS_LOADING, SETTING_GET_BANK_NUMBERS_SUCCESS, SETTING_GET_BANK_NUMBERS_FAILURE],
      bankApi.getBankNumbers,
      ({ list }) => ({
        list: list ?? [],
        defaultBankNumber: list?.find(({ isDefault }) => isDefault)?.number ?? '-',
      }),
    ),

  // The counter asks through its own API; shaping and storing are the same for both.
  aboutUsSummary: (isAtCounter = false) =>
    attempt(
      [GET_ABOUT_US_LOADING, GET_ABOUT_US_SUCCESS, GET_ABOUT_US_FAILED],
      (isAtCounter ? virtualCounterApi : bankApi).aboutUsSummary,
      ({ items }) => items ?? [],
      extendedMessageOf,
    ),
};
