import { bankApi } from '../../../api/bankApi';
import { stringsI18n } from '../../../i18n';
import {
  GET_CARTABLE_FAILURE,
  GET_CARTABLE_HISTORY_FAILURE,
  GET_CARTABLE_HISTORY_LOADING,
  GET_CARTABLE_HISTORY_SUCCESSFUL,
  GET_CARTABLE_LOADING,
  GET_CARTABLE_STATES_SUCCESSFUL,
  GET_CARTABLE_SUCCESSFUL,
  GET_HISTORY_STATES_SUCCESSFUL,
} from '../../../state/actionTypes';
import { quietLoad } from '../../../state/slices/quietLoads';
import type { AppThunk } from '../../../store';
import { refusalOf } from '../helpers';

/** The thunk gives the number of the page's items, or nothing after a failure. */
const pagesOf =
  (ask: typeof bankApi.getCartable, [loading, successful, failed]: string[]) =>
  (pageSize: number, offset: number, isWanted: () => boolean): AppThunk<Promise<number | undefined>> =>
  async (dispatch) => {
    dispatch({ type: loading, payload: offset === 0 });
    try {
      const { data } = await ask({ pageSize, offset });
      if (!data.isSuccessful) throw refusalOf(data);
      const page = data.workflows ?? [];
      if (isWanted()) dispatch({ type: successful, payload: page });
      return page.length;
    } catch (failure) {
      const text = typeof failure === 'string' ? failure : stringsI18n.t('main.connectionError');
      if (isWanted()) dispatch({ type: failed, payload: text });
      return undefined;
    }
  };

export const getCartables = pagesOf(bankApi.getCartable, [
  GET_CARTABLE_LOADING,
  GET_CARTABLE_SUCCESSFUL,
  GET_CARTABLE_FAILURE,
]);

export const getCartablesHistory = pagesOf(bankApi.getCartableHistory, [
  GET_CARTABLE_HISTORY_LOADING,
  GET_CARTABLE_HISTORY_SUCCESSFUL,
  GET_CARTABLE_HISTORY_FAILURE,
]);

export const getCartableStates = quietLoad(
  bankApi.getDashboardStates,
  GET_CARTABLE_STATES_SUCCESSFUL,
  ({ states }) => states ?? [],
);

export const getHistoryStates = quietLoad(
  bankApi.getDashboardHistoryStates,
  GET_HISTORY_STATES_SUCCESSFUL,
  ({ states }) => states ?? [],
);
