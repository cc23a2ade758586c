/*
 * Keeps the bank's numbers, the result of the update check and the about-us items. Each handler
 * returns only the fields that change and relies on sliceReducer to keep the others; a string in
 * place of a handler names the field that takes the payload.
 */
import type { AboutUs, BankNumbers } from '@/api/answers/profile';
import type { VersionInfo } from '@/api/answers/settings';
import {
  CHECK_FOR_UPDATE_FAILURE,
  CHECK_FOR_UPDATE_LOADING,
  CHECK_FOR_UPDATE_SUCCESS,
  GET_ABOUT_US_SUCCESS,
  SETTING_GET_BANK_NUMBERS_FAILURE,
  SETTING_GET_BANK_NUMBERS_LOADING,
  SETTING_GET_BANK_NUMBERS_SUCCESS,
  SETTING_HIDE_ERROR_MODAL,
} from '@/state/actionTypes';
import { sliceReducer } from '@/state/sliceReducer';

const initialState = {
  /** The bank's numbers are on their way. */
  loading: false,
  list: [] as BankNumbers['list'],
  defaultBankNumber: '-',
  /** Why the update check failed. */
  serverError: '',
  checkForUpdateLoading: false,
  updateDetails: null as VersionInfo | null,
  itemsAboutUs: [] as AboutUs['items'],
};

export const setting = sliceReducer(
  initialState,
  {
    [CHECK_FOR_UPDATE_LOADING]: () => ({ checkForUpdateLoading: true }),
    [CHECK_FOR_UPDATE_SUCCESS]: (_, updateDetails: VersionInfo) => ({
      checkForUpdateLoading: false,
      updateDetails,
    }),
    // The details of an earlier check stay in the state, which is why checkForUpdate returns null
    // after a failure and doesn't read them.
    [CHECK_FOR_UPDATE_FAILURE]: (_, serverError: string) => ({ checkForUpdateLoading: false, serverError }),
    [SETTING_GET_BANK_NUMBERS_LOADING]: () => ({ loading: true }),
    // The payload brings both the list and the default number that getBankNumbers picked from it.
    [SETTING_GET_BANK_NUMBERS_SUCCESS]: (_, numbers: BankNumbers & { defaultBankNumber: string }) => ({
      ...numbers,
      loading: false,
    }),
    // No page shows the numbers, so nobody misses them.
    [SETTING_GET_BANK_NUMBERS_FAILURE]: () => ({ loading: false }),
    [SETTING_HIDE_ERROR_MODAL]: () => ({ serverError: '' }),
    [GET_ABOUT_US_SUCCESS]: 'itemsAboutUs',
  },
  { lasts: 'profile' },
);
