import { useState } from 'react';
import { ModalMessage } from '@/commons/ktv/ModalMessage';
import { type TextKey, useTranslation } from '@/i18n';

type Options = {
  onDismiss: () => void;
  /** Says what has been done all the same, so that nobody does it again. */
  notice?: TextKey;
};

/** For requests without which a step can't end: when one fails, a dialog offers to send it again. */
export function useRetry({ onDismiss, notice }: Options) {
  const { t } = useTranslation();
  const [failure, setFailure] = useState<{ text: string; retry: () => void }>();

  /** Retry repeats `work`, unless something else is given. */
  async function insist(work: () => Promise<unknown>, retry?: () => void) {
    try {
      await work();
    } catch (text) {
      if (typeof text !== 'string') throw text;
      setFailure({ text, retry: retry ?? (() => insist(work)) });
    }
  }

  const closeAnd = (next?: () => void) => () => {
    setFailure(undefined);
    next?.();
  };

  return {
    insist,
    hasFailed: Boolean(failure),
    dialog: (
      <ModalMessage
        type="retry"
        isModalVisible={Boolean(failure)}
        title={t(notice ? 'OpenAccount.notSaved' : 'main.OPFailed')}
        message={notice ? `${t(notice)}\n${failure?.text ?? ''}` : failure?.text}
        forceMessage={Boolean(notice)}
        onRetry={closeAnd(failure?.retry)}
        onDismiss={closeAnd(onDismiss)}
      />
    ),
  };
}
