import { useEffect, useRef, useState } from 'react';
import { Keyboard, View } from 'react-native';
import { ModalMessage } from '@/commons/ktv/ModalMessage';
import { Layer } from '@/commons/ui/Layer';
import { withFreshBalances } from '@/domain/records/freshBalances';
import { useTranslation } from '@/i18n';
import { useAppDispatch } from '@/state/hooks';
import { doubtLists, reloadDoubted } from '@/state/inDoubt';
import { useAppNavigation, useBackKey } from '@/state/navigation';
import { commonActions } from '@/state/slices/common';
import { untold } from '@/state/untold';
import { reportFault } from '@/state/workers';
import { noticeOf } from './noticeOf';
import { departures, hasReceipt, type Outcome, type Receipted, type Unreceipted, unsent } from './perform';
import { showReceipt } from './showReceipt';

export type Sending<Said, Given = void> = {
  /** Gets what `confirm` is called with. */
  send: (given: Given) => Promise<Outcome<Said>>;
  /** Unless given, the receipt page opens. A promise says when the customer has the outcome in front. */
  onReceipt?: (outcome: Receipted<Said>) => void | Promise<void>;
  /**
   * It may have been carried out, and the customer has read so: what was filled in for it, here or on the pages
   * beneath, is to be emptied or closed, lest it be sent once more. Null where there is nothing of the kind.
   */
  onUnknown: (() => void) | null | undefined;
  /** It was refused, and the customer has read why. The lock is open again. */
  onRefused?: () => void;
  /** `send` still waits for something on the phone, and sends nothing once the customer has left. */
  mayLeave?: boolean;
};

/**
 * The lock of an operation. It shuts at the press and holds the whole app until the outcome is there; only a
 * plain refusal opens it again. A page that is all about one operation takes `Confirmation`; any other has to
 * draw `dialog`.
 */
export function useSending<Said, Given = void>({
  send,
  onReceipt,
  onUnknown,
  onRefused,
  mayLeave,
}: Sending<Said, Given>) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const [stage, setStage] = useState<'open' | 'sending' | Outcome['end']>('open');
  const [failure, setFailure] = useState<Unreceipted<Said>>();
  const [isTelling, setTelling] = useState(false);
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

  /** Orders don't fail, but what their page does before and after may. */
  async function findOutcome(given: Given): Promise<Outcome<Said>> {
    const { count } = departures;
    try {
      return await send(given);
    } catch (fault) {
      reportFault(fault);
      return count === departures.count
        ? (unsent() as Unreceipted<Said>)
        : { end: 'unknown', text: t('common.outcomeUnknown') };
    }
  }

  async function confirm(given: Given) {
    if (isTaken.current) return;
    isTaken.current = true;
    isUnderWay.current = true;
    setStage('sending');
    Keyboard.dismiss();
    const outcome = await dispatch(withFreshBalances(() => findOutcome(given)));
    isUnderWay.current = false;
    doubtLists();
    if (!isOnShow.current) {
      const notice = noticeOf(outcome as Outcome);
      if (notice) dispatch(commonActions.showNotice(notice));
      else untold.told();
      return;
    }
    if (outcome.end === 'refused') reopen();
    else setStage(outcome.end);
    if (!hasReceipt(outcome)) {
      setFailure(outcome);
      setTelling(true);
      return;
    }
    if (onReceipt) await onReceipt(outcome);
    else showReceipt(navigation);
    untold.toldOnceSeen();
  }

  const dismiss = () => {
    setTelling(false);
    untold.told();
    if (failure?.end === 'unknown') onUnknown?.();
    else onRefused?.();
    reloadDoubted();
  };

  return {
    confirm,
    isSending: stage === 'sending',
    isHeld,
    isShut: stage !== 'open',
    /** Says why the lock stays shut, once the dialog is gone. */
    unknownText: stage === 'unknown' && !isTelling ? failure?.text : undefined,
    /** For a form that stays on show, once it has been emptied for the next operation. Not while one is under way. */
    reopen,
    /** Keeps the app still meanwhile, and then tells a refusal or an unknown outcome; the page draws it. */
    dialog: isHeld ? (
      <Layer isVisible sudden shade="transparent" accessibilityLabel={t('main.pleaseWait')}>
        <View accessible role="status" aria-label={t('main.pleaseWait')} style={{ width: 1, height: 1 }} />
      </Layer>
    ) : (
      <ModalMessage
        isModalVisible={isTelling}
        title={t(failure?.end === 'unknown' ? 'common.outcomeUnknownTitle' : 'main.OPFailed')}
        message={failure?.text}
        forceMessage
        onDismiss={dismiss}
      />
    ),
  };
}
