import { GET_ADMIN_GROUP_LIST_SUCCESSFUL } from '@/state/actionTypes';
import { sliceReducer } from '@/state/sliceReducer';

/** A group of the bank that takes messages. */
export type GroupOption = { title: string; value: number };

const initialState = { adminGroupList: [] as GroupOption[] };

export const addMessage = sliceReducer(
  initialState,
  { [GET_ADMIN_GROUP_LIST_SUCCESSFUL]: 'adminGroupList' },
  { lasts: 'profile' },
);
