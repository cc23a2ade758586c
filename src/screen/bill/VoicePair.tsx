import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { PageFailure } from '@/domain/asking/PageFailure';
import { type Entity, entityOf } from '@/domain/voice/entities';
import { VirtualAssistant } from '@/domain/voice/VirtualAssistant';
import { useTranslation } from '@/i18n';
import type { VoicePassword } from './useVoicePassword';

export type SpokenOrder = {
  /** Asks for what the form lacks; none once it is full. */
  question?: string;
  /** What the form has already, in words. */
  context: string;
  /** A conversation begins. */
  onBegin?: () => void;
  /** Gets what has been understood so far. */
  onHeard: (entities: Entity[]) => void;
};

type Props = {
  order: SpokenOrder;
  password: VoicePassword;
  pin: { clear: () => void; type: (text: string) => void; request: (method: 'sms' | 'dalvira') => unknown };
  /** For an account, which has no kind of password to choose: its dialogue waits for a press. */
  accountPrompt?: { command: string; extraText: string };
  /** The order's dialogue starts by itself. */
  openVirtualAssistant?: boolean;
  /** The password's dialogue follows only the first finished order by itself; after that it waits for a press. */
  followsOnce?: boolean;
};

/** The same in both languages: the assistant speaks Persian. */
const cardPrompt = {
  command: 'درخواست چه نوع رمزی داری رمز پیامکی یا دالویرا یا ایستا ',
  extraText: 'کارت اولوانایی رمز',
};

const methods: Record<string, 'sms' | 'dalvira' | undefined> = { OlvanaCard1: 'sms', OlvanaCard2: 'dalvira' };
const SPOKEN_PIN = 'OlvanaCard3';

/** A form's microphone: it takes the order first, and once nothing is missing, the password. */
export function VoicePair({ order, password, pin, accountPrompt, openVirtualAssistant, followsOnce }: Props) {
  const { t } = useTranslation();
  const isInFront = useIsFocused();
  /** How far the order's dialogue has come. It is "finished" only until the password's has begun. */
  const [stage, setStage] = useState<'none' | 'begun' | 'contextTold' | 'finished'>('none');
  const [hasFollowed, setFollowed] = useState(false);
  const [failure, setFailure] = useState('');
  const isOrdering = stage === 'begun' || stage === 'contextTold';
  const follows = stage === 'finished' && !accountPrompt && !(followsOnce && hasFollowed);

  const setError = (text: string) => setFailure(text || t('main.connectionError'));

  function beginOrder() {
    order.onBegin?.();
    setStage(order.question ? 'begun' : 'none');
  }

  function takeOrder(entities: Entity[], missing: number) {
    order.onHeard(entities);
    setStage(missing ? 'contextTold' : 'finished');
  }

  function beginPassword() {
    if (follows) setFollowed(true);
    pin.clear();
    password.forget();
  }

  // Only after the form is drawn with what was just heard, since an account's code is bound to it.
  const finishOrder = useEffectEvent(() => {
    if (accountPrompt && !order.question) beginPassword();
    // What the form still lacks waits for a press.
    setStage(order.question ? 'begun' : 'none');
  });
  useEffect(() => {
    if (stage === 'finished') finishOrder();
  }, [stage]);

  function takePassword(entities: Entity[], _missing: number, intent = '') {
    const [heard = '', spokenPin] = [entityOf(entities, 'PASSWORD'), entityOf(entities, 'PASS')];
    if (heard) {
      pin.type(heard);
      password.setHeard(heard);
    }
    const method = methods[intent];
    if (method) {
      pin.request(method);
      // After it, since each request begins by taking this back.
      password.awaitCode(true);
    } else if (intent === SPOKEN_PIN && spokenPin) {
      pin.type(spokenPin);
      password.take(spokenPin, heard);
    }
  }

  return (
    <>
      {isOrdering || order.question ? (
        <VirtualAssistant
          key="order"
          command={order.question ?? 'full'}
          // The bank remembers the context of a conversation's first turn.
          extraText={stage === 'contextTold' ? '' : order.context}
          // Not while it lasts, or a return from another page would begin it again.
          openVirtualAssistant={openVirtualAssistant && isInFront && stage === 'none'}
          onPress={beginOrder}
          setVariables={takeOrder}
          setError={setError}
        />
      ) : (
        <VirtualAssistant
          key="password"
          {...(accountPrompt ?? cardPrompt)}
          openVirtualAssistant={follows}
          onPress={beginPassword}
          setVariables={takePassword}
          setError={setError}
        />
      )}
      <PageFailure text={failure} onDismiss={() => setFailure('')} />
    </>
  );
}
