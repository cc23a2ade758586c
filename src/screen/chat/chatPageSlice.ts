import type { ChatMessage, ChatThread } from '@/api/answers/chat';
import {
  ADD_MESSAGE_SUCCESSFUL,
  CLEAR_SELECT_CONVERSATION,
  GET_MESSAGES_LIST_FAILURE,
  GET_MESSAGES_LIST_LOADING,
  GET_MESSAGES_LIST_SUCCESSFUL,
  SELECT_CONVERSATION,
  SEND_MESSAGE_FAILURE,
  SEND_MESSAGE_HIDE_MODAL,
  SEND_MESSAGE_LOADING,
  SEND_MESSAGE_SUCCESSFUL,
} from '@/state/actionTypes';
import { sliceReducer } from '@/state/sliceReducer';

/** The `applicationId` of what is written in this app. */
export const THIS_APP = 7;

const initialState = {
  isLoading: false,
  /** Why the thread could not be loaded. */
  error: '',
  /** The newest first. */
  chats: [] as ChatMessage[],
  /** Where replies go; none until the thread has loaded. */
  chatHeadId: undefined as number | undefined,
  sendMsgLoading: false,
  sendMsgError: '',
  /** The last message has failed. The bank may have taken it all the same. */
  isRetry: false,
};

export const chatPage = sliceReducer(
  initialState,
  {
    [SELECT_CONVERSATION]: () => initialState,
    [CLEAR_SELECT_CONVERSATION]: () => initialState,
    [GET_MESSAGES_LIST_LOADING]: () => ({ isLoading: true, error: '' }),
    [GET_MESSAGES_LIST_SUCCESSFUL]: (_, { chats, chatHeadId }: ChatThread) => ({
      chats: chats ?? [],
      chatHeadId,
      isLoading: false,
    }),
    [GET_MESSAGES_LIST_FAILURE]: (_, error: string) => ({ isLoading: false, error }),
    [SEND_MESSAGE_LOADING]: () => ({ sendMsgLoading: true }),
    [SEND_MESSAGE_SUCCESSFUL]: ({ chats }, message: ChatMessage) => ({
      // A thread that was opened anew meanwhile has it already.
      chats: [message, ...chats.filter(({ id }) => id !== message.id)],
      sendMsgLoading: false,
      isRetry: false,
    }),
    [ADD_MESSAGE_SUCCESSFUL]: () => ({ sendMsgLoading: false, isRetry: false }),
    [SEND_MESSAGE_FAILURE]: (_, sendMsgError: string) => ({
      sendMsgLoading: false,
      sendMsgError,
      isRetry: true,
    }),
    [SEND_MESSAGE_HIDE_MODAL]: () => ({ sendMsgError: '' }),
  },
  { lasts: 'profile' },
);
