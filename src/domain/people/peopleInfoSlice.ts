import type { MobilePerson } from '@/api/answers/cardlessCash';
import {
  GET_PEOPLE_INFO_LIST_CARD_LESS_FAILURE,
  GET_PEOPLE_INFO_LIST_CARD_LESS_LOADING,
  GET_PEOPLE_INFO_LIST_CARD_LESS_SUCCESSFUL,
  PEOPLE_INFO_LIST_CARD_LESS_HIDE_ERROR,
} from '@/state/actionTypes';
import { sliceReducer } from '@/state/sliceReducer';

const initialState = {
  list: [] as MobilePerson[],
  showError: false,
  serverError: '',
};

/** The saved people who have a mobile number. */
export const peopleInfo = sliceReducer(
  initialState,
  {
    [GET_PEOPLE_INFO_LIST_CARD_LESS_LOADING]: () => ({ showError: false }),
    [GET_PEOPLE_INFO_LIST_CARD_LESS_SUCCESSFUL]: (_, { people }: { people: MobilePerson[] }) => ({
      list: people,
    }),
    [GET_PEOPLE_INFO_LIST_CARD_LESS_FAILURE]: (_, serverError: string) => ({ serverError, showError: true }),
    [PEOPLE_INFO_LIST_CARD_LESS_HIDE_ERROR]: () => ({ showError: false }),
  },
  { lasts: 'profile' },
);
