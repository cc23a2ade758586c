import type { Conversation } from '@/api/answers/chat';
import {
  CLEAR_SELECT_CONVERSATION,
  DELETE_CONVERSATION_FAILURE,
  DELETE_CONVERSATION_LOADING,
  DELETE_CONVERSATION_SUCCESSFUL,
  GET_CONVERSATION_HIDE_MODAL,
  GET_CONVERSATION_LIST_FAILURE,
  GET_CONVERSATION_LIST_LOADING,
  GET_CONVERSATION_LIST_SUCCESSFUL,
  SELECT_CONVERSATION,
} from '@/state/actionTypes';
import { firstOfEach } from '@/state/firstOfEach';
import type { Owned } from '@/state/selectors';
import { sliceReducer } from '@/state/sliceReducer';

type Stored = Conversation & Owned;

const initialState = {
  /** The latest load first; what the bank no longer lists stays behind it. */
  conversations: [] as Stored[],
  /** None while a new conversation is written. */
  selectedConversation: undefined as Conversation | undefined,
  /** The list is loaded, or a conversation deleted. */
  isLoading: false,
  error: '',
};

const failed = (_: typeof initialState, error: string) => ({ isLoading: false, error });

export const conversations = sliceReducer(
  initialState,
  {
    [GET_CONVERSATION_LIST_LOADING]: () => ({ isLoading: true }),
    [GET_CONVERSATION_LIST_SUCCESSFUL]: (state, loaded: Stored[]) => ({
      conversations: firstOfEach([...loaded, ...state.conversations], 'id'),
      isLoading: false,
    }),
    [GET_CONVERSATION_LIST_FAILURE]: failed,
    [DELETE_CONVERSATION_LOADING]: () => ({ isLoading: true }),
    [DELETE_CONVERSATION_SUCCESSFUL]: (state, deleted: number) => ({
      conversations: state.conversations.filter(({ id }) => id !== deleted),
      isLoading: false,
    }),
    [DELETE_CONVERSATION_FAILURE]: failed,
    [SELECT_CONVERSATION]: (_, selectedConversation: Conversation) => ({
      selectedConversation,
      isLoading: false,
      error: '',
    }),
    [CLEAR_SELECT_CONVERSATION]: () => ({ selectedConversation: undefined }),
    [GET_CONVERSATION_HIDE_MODAL]: () => ({ error: '' }),
  },
  { lasts: 'profile', keeps: ['conversations'] },
);
