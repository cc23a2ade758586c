/*
 * Keeps the saved people for the length of a profile. Each successful load replaces the whole
 * list; loading and failure change nothing here.
 */
import type { MobilePerson } from '@/api/answers/cardlessCash';
import { GET_PEOPLE_INFO_LIST_CARD_LESS_SUCCESSFUL } from '@/state/actionTypes';
import { sliceReducer } from '@/state/sliceReducer';

const initialState = { list: [] as MobilePerson[] };

/** The saved people who have a mobile number. */
export const peopleInfo = sliceReducer(
  initialState,
  {
    [GET_PEOPLE_INFO_LIST_CARD_LESS_SUCCESSFUL]: (_, { people }: { people: MobilePerson[] }) => ({
      list: people,
    }),
  },
  { lasts: 'profile' },
);
