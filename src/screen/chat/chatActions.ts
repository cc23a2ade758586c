import type { ChatMessage, Conversation } from '@/api/answers/chat';
import { bankApi } from '@/api/bankApi';
import type { Envelope, Id } from '@/api/rows';
import { resourcesI18n } from '@/i18n';
import {
  ADD_MESSAGE_SUCCESSFUL,
  CLEAR_SELECT_CONVERSATION,
  DELETE_CONVERSATION_FAILURE,
  DELETE_CONVERSATION_LOADING,
  DELETE_CONVERSATION_SUCCESSFUL,
  GET_ADMIN_GROUP_LIST_FAILURE,
  GET_ADMIN_GROUP_LIST_LOADING,
  GET_ADMIN_GROUP_LIST_SUCCESSFUL,
  GET_CONVERSATION_LIST_FAILURE,
  GET_CONVERSATION_LIST_LOADING,
  GET_CONVERSATION_LIST_SUCCESSFUL,
  GET_MESSAGES_LIST_FAILURE,
  GET_MESSAGES_LIST_LOADING,
  GET_MESSAGES_LIST_SUCCESSFUL,
  GET_NOTIFICATION_COUNT,
  SELECT_CONVERSATION,
  SEND_MESSAGE_FAILURE,
  SEND_MESSAGE_HIDE_MODAL,
  SEND_MESSAGE_LOADING,
  SEND_MESSAGE_SUCCESSFUL,
} from '@/state/actionTypes';
import { alertFailure, answerOrThrow, askBank, attempt, shortWordsOf } from '@/state/askBank';
import { doubtLists } from '@/state/inDoubt';
import { selectUid } from '@/state/selectors';
import { messagesActions } from '@/state/slices/notificationCounts';
import type { AppThunk } from '@/store';
import { THIS_APP } from './chatPageSlice';

// None of these fails: what went wrong is a text, in its slice or as what the thunk gives.

export const selectConversation = (record: Conversation) => ({
  type: SELECT_CONVERSATION,
  payload: record,
});
export const clearSelection = () => ({ type: CLEAR_SELECT_CONVERSATION });
export const hideSendFailure = () => ({ type: SEND_MESSAGE_HIDE_MODAL });

/** Brings the envelope's badge up to date. The customer hasn't asked for it, so a failure stays silent. */
export const getNotificationCount = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  // A logout closes the inbox too.
  if (!selectUid(getState())) return;
  const { said } = await askBank(bankApi.getNotificationCount);
  if (!said) return;
  dispatch({ type: GET_NOTIFICATION_COUNT, payload: said.result });
  dispatch(messagesActions.getNotificationCount(said.result));
};

export const getConversationsList = () =>
  attempt(
    [GET_CONVERSATION_LIST_LOADING, GET_CONVERSATION_LIST_SUCCESSFUL, GET_CONVERSATION_LIST_FAILURE],
    bankApi.getConversationsList,
    ({ list }, state) => {
      const uuid = selectUid(state);
      return { uuid, entries: (list ?? []).map((record) => ({ ...record, uuid })) };
    },
    shortWordsOf,
  );

export const deleteConversation = (id: number) =>
  attempt(
    [DELETE_CONVERSATION_LOADING, DELETE_CONVERSATION_SUCCESSFUL, DELETE_CONVERSATION_FAILURE],
    () => bankApi.deleteConversation(id),
    () => id,
    shortWordsOf,
  );

export const getAdminGroupList = () =>
  attempt(
    [GET_ADMIN_GROUP_LIST_LOADING, GET_ADMIN_GROUP_LIST_SUCCESSFUL, GET_ADMIN_GROUP_LIST_FAILURE],
    bankApi.getAdminGroupList,
    ({ list }) => (list ?? []).map(({ id, title }) => ({ title, value: id })),
    shortWordsOf,
  );

/**
 * A request of the chat page. What it has to store is dropped if another conversation is open by then. The page tells a
 * failure itself; that of a message whose page has been left is told over whatever is in front.
 */
