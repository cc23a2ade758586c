/*
 * Puts a microphone into a PIN field and turns a press into a request for a code or into a filled
 * field. A token type with a fixed sentence goes through `announce`, which says it and requests
 * the code; otherwise a `VirtualAssistant` asks, and `understand` maps its intent to the same
 * callbacks. Failures of both ways meet in one dialog.
 */
import { useState } from 'react';
import { TOKEN_TYPE } from '@/bank/appConstants';
import { FailureDialog } from '@/commons/ktv/FailureDialog';
import type { PinRequestProps } from '@/commons/ktv/PinRequest';
import { Picture } from '@/commons/ui/Picture';
import { Pressable } from '@/commons/ui/Pressable';
import { useTranslation } from '@/i18n';
import { textOf } from '@/state/askBank';
import { type Entity, entityOf } from './entities';
import { VirtualAssistant } from './VirtualAssistant';

// The assistant speaks Persian only.
const QUESTION = 'درخواست چه نوع رمزی داری رمز پیامکی یا دالویرا یا ایستا ';
/**
 * A type without an entry here gets the spoken question instead.
 */
const answers: Record<number, string | undefined> = {
  [TOKEN_TYPE.TMP]: 'رمز پیامکی ارسال شد',
  [TOKEN_TYPE.SFT]: 'فیلد رمز تکمیل گردید',
};

type Props = {
  isCard?: boolean;
  /** An account's `TOKEN_TYPE`. */
  tokenType?: number | null;
  status?: PinRequestProps['dynPinStatus'];
  onRequest: (method: 'sms' | 'dalvira') => void;
  /** Gets a PIN that was spoken. */
  setInput: (text: string) => void;
};

/**
 * A microphone within a PIN field, which takes the wish for a PIN. There is no choice for accounts: theirs is
 * made, and that is said aloud.
 */
export function PinVoice({ isCard, tokenType, status = 'init', onRequest, setInput }: Props) {
  const { t } = useTranslation();
  const [failure, setFailure] = useState('');
  const answer = answers[tokenType ?? 0];
  const microphone = <Picture name="mic" color="#707070" />;

  // Order matters: a refused permission or a failed voice throws before `onRequest`, so no code is
  // requested. Playing is not awaited, so the request goes out while the sentence is heard, and a
  // failure of the player does not stop it.
  async function announce(text: string) {
    const { checkPermissions, play } = await import('./audio');
    const { convertTextToVoice } = await import('./speech');
    if (!(await checkPermissions())) throw 'لطفا دسترسی به میکروفون را فعال کنید';
    play(await convertTextToVoice(false, text)).catch(() => {});
    onRequest(tokenType === TOKEN_TYPE.SFT ? 'dalvira' : 'sms');
  }

  // Runs after each turn, also while something is missing. A third intent without a spoken PIN
  // therefore leaves the field as it is, and an intent not named here does nothing.
  function understand(entities: Entity[], _missing: number, intent: string) {
    const pin = entityOf(entities, 'PASS');
    if (intent === 'OlvanaCard1') onRequest('sms');
    if (intent === 'OlvanaCard2') onRequest('dalvira');
    if (intent === 'OlvanaCard3' && pin) setInput(pin);
  }

  return (
    <>
      {answer ? (
        <Pressable
          accessibilityLabel={t('common.voiceAssistant')}
          hitSlop={10}
          onPress={() => announce(answer).catch((reason) => setFailure(textOf(reason)))}
        >
          {microphone}
        </Pressable>
      ) : (
        <VirtualAssistant
          command={QUESTION}
          disabled={status !== 'init'}
          extraText={isCard ? 'کارت اولوانا' : ''}
          renderButton={() => microphone}
          setError={setFailure}
          setVariables={understand}
        />
      )}
      <FailureDialog text={failure} title="عملیات ناموفق" onDismiss={() => setFailure('')} />
    </>
  );
}
