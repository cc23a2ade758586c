/*
 * A successful load replaces `data` whole. Loading and failure have no handler here, so the former
 * people outlast a failed reload.
 */
import type { DestinationPerson } from '@/api/answers/destinations';
import { GET_CONTACT_DIST_LIST_SUCCESS } from '@/state/actionTypes';
import { sliceReducer } from '@/state/sliceReducer';

const initialState = { data: [] as DestinationPerson[] };

/** The people of the customer's destination book. */
export const contactDestinationsList = sliceReducer(
  initialState,
  {
    [GET_CONTACT_DIST_LIST_SUCCESS]: 'data',
  },
  { lasts: 'profile' },
);
