import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { FullScreenLoading } from '@/commons/ktv/FullScreenLoading';
import { useAppSelector } from '@/state/hooks';
import { selectProfileKey } from '@/state/selectors';
import { NOT_RECEIVED } from './audio';
import { beginConversation, type Conversation, type Step } from './conversation';
import { CANCELLED } from './speech';
import { VoiceModal } from './VoiceModal';

type Props = {
  /** A conversation begins whenever this becomes another number than 0. */
  starts: number;
  vc?: boolean;
  /** What is said and asked. A text that it throws ends the conversation and is shown. */
  talk: (conversation: Conversation) => Promise<void>;
  setError: (message: string) => void;
};

/** Holds conversations and shows them. Each ends with its sheet, its page or the customer's profile. */
export function VoiceDialog({ starts, vc = false, talk, setError }: Props) {
  const [step, setStep] = useState<Step>();
  const current = useRef<Conversation>(undefined);
  const isFocused = useIsFocused();
  const customer = useAppSelector(selectProfileKey);

  const fail = useEffectEvent(setError);
  const begin = useEffectEvent(() => {
    if (!isFocused) return;
    const conversation = beginConversation(vc, setStep);
    current.current = conversation;
    talk(conversation).catch((failure) => {
      if (conversation.isClosed()) return;
      conversation.close();
      // Any other failure is the phone's: its recorder, its player or its files.
      fail(typeof failure === 'string' ? failure : NOT_RECEIVED);
    });
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: a change of either ends the conversation
  useEffect(() => () => current.current?.close(), [isFocused, customer]);
  useEffect(() => {
    if (starts) begin();
  }, [starts]);

  function dismiss() {
    current.current?.close();
    if (step?.status === 'process') setError(CANCELLED);
  }

  const isPreparing = step?.status === 'prepare';
  return (
    <>
      <FullScreenLoading loading={isPreparing} />
      <VoiceModal step={isPreparing ? undefined : step} close={dismiss} />
    </>
  );
}
