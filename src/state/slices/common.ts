import { put } from 'redux-saga/effects';
import type { BankBin } from '@/api/answers/settings';
import { resourcesI18n } from '@/i18n';
import type { AppThunk } from '@/store';
import { actionCreator } from '../actionCreator';
import { createReduxConstant } from '../createReduxConstant';
import { PROFILE_SWITCHED } from '../lifetime';
import { sliceReducer } from '../sliceReducer';
import { untold } from '../untold';

const name = createReduxConstant('COMMON');

export const commonTypes = {
  SET_LOADING: name('SET_LOADING'),
  SET_SHOW_ERROR: name('SET_SHOW_ERROR'),
  SET_BANK_LIST: name('SET_BANK_LIST'),
  SAGAS_SET_BANK_LIST: name('SAGA_SET_BANK_LIST'),
  SET_BANK_BINS: name('SET_BANK_BINS'),
  SAGAS_GET_BANK_BINS: name('SAGA_GET_BANK_BINS'),
  SET_LOADED_BANK_BINS_BY: name('SET_LOADED_BANK_BINS_BY'),
  SET_APP_LOADING: name('SET_APP_LOADING'),
  SET_ERROR_TEXT: name('SET_ERROR_TEXT'),
  SHOW_NOTICE: name('SHOW_NOTICE'),
  SET_SHOW_TOAST: name('SET_SHOW_TOAST'),
};

/** The banks by the first six digits of their cards. */
export type BankBins = Record<string, Omit<BankBin, 'bin'>>;

export type Toast = {
  message: string;
  showToast: boolean;
  /** In milliseconds. */
  duration?: number;
  type?: 'error' | 'info' | 'success';
};

type Notice = { title: string; text: string };

export const commonActions = {
  setLoading: actionCreator<boolean>(commonTypes.SET_LOADING),
  /** Opens or closes the failure alert over the app; `setErrorText` gives its text. */
  setShowError: actionCreator<boolean>(commonTypes.SET_SHOW_ERROR),
  setErrorText: actionCreator<string>(commonTypes.SET_ERROR_TEXT),
  /** Opens the same alert with a title of its own, for what is no failure. */
  showNotice: actionCreator<Notice>(commonTypes.SHOW_NOTICE),
  setBankBins: actionCreator<BankBins>(commonTypes.SET_BANK_BINS),
  /** Loads the banks of card numbers, unless they are there. */
  getBankBins: actionCreator<{ isInVirtualCounter?: boolean }>(commonTypes.SAGAS_GET_BANK_BINS),
  setLoadedBankBinsBy: actionCreator<'server'>(commonTypes.SET_LOADED_BANK_BINS_BY),
  setAppLoading: actionCreator<boolean>(commonTypes.SET_APP_LOADING),
  /** Replaces the whole record, so give `duration` and `type` with each toast. */
  setShowToast: actionCreator<Toast>(commonTypes.SET_SHOW_TOAST),
};

/** Tells, over whatever page is in front, how an operation has ended whose own page couldn't. */
export const tellUntold = (): AppThunk<void> => (dispatch) => {
  const notice = untold.notice();
  if (notice) dispatch(commonActions.showNotice(notice));
};

/**
 * For sagas: opens the failure alert over the app. The text may be missing, since the bank may give no reason. Beside
 * the outcome of an operation a failure of something else would pass for the operation's, and goes untold.
 */
export function* showFailure(text?: string | null) {
  if (untold.notice()) return;
  yield put(commonActions.setErrorText(text || resourcesI18n.t('common.serverError')));
  yield put(commonActions.setShowError(true));
}

const initialState = {
  loading: false,
  showError: false,
  errorText: '',
  noticeTitle: '',
  bankBins: {} as BankBins,
  loadedBankBinsBy: null as 'server' | null,
  appLoading: false,
  toast: { message: '', duration: 1500, showToast: false, type: 'error' } as Toast,
};

export const commonReducer = sliceReducer(
  initialState,
  {
    [commonTypes.SET_LOADING]: 'loading',
    [commonTypes.SET_SHOW_ERROR]: 'showError',
    [commonTypes.SET_ERROR_TEXT]: (_, errorText: string) => ({ errorText, noticeTitle: '' }),
    [commonTypes.SHOW_NOTICE]: (_, { title, text }: Notice) => ({
      showError: true,
      errorText: text,
      noticeTitle: title,
    }),
    [commonTypes.SET_BANK_BINS]: 'bankBins',
    [commonTypes.SET_LOADED_BANK_BINS_BY]: 'loadedBankBinsBy',
    [commonTypes.SET_APP_LOADING]: 'appLoading',
    [commonTypes.SET_SHOW_TOAST]: 'toast',
    // The sagas that would have reset these are cancelled.
    [PROFILE_SWITCHED]: () => ({ loading: false, appLoading: false }),
  },
  { lasts: 'login' },
);
