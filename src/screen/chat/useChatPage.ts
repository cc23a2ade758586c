/*
 * Runs the chat page, both for a selected conversation and for a new one. The selection decides
 * everything: with one, the hook loads its messages and sends replies to its chat head; without
 * one, it takes the group and subject from the route and starts a conversation. The thread's state
 * comes from the store, while the text being written lives here.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { onBackKey } from '@/platform/backKey';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { doubtLists } from '@/state/inDoubt';
import type { PageProps } from '@/state/navigation';
import { addMessage, hideSendFailure, receiveMessage, sendMessage } from './chatActions';

/** The parameters are those of a new conversation, which the page writes while none is selected. */
export type ChatPageProps = PageProps<'chatePage', { adminGroupId: number; subject: string }>;

export function useChatPage({ navigation, route }: ChatPageProps) {
  const dispatch = useAppDispatch();
  const selected = useAppSelector((state) => state.conversations.selectedConversation);
  const thread = useAppSelector((state) => state.chatPage);
  const [msg, setMsg] = useState('');
  const { chatHeadId } = thread;
  const { adminGroupId, subject = '' } = route.params ?? {};

  // Does nothing while a new conversation is written. The effect below runs it again whenever
  // another conversation is selected, and the page gets the same function to reload.
  const load = useCallback(() => void (selected && dispatch(receiveMessage(selected))), [dispatch, selected]);
  useEffect(load, [load]);

  // Leaves the going back itself to the navigator.
  useFocusEffect(
    useCallback(
      () =>
        onBackKey(() => {
          doubtLists();
          return false;
        }),
      [],
    ),
  );

  const receiver = selected ? chatHeadId : adminGroupId;

  async function send() {
    if (receiver === undefined) return;
    const sending = selected
      ? sendMessage({ ChatHeadId: receiver, Body: msg }, navigation.isFocused)
      : addMessage({ AdminGroupId: receiver, Subject: subject, Body: msg }, navigation.isFocused);
    // A message that failed stays in the field, so the customer can send it again.
    if (!(await dispatch(sending))) return;
    setMsg('');
    // The customer may have left during the wait; going back then would close a different page.
    if (!selected && navigation.isFocused()) navigation.goBack();
  }

  return {
    ...thread,
    selected,
    load,
    hideFailure: () => dispatch(hideSendFailure()),
    composer: {
      msg,
      onChange: setMsg,
      isSending: thread.sendMsgLoading,
      canSend: receiver !== undefined && msg.trim() !== '',
      onSend: send,
    },
  };
}
