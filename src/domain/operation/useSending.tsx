import { useEffect, useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { ModalMessage } from '../../commons/ktv/ModalMessage';
import { useTranslation } from '../../i18n';
import { useAppNavigation, useBackKey } from '../../state/navigation';
import { hasReceipt, type Outcome, type Receipted, type Unreceipted } from './perform';
import { showReceipt } from './showReceipt';

export type Sending<Said> = {
  send: () => Promise<Outcome<Said>>;
  /** Unless given, the receipt page opens. */
  onReceipt?: (outcome: Receipted<Said>) => void;
  /** It may have been carried out: the form beneath empties itself, so that going back leads to no second one. */
  onUnknown?: () => void;
  /** The customer has closed the dialog of an end without a receipt. */
  onDismiss?: (outcome: Unreceipted<Said>) => void;
  /** `send` still waits for something on the phone, and sends nothing once the customer has left. */
  mayLeave?: boolean;
};

/**
 * The lock of an operation. It shuts at the press and holds the page until the outcome is there; only a plain
 * refusal opens it again. A page that is all about one operation takes `Confirmation`.
 */
export function useSending<Said>({ send, onReceipt, onUnknown, onDismiss, mayLeave }: Sending<Said>) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const [stage, setStage] = useState<'open' | 'sending' | Outcome['end']>('open');
  const [failure, setFailure] = useState<Unreceipted<Said>>();
  // Two presses can come before the page is drawn again.
  const isTaken = useRef(false);
  const isUnderWay = useRef(false);
  const isOnShow = useRef(false);

  const isHeld = stage === 'sending' && !mayLeave;
  useBackKey({ isHeld });
  useEffect(() => {
    isOnShow.current = true;
    return () => {
      isOnShow.current = false;
    };
  }, []);

  const reopen = () => {
    if (isUnderWay.current) return;
    isTaken.current = false;
    setStage('open');
  };

  async function confirm() {
    if (isTaken.current) return;
    isTaken.current = true;
    isUnderWay.current = true;
    setStage('sending');
    Keyboard.dismiss();
    const outcome = await send();
    isUnderWay.current = false;
    if (!isOnShow.current) return;
    if (outcome.end === 'refused') reopen();
    else setStage(outcome.end);
    if (outcome.end === 'unknown') onUnknown?.();
    if (!hasReceipt(outcome)) setFailure(outcome);
    else if (onReceipt) onReceipt(outcome);
    else showReceipt(navigation);
  }

  const dismiss = () => {
    setFailure(undefined);
    if (failure) onDismiss?.(failure);
  };

  return {
    confirm,
    isSending: stage === 'sending',
    isHeld,
    isShut: stage !== 'open',
    isUnknown: stage === 'unknown',
    /** For a form that stays on show, once it has been emptied for the next operation. Not while one is under way. */
    reopen,
    /** Tells a refusal or an unknown outcome; the page draws it. */
    dialog: (
      <ModalMessage
        isModalVisible={Boolean(failure)}
        title={t(stage === 'unknown' ? 'common.outcomeUnknownTitle' : 'main.OPFailed')}
        message={failure?.text}
        forceMessage
        onDismiss={dismiss}
      />
    ),
  };
}
