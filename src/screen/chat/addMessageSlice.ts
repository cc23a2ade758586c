import * as types from '../../state/actionTypes';
import { sliceReducer } from '../../state/sliceReducer';

/** A group of the bank that takes messages. */
export type GroupOption = { title: string; value: number };

const initialState = { adminGroupList: [] as GroupOption[], getAdminLoading: false, getAdminError: '' };

export const addMessage = sliceReducer(
  initialState,
  {
    [types.GET_ADMIN_GROUP_LIST_LOADING]: () => ({ getAdminLoading: true, getAdminError: '' }),
    [types.GET_ADMIN_GROUP_LIST_SUCCESSFUL]: (_, adminGroupList: GroupOption[]) => ({
      adminGroupList,
      getAdminLoading: false,
    }),
    [types.GET_ADMIN_GROUP_LIST_FAILURE]: (_, getAdminError: string) => ({
      getAdminLoading: false,
      getAdminError,
    }),
    [types.HIDE_MODAL_ERROR_GROUP_ADMINS]: () => ({ getAdminError: '' }),
  },
  { lasts: 'profile' },
);
