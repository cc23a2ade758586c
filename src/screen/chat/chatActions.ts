import type { Conversation } from '../../api/answers/chat';
import { bankApi } from '../../api/bankApi';
import type { HttpResponse } from '../../api/http';
import type { Envelope, Id } from '../../api/rows';
import { stringsI18n } from '../../i18n';
import {
  ADD_MESSAGE_SUCCESSFUL,
  CLEAR_SELECT_CONVERSATION,
  DELETE_CONVERSATION_FAILURE,
  DELETE_CONVERSATION_LOADING,
  DELETE_CONVERSATION_SUCCESSFUL,
  GET_ADMIN_GROUP_LIST_FAILURE,
  GET_ADMIN_GROUP_LIST_LOADING,
  GET_ADMIN_GROUP_LIST_SUCCESSFUL,
  GET_CONVERSATION_HIDE_MODAL,
  GET_CONVERSATION_LIST_FAILURE,
  GET_CONVERSATION_LIST_LOADING,
  GET_CONVERSATION_LIST_SUCCESSFUL,
  GET_MESSAGES_LIST_FAILURE,
  GET_MESSAGES_LIST_LOADING,
  GET_MESSAGES_LIST_SUCCESSFUL,
  GET_NOTIFICATION_COUNT,
  HIDE_MODAL_ERROR_GROUP_ADMINS,
  SELECT_CONVERSATION,
  SEND_MESSAGE_FAILURE,
  SEND_MESSAGE_HIDE_MODAL,
  SEND_MESSAGE_LOADING,
  SEND_MESSAGE_SUCCESSFUL,
} from '../../state/actionTypes';
import { answerOf, shortWordsOf } from '../../state/askBank';
import { selectUid } from '../../state/selectors';
import { messagesActions } from '../../state/slices/notificationCounts';
import type { AppThunk } from '../../store';
import { THIS_APP } from './chatPageSlice';

// None of these fails: what went wrong is a text in its slice.

type Reply<Answer> = { answer: Answer; failure?: undefined } | { answer?: undefined; failure: string };

async function ask<Answer extends Envelope>(request: Promise<HttpResponse<Answer>>): Promise<Reply<Answer>> {
  const answer = await answerOf(request);
  if (answer?.isSuccessful) return { answer };
  return { failure: shortWordsOf(answer) || stringsI18n.t('main.connectionError') };
}

export const selectConversation = (record: Conversation) => ({
  type: SELECT_CONVERSATION,
  payload: record,
});
export const clearSelection = () => ({ type: CLEAR_SELECT_CONVERSATION });
export const hideListFailure = () => ({ type: GET_CONVERSATION_HIDE_MODAL });
export const hideSendFailure = () => ({ type: SEND_MESSAGE_HIDE_MODAL });
export const hideGroupsFailure = () => ({ type: HIDE_MODAL_ERROR_GROUP_ADMINS });

/** Brings the envelope's badge up to date. The customer hasn't asked for it, so a failure stays silent. */
export const getNotificationCount = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  // A logout closes the inbox too.
  if (!selectUid(getState())) return;
  const { answer } = await ask(bankApi.getNotificationCount());
  if (!answer) return;
  dispatch({ type: GET_NOTIFICATION_COUNT, payload: answer.result });
  dispatch(messagesActions.getNotificationCount(answer.result));
};

export const getConversationsList = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const uuid = selectUid(getState());
  dispatch({ type: GET_CONVERSATION_LIST_LOADING });
  const { answer, failure } = await ask(bankApi.getConversationsList());
  if (!answer) return void dispatch({ type: GET_CONVERSATION_LIST_FAILURE, payload: failure });
  const payload = (answer.list ?? []).map((record) => ({ ...record, uuid }));
  dispatch({ type: GET_CONVERSATION_LIST_SUCCESSFUL, payload });
};

export const deleteConversation =
  (id: number, onDone: () => void): AppThunk<Promise<void>> =>
  async (dispatch) => {
    dispatch({ type: DELETE_CONVERSATION_LOADING });
    const { failure } = await ask(bankApi.deleteConversation(id));
    if (failure) return void dispatch({ type: DELETE_CONVERSATION_FAILURE, payload: failure });
    dispatch({ type: DELETE_CONVERSATION_SUCCESSFUL, payload: id });
    onDone();
    await dispatch(getConversationsList());
  };

export const getAdminGroupList = (): AppThunk<Promise<void>> => async (dispatch) => {
  dispatch({ type: GET_ADMIN_GROUP_LIST_LOADING });
  const { answer, failure } = await ask(bankApi.getAdminGroupList());
  if (!answer) return void dispatch({ type: GET_ADMIN_GROUP_LIST_FAILURE, payload: failure });
  const payload = (answer.list ?? []).map(({ id, title }) => ({ title, value: id }));
  dispatch({ type: GET_ADMIN_GROUP_LIST_SUCCESSFUL, payload });
};

/** A request of the chat page. What it has to store is dropped if another conversation is open by then. */
const inThread =
  <Answer extends Envelope>(
    [loading, successful, failed]: string[],
    request: () => Promise<HttpResponse<Answer>>,
    payloadOf: (answer: Answer) => unknown = (answer) => answer,
  ): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const selectedId = () => getState().conversations.selectedConversation?.id;
    const id = selectedId();
    dispatch({ type: loading });
    const { answer, failure } = await ask(request());
    if (id === selectedId())
      dispatch(
        answer ? { type: successful, payload: payloadOf(answer) } : { type: failed, payload: failure },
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

/** Answers whether the bank has taken the reply. */
export const sendMessage = (reply: { ChatHeadId: Id; Body: string }) =>
  once(
    inThread(
      [SEND_MESSAGE_LOADING, SEND_MESSAGE_SUCCESSFUL, SEND_MESSAGE_FAILURE],
      () => bankApi.sendReplay(reply),
      ({ id, adminUserId, body, date }) => ({ id, adminUserId, body, date, applicationId: THIS_APP }),
    ),
  );

/** Opens a conversation with its first message, and answers whether the bank has taken it. */
export const addMessage = (message: { AdminGroupId: Id; Subject: string; Body: string }) =>
  once(async (dispatch) => {
    const steps = [SEND_MESSAGE_LOADING, ADD_MESSAGE_SUCCESSFUL, SEND_MESSAGE_FAILURE];
    const isSent = await dispatch(inThread(steps, () => bankApi.sendMessage(message)));
    if (isSent) dispatch(getConversationsList());
    return isSent;
  });
