/*
 * Runs one request at a time and passes its answer to a callback, or shows the failure in a dialog
 * that the caller renders.
 */
import { useRef, useState } from 'react';
import { ModalMessage } from '../../commons/ktv/ModalMessage';
import { useTranslation } from '../../i18n';
import { useAppNavigation } from '../../state/navigation';
import { failureTextOf } from './helpers';

/** Asks the bank for what the next page shows, one thing at a time, and tells a failure in `dialog`. */
export function useOpening() {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  // A ref changes at once, while state would wait for a render and let a quick second press
  // through.
  const isTaken = useRef(false);
  const [failure, setFailure] = useState('');

  async function open<Answer>(ask: () => Promise<Answer>, show: (answer: Answer) => void) {
    if (isTaken.current) return;
    isTaken.current = true;
    try {
      const answer = await ask();
      // If the user has left the page during the wait, the answer is dropped, so it can't pull
      // them elsewhere. Failures are held to the same rule.
      if (navigation.isFocused()) show(answer);
    } catch (error) {
      if (navigation.isFocused()) setFailure(failureTextOf(error));
    } finally {
      // Runs after a failure as well, or one failed request would block all later ones.
      isTaken.current = false;
    }
  }

  const dialog = (
    <ModalMessage
      isModalVisible={Boolean(failure)}
      title={t('main.OPFailed')}
      message={failure}
      onDismiss={() => setFailure('')}
    />
  );
  return { open, dialog };
}
