import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { FloatIcon } from '@/commons/ktv/FloatIcon';
import { Pressable } from '@/commons/ui/Pressable';
import { useTranslation } from '@/i18n';
import { useAppSelector } from '@/state/hooks';
import type { Entity } from './entities';

type Dialog = typeof import('./AssistantDialog').default;

/** What a page tells the assistant. Each turn takes what the page was last drawn with. */
export type AssistantHost = {
  /** Before the login. */
  vc?: boolean;
  /** What it says first; "full" when the page has nothing left to ask. */
  command: string;
  /** What the page knows already, in words: it is understood together with what the customer says. */
  extraText: string;
  setError: (message: string) => void;
  /** Gets what was understood after each turn, and how many entities are still missing. */
  setVariables?: (entities: Entity[], count: number, subIntent: string) => void;
};

type Props = AssistantHost & {
  /** Called before a conversation, which then begins with what the page has made of it. */
  onPress?: () => void;
  /** A conversation also begins when this is or turns true. */
  openVirtualAssistant?: boolean;
  /** In place of the floating microphone. */
  renderButton?: () => ReactNode;
  disabled?: boolean;
};

/** Lets the customer fill a form, or ask a question, by speaking. Draws nothing unless the bank offers it. */
export function VirtualAssistant(props: Props) {
  const isEnabled = useAppSelector((state) => state.user.configs.isVoiceAssistantEnable === true);
  return isEnabled && <Trigger {...props} />;
}

function Trigger({ onPress, openVirtualAssistant, renderButton, disabled, ...host }: Props) {
  const { t } = useTranslation();
  const [{ Dialog, starts }, setTalk] = useState<{ Dialog?: Dialog; starts: number }>({ starts: 0 });

  function onProcess() {
    onPress?.();
    // The login page draws the trigger at the start: whatever a conversation needs loads at the first press.
    import('./AssistantDialog').then(
      (loaded) => setTalk((former) => ({ Dialog: loaded.default, starts: former.starts + 1 })),
      () => host.setError(t('main.connectionError')),
    );
  }
  const open = useEffectEvent(onProcess);
  useEffect(() => {
    if (openVirtualAssistant) open();
  }, [openVirtualAssistant]);

  return (
    <>
      {renderButton ? (
        <Pressable
          accessibilityLabel={t('common.voiceAssistant')}
          disabled={disabled}
          hitSlop={15}
          onPress={onProcess}
        >
          {renderButton()}
        </Pressable>
      ) : (
        <FloatIcon icon="mic" disabled={disabled} onPress={onProcess} />
      )}
      {Dialog && <Dialog {...host} starts={starts} />}
    </>
  );
}
