/*
 * Holds the loop of a form filled by voice. `VoiceDialog` calls `talk` when `starts` changes; each
 * turn then listens, checks a spoken source, gives the page the entities and says the next
 * question, until the count of missing ones is 0.
 */
import { useLayoutEffect, useRef } from 'react';
import { resourcesI18n } from '@/i18n';
import { useAppDispatch } from '@/state/hooks';
import type { Conversation } from './conversation';
import { checkSpokenSource } from './spokenSource';
import type { AssistantHost } from './VirtualAssistant';
import { VoiceDialog } from './VoiceDialog';

/** Asks and listens until nothing is missing. */
export default function AssistantDialog({ starts, ...host }: AssistantHost & { starts: number }) {
  const dispatch = useAppDispatch();
  const latest = useRef(host);
  // `talk` outlives the render that began it. Through this ref later turns reach the page's
  // present `extraText` and `setVariables`, not those of the start.
  useLayoutEffect(() => {
    latest.current = host;
  });

  async function talk({ say, listen, wait, close }: Conversation) {
    const { vc = false, command } = host;
    if (command === 'full') throw resourcesI18n.t('VirtualAssistant.full');
    await say(command);
    while (true) {
      const answer = await listen(() => latest.current.extraText);
      await wait(dispatch(checkSpokenSource(answer, vc)));
      const { entities, count, subIntent, text } = answer;
      // At the counter the answer stays on the sheet until the customer closes it.
      if (vc && !count) return say(text);
      // Closes before the page is told, so the sheet is already gone when the page acts on the
      // complete answer.
      if (!count) close();
      latest.current.setVariables?.(entities, count, subIntent);
      if (!count) return;
      await say(text);
    }
  }

  return <VoiceDialog starts={starts} vc={host.vc} talk={talk} setError={host.setError} />;
}