const inThread =
  <Answer extends Envelope>(
    [loading, successful, failed]: string[],
    request: () => Promise<{ data: Answer }>,
    payloadOf: (answer: Answer) => unknown = (answer) => answer,
    isPageInFront = () => true,
  ): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const selectedId = () => getState().conversations.selectedConversation?.id;
    const id = selectedId();
    dispatch({ type: loading });
    const { said, refusal, failure } = await askBank(request, shortWordsOf);
    const isLeft = !said && !isPageInFront();
    if (id === selectedId())
      dispatch(
        said
          ? { type: successful, payload: payloadOf(said) }
          : { type: failed, payload: isLeft ? '' : failure },
      );
    // A lost connection has no words of its own to add.
    if (isLeft)
      dispatch(
        alertFailure(
          [resourcesI18n.t('Conversations.notSent'), refusal && failure].filter(Boolean).join('\n'),
        ),
      );
    return !failure;
  };

export const receiveMessage = ({ id, isFromOldIb }: Conversation) =>
  inThread([GET_MESSAGES_LIST_LOADING, GET_MESSAGES_LIST_SUCCESSFUL, GET_MESSAGES_LIST_FAILURE], () =>
    bankApi.reveiveMessages({ id, isFromOldIb: !!isFromOldIb }),
  );

/** Sends nothing while another message is on its way. */
const once =
  (sending: AppThunk<Promise<boolean>>): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) =>
    !getState().chatPage.sendMsgLoading && dispatch(sending);

/**
 * Sends what the bank may have taken although its answer is lost: then `find` looks for it there, or throws if it
 * can't. So it does before another try, since the connection may have been away until then.
 */
async function sendOrFind<Answer extends object>(
  isRetry: boolean,
  send: () => Promise<{ data: Answer & Envelope }>,
  find: () => Promise<Answer | undefined>,
) {
  const look = async () => {
    const found = await find();
    return found && { data: { ...found, isSuccessful: true } };
  };
  const taken = isRetry && (await look());
  if (taken) return taken;
  try {
    return await send();
  } catch (lost) {
    const taken = await look();
    if (!taken) throw lost;
    return taken;
  }
}

/** Answers whether the bank has taken the reply. */
export const sendMessage = (reply: { ChatHeadId: Id; Body: string }, isPageInFront: () => boolean) =>
  once((dispatch, getState) => {
    const { conversations, chatPage } = getState();
    const { id = 0, isFromOldIb = false } = conversations.selectedConversation ?? {};
    const isNew = (message: ChatMessage) => !chatPage.chats.some((known) => known.id === message.id);
    const sending = () =>
      sendOrFind<ChatMessage>(
        chatPage.isRetry,
        () => bankApi.sendReplay(reply),
        async () => {
          const { chats } = await answerOrThrow(() => bankApi.reveiveMessages({ id, isFromOldIb }));
          return chats?.find((one) => !one.adminUserId && one.body === reply.Body && isNew(one));
        },
      );
    return dispatch(
      inThread(
        [SEND_MESSAGE_LOADING, SEND_MESSAGE_SUCCESSFUL, SEND_MESSAGE_FAILURE],
        sending,
        ({ id, adminUserId, body, date }) => ({ id, adminUserId, body, date, applicationId: THIS_APP }),
        isPageInFront,
      ),
    );
  });

/** Opens a conversation with its first message, and answers whether the bank has taken it. */
export const addMessage = (
  message: { AdminGroupId: Id; Subject: string; Body: string },
  isPageInFront: () => boolean,
) =>
  once(async (dispatch, getState) => {
    const steps = [SEND_MESSAGE_LOADING, ADD_MESSAGE_SUCCESSFUL, SEND_MESSAGE_FAILURE];
    const { conversations: inbox, chatPage } = getState();
    const isNew = ({ id }: Conversation) => !inbox.conversations.some((known) => known.id === id);
    const sending = () =>
      sendOrFind<object>(
        chatPage.isRetry,
        () => bankApi.sendMessage(message),
        async () => {
          const { list } = await answerOrThrow(bankApi.getConversationsList);
          const found = list?.find((one) => one.subject === message.Subject && isNew(one));
          // The phone may never have seen an older one with the same subject.
          const thread = found && (await answerOrThrow(() => bankApi.reveiveMessages(found)));
          return thread?.chats?.find(({ body }) => body === message.Body);
        },
      );
    const isSent = await dispatch(inThread(steps, sending, () => undefined, isPageInFront));
    if (isSent) doubtLists();
    return isSent;
  });
