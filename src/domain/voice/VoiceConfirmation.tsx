import { useEffectEvent } from 'react';
import type { Conversation } from './conversation';
import { VoiceDialog } from './VoiceDialog';

type Props = {
  /** The exchange begins when this is or turns true. */
  openVirtualAssistant?: boolean;
  command: string;
  setError: (message: string) => void;
  /** Gets a yes, a no, or nothing if the answer was neither. */
  setVariables: (confirm?: boolean) => void;
};

/** Reads a summary aloud and takes the customer's spoken yes or no. It has no button of its own. */
export function VoiceConfirmation({ openVirtualAssistant, command, setError, setVariables }: Props) {
  const answer = useEffectEvent(setVariables);

  async function talk({ say, listen, close }: Conversation) {
    await say(command);
    const { confirm } = await listen();
    close();
    answer(confirm);
  }

  return <VoiceDialog starts={openVirtualAssistant ? 1 : 0} talk={talk} setError={setError} />;
}
