/*
 * Draws one of two microphones, depending on whether `answers` has a sentence for `tokenType`.
 * With a sentence, a press speaks it and then requests the code; without one, `VirtualAssistant`
 * puts the question and `understand` turns the intent into a request or fills in the spoken PIN.
 * Failures of both ways land in `failure`, whose dialog is open as long as that string isn't
 * empty.
 */
import { useState } from 'react';
import { TOKEN_TYPE } from '../../bank/appConstants';
import { writeDocument } from '../../platform/files';
import { askPermissions } from '../../platform/permissions';
import { playSound } from '../../platform/sound';
import { VirtualAssistant } from '../components/VirtualAssistant';
import { convertTextToVoice } from '../helpers/speech';
import { Picture } from '../ui/Picture';
import { Pressable } from '../ui/Pressable';
import { ModalMessage } from './ModalMessage';
import type { PinRequestProps } from './PinRequest';

// The assistant speaks Persian only.
const QUESTION = 'درخواست چه نوع رمزی داری رمز پیامکی یا دالویرا یا ایستا ';
const answers: Record<number, string | undefined> = {
  [TOKEN_TYPE.TMP]: 'رمز پیامکی ارسال شد',
  [TOKEN_TYPE.SFT]: 'فیلد رمز تکمیل گردید',
};

type Props = PinRequestProps & {
  /** Gets a PIN that was spoken. */
  setInput?: (text: string) => void;
};

/** Takes the wish for a PIN by voice. There is no choice for accounts: theirs is made, and that is said aloud. */
export default function PinVoice({
  tokenType,
  showDynPin,
  dynPinStatus = 'init',
  onDynPinPress,
  onRequestCode,
  setInput,
}: Props) {
  const [failure, setFailure] = useState('');
  // Null and undefined are looked up as 0.
  const answer = answers[tokenType ?? 0];

  // The requests come last, so a refused permission or a failed conversion sends nothing. Playing
  // isn't awaited and its failure is dropped: once the sound is written, the code is requested
  // even if nobody hears it.
  async function speak(text: string) {
    // Throws a bare string because the catch at the button passes it on to `setFailure`, to be
    // shown as it is.
    if (!(await askPermissions(['storage', 'microphone']))) throw 'لطفا دسترسی به میکروفون را فعال کنید';
    const sound = await convertTextToVoice(text);
    const address = await writeDocument('sound.aac', sound).catch(() => undefined);
    if (!address) return;
    playSound(address).catch(() => {});
    onDynPinPress?.();
    onRequestCode?.();
  }

  // Acts on three intents and ignores the rest. The third needs a `PASS` entity as well; without
  // it the field stays as it was.
  function understand(entities: { name: string; value: string }[], _missing: number, intent: string) {
    const pin = entities.find(({ name }) => name === 'PASS')?.value;
    if (intent === 'OlvanaCard1') onDynPinPress?.({ key: 'sms' });
    if (intent === 'OlvanaCard2') onDynPinPress?.({ key: 'dalvira' });
    if (intent === 'OlvanaCard3' && pin) setInput?.(pin);
  }

  return (
    <>
      {answer ? (
        <Pressable
          accessibilityLabel="دستیار صوتی"
          hitSlop={10}
          onPress={() => speak(answer).catch(setFailure)}
        >
          <Picture name="mic" color="#707070" />
        </Pressable>
      ) : (
        <VirtualAssistant
          smallIcon
          command={QUESTION}
          disabled={dynPinStatus !== 'init'}
          extraText={showDynPin === undefined ? '' : 'کارت اولوانا'}
          setError={setFailure}
          setVariables={understand}
        />
      )}
      <ModalMessage
        isModalVisible={failure !== ''}
        title="عملیات ناموفق"
        message={failure}
        onDismiss={() => setFailure('')}
      />
    </>
  );
}
