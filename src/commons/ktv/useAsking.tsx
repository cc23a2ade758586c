import { useRef, useState } from 'react';
import { type TextKey, useTranslation } from '@/i18n';
import { FailureDialog } from './FailureDialog';

type Options = { title?: TextKey; onDismiss?: () => void };

/** Runs a page's requests one at a time, and tells the text with which one has failed. */
export function useAsking({ title = 'main.OPFailed', onDismiss }: Options = {}) {
  const { t } = useTranslation();
  const [isBusy, setBusy] = useState(false);
  const [failure, setFailure] = useState<string>();
  // Two presses can come before the page is drawn again.
  const isTaken = useRef(false);

  const fail = (text: string) => setFailure(text || t('main.connectionError'));

  async function run(work: () => Promise<unknown>) {
    if (isTaken.current) return;
    isTaken.current = true;
    setBusy(true);
    try {
      await work();
    } catch (thrown) {
      if (typeof thrown !== 'string') throw thrown;
      fail(thrown);
    } finally {
      isTaken.current = false;
      setBusy(false);
    }
  }

  const dismiss = () => {
    setFailure(undefined);
    onDismiss?.();
  };

  return {
    run,
    isBusy,
    fail,
    dialog: <FailureDialog text={failure} title={t(title)} onDismiss={dismiss} />,
  };
}
