/*
 * Keeps the chat conversations of a profile, the one being read and a flag for a running deletion.
 * Each handler returns just the fields it changes, so the list and the selection move apart from
 * each other. The chat page reads the selection from here to tell a reply from a new conversation.
 */
import type { Conversation } from '@/api/answers/chat';
import { type OwnEntries, replaceEntries } from '@/domain/pickers/savedEntries';
import {
  CLEAR_SELECT_CONVERSATION,
  DELETE_CONVERSATION_FAILURE,
  DELETE_CONVERSATION_LOADING,
  DELETE_CONVERSATION_SUCCESSFUL,
  GET_CONVERSATION_LIST_SUCCESSFUL,
  SELECT_CONVERSATION,
} from '@/state/actionTypes';
import { firstOfEach } from '@/state/firstOfEach';
import type { Owned } from '@/state/selectors';
import { sliceReducer } from '@/state/sliceReducer';

type Stored = Conversation & Owned;

const initialState = {
  conversations: [] as Stored[],
  /** None while a new conversation is written. */
  selectedConversation: undefined as Conversation | undefined,
  isDeleting: false,
};

export const conversations = sliceReducer(
  initialState,
  {
    [GET_CONVERSATION_LIST_SUCCESSFUL]: (state, loaded: OwnEntries<Stored>) => ({
      conversations: firstOfEach(replaceEntries(state.conversations, loaded), 'id'),
    }),
    [DELETE_CONVERSATION_LOADING]: () => ({ isDeleting: true }),
    // The payload is the id alone. With ids 4, 7 and 9 in the list, 7 leaves 4 and 9; an unknown
    // id leaves the list as it was.
    [DELETE_CONVERSATION_SUCCESSFUL]: (state, deleted: number) => ({
      conversations: state.conversations.filter(({ id }) => id !== deleted),
      isDeleting: false,
    }),
    // The list stays untouched, as nothing was taken out of it while loading.
    [DELETE_CONVERSATION_FAILURE]: () => ({ isDeleting: false }),
    [SELECT_CONVERSATION]: 'selectedConversation',
    [CLEAR_SELECT_CONVERSATION]: () => ({ selectedConversation: undefined }),
  },
  { lasts: 'profile', keeps: ['conversations'] },
);
