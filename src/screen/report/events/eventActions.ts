import { bankApi } from '@/api/bankApi';
import { GET_EVENT_REPORT_LIST_SUCCESS, GET_EVENT_TRANSACTION_TYPES_SUCCESS } from '@/state/actionTypes';
import { askBank, shortReasonOf } from '@/state/askBank';
import { selectUUID } from '@/state/selectors';
import type { AppThunk } from '@/store';
import { type PageQuery, periodOf } from '../list/useReportList';

const askEvents = ({ transactionType, description = '', ...page }: PageQuery) =>
  bankApi.getEventReportList({ ...page, transactionType: transactionType ?? '', description });

/** Stores a page of events, and tells how many it has and how many there are in all, or the text of a failure. */
export const getEventReportList =
  (
    query: PageQuery,
    isWanted: () => boolean,
  ): AppThunk<Promise<{ count: number; total: number } | string | undefined>> =>
  async (dispatch, getState) => {
    const uuid = selectUUID(getState());
    const { said, failure } = await askBank(() => askEvents(query), shortReasonOf);
    if (!isWanted()) return undefined;
    if (!said) return failure;
    const list = (said.eventList ?? []).map((event) => ({ ...event, uuid }));
    dispatch({
      type: GET_EVENT_REPORT_LIST_SUCCESS,
      payload: { list, isLoadMore: query.startIndex > 0, uuid },
    });
    return { count: list.length, total: said.totalCount ?? 0 };
  };

/** How many events the unfiltered list has; 0 where the bank doesn't say. */
export async function countEvents() {
  const { said } = await askBank(
    () => askEvents({ ...periodOf({}), startIndex: 0, count: 1 }),
    shortReasonOf,
  );
  return said?.totalCount ?? 0;
}

/** After a failure the former types stay; they are asked for again whenever the filter opens. */
export const getTransactionTypes = (): AppThunk<Promise<void>> => async (dispatch) => {
  const { said } = await askBank(bankApi.getEventTransactionTypes);
  if (said) dispatch({ type: GET_EVENT_TRANSACTION_TYPES_SUCCESS, payload: said.transactionTypes ?? [] });
};
