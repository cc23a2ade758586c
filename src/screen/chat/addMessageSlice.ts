import {
  GET_ADMIN_GROUP_LIST_FAILURE,
  GET_ADMIN_GROUP_LIST_LOADING,
  GET_ADMIN_GROUP_LIST_SUCCESSFUL,
  HIDE_MODAL_ERROR_GROUP_ADMINS,
} from '@/state/actionTypes';
import { sliceReducer } from '@/state/sliceReducer';

/** A group of the bank that takes messages. */
export type GroupOption = { title: string; value: number };

const initialState = { adminGroupList: [] as GroupOption[], getAdminLoading: false, getAdminError: '' };

export const addMessage = sliceReducer(
  initialState,
  {
    [GET_ADMIN_GROUP_LIST_LOADING]: () => ({ getAdminLoading: true, getAdminError: '' }),
    [GET_ADMIN_GROUP_LIST_SUCCESSFUL]: (_, adminGroupList: GroupOption[]) => ({
      adminGroupList,
      getAdminLoading: false,
    }),
    [GET_ADMIN_GROUP_LIST_FAILURE]: (_, getAdminError: string) => ({
      getAdminLoading: false,
      getAdminError,
    }),
    [HIDE_MODAL_ERROR_GROUP_ADMINS]: () => ({ getAdminError: '' }),
  },
  { lasts: 'profile' },
);
