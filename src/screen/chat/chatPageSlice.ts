import type { ChatMessage, ChatThread } from '../../api/answers/chat';
import * as types from '../../state/actionTypes';
import { sliceReducer } from '../../state/sliceReducer';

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
};

export const chatPage = sliceReducer(
  initialState,
  {
    [types.SELECT_CONVERSATION]: () => initialState,
    [types.CLEAR_SELECT_CONVERSATION]: () => initialState,
    [types.GET_MESSAGES_LIST_LOADING]: () => ({ isLoading: true, error: '' }),
    [types.GET_MESSAGES_LIST_SUCCESSFUL]: (_, { chats, chatHeadId }: ChatThread) => ({
      chats: chats ?? [],
      chatHeadId,
      isLoading: false,
    }),
    [types.GET_MESSAGES_LIST_FAILURE]: (_, error: string) => ({ isLoading: false, error }),
    [types.SEND_MESSAGE_LOADING]: () => ({ sendMsgLoading: true }),
    [types.SEND_MESSAGE_SUCCESSFUL]: ({ chats }, message: ChatMessage) => ({
      // A thread that was opened anew meanwhile has it already.
      chats: [message, ...chats.filter(({ id }) => id !== message.id)],
      sendMsgLoading: false,
    }),
    [types.ADD_MESSAGE_SUCCESSFUL]: () => ({ sendMsgLoading: false }),
    [types.SEND_MESSAGE_FAILURE]: (_, sendMsgError: string) => ({ sendMsgLoading: false, sendMsgError }),
    [types.SEND_MESSAGE_HIDE_MODAL]: () => ({ sendMsgError: '' }),
  },
  { lasts: 'profile' },
);
