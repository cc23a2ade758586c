import type { DestinationPerson } from '@/api/answers/destinations';
import {
  GET_CONTACT_DIST_LIST_FAILURE,
  GET_CONTACT_DIST_LIST_LOADING,
  GET_CONTACT_DIST_LIST_SUCCESS,
} from '@/state/actionTypes';
import { sliceReducer } from '@/state/sliceReducer';

const initialState = {
  data: [] as DestinationPerson[],
  getContactListLoading: false,
  /** Why the last load has failed. */
  serverError: null as string | null,
};

/** The people of the customer's destination book. */
export const contactDestinationsList = sliceReducer(
  initialState,
  {
    [GET_CONTACT_DIST_LIST_LOADING]: () => ({ getContactListLoading: true, serverError: null }),
    [GET_CONTACT_DIST_LIST_SUCCESS]: (_, { data }: { data: DestinationPerson[] }) => ({
      data,
      getContactListLoading: false,
    }),
    [GET_CONTACT_DIST_LIST_FAILURE]: (_, serverError: string) => ({
      serverError,
      getContactListLoading: false,
    }),
  },
  { lasts: 'profile' },
);
