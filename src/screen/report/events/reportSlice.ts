/*
 * Keeps the fetched events and the event types offered in the filter. Events of several profiles
 * share one list, told apart by `uuid`, so a new first page must clear only its own profile's
 * rows.
 */
import type { Events, TransactionTypes } from '@/api/answers/reports';
import { GET_EVENT_REPORT_LIST_SUCCESS, GET_EVENT_TRANSACTION_TYPES_SUCCESS } from '@/state/actionTypes';
import { firstOfEach } from '@/state/firstOfEach';
import type { Owned } from '@/state/selectors';
import { sliceReducer } from '@/state/sliceReducer';

export type ReportedEvent = Events['eventList'][number] & Owned;

type Page = { list: ReportedEvent[]; isLoadMore: boolean; uuid: string };

const initialState = {
  typeList: [] as TransactionTypes['transactionTypes'],
  list: [] as ReportedEvent[],
};

/** A first page replaces its profile's events. Of an event that comes twice, the later copy stays. */
function merge(held: ReportedEvent[], { list, isLoadMore, uuid }: Page) {
  // The fresh page goes in front of what is kept, so for an `id` found in both the copy from the
  // latest answer is met first.
  const kept = isLoadMore ? held : held.filter((event) => event.uuid !== uuid);
  return firstOfEach([...list, ...kept], 'id');
}

export const report = sliceReducer(
  initialState,
  {
    [GET_EVENT_TRANSACTION_TYPES_SUCCESS]: 'typeList',
    [GET_EVENT_REPORT_LIST_SUCCESS]: ({ list }, page: Page) => ({ list: merge(list, page) }),
  },
  { lasts: 'profile', keeps: ['list'] },
);
