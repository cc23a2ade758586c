/*
 * Builds the thunks that fetch the cartable, its history and the states on offer for each. Both
 * list thunks come from `pagesOf`, which reports loading, asks for one page, stores it if still
 * wanted and returns its counts. A failure comes back as the returned value, so the caller has to
 * tell text from an object.
 */
import { bankApi } from '@/api/bankApi';
import {
  GET_CARTABLE_HISTORY_LOADING,
  GET_CARTABLE_HISTORY_SUCCESSFUL,
  GET_CARTABLE_LOADING,
  GET_CARTABLE_STATES_SUCCESSFUL,
  GET_CARTABLE_SUCCESSFUL,
  GET_HISTORY_STATES_SUCCESSFUL,
} from '@/state/actionTypes';
import { askBank } from '@/state/askBank';
import { quietLoad } from '@/state/slices/quietLoads';
import type { AppThunk } from '@/store';
import { refusalText } from '../helpers';

/** The thunk gives how many items the page has and how many the whole list, or the text of a failure. */
const pagesOf =
  (ask: typeof bankApi.getCartable, [loading, successful]: string[]) =>
  (
    pageSize: number,
    offset: number,
    isWanted: () => boolean,
  ): AppThunk<Promise<{ count: number; total: number } | string | undefined>> =>
  async (dispatch) => {
    // True for offset 0 alone, which tells a fresh load from a further page.
    dispatch({ type: loading, payload: offset === 0 });
    const { said, failure } = await askBank(() => ask({ pageSize, offset }), refusalText);
    if (!said) return failure;
    const page = said.workflows ?? [];
    // Asked after the wait, because the page may have stopped being wanted meanwhile. Such a page
    // isn't stored, though its counts are still returned.
    if (isWanted()) dispatch({ type: successful, payload: page });
    return { count: page.length, total: said.totalCount };
  };

/**
 * The two action types are read by position, loading first. Both are strings, so the type checker
 * wouldn't notice a swap.
 */
export const getCartables = pagesOf(bankApi.getCartable, [GET_CARTABLE_LOADING, GET_CARTABLE_SUCCESSFUL]);

export const getCartablesHistory = pagesOf(bankApi.getCartableHistory, [
  GET_CARTABLE_HISTORY_LOADING,
  GET_CARTABLE_HISTORY_SUCCESSFUL,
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
