import { useEffect, useRef, useState } from 'react';
import { ModalMessage } from '../../commons/ktv/ModalMessage';
import { useTranslation } from '../../i18n';
import { useAppNavigation } from '../../state/navigation';
import { reportFault } from '../../state/workers';

/**
 * What a form asks the bank before it goes on: one question at a time. A page that was left hears no answer,
 * nor does one whose `subject` has changed.
 */
export function useLookUp(subject?: string) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const [isLoading, setLoading] = useState(false);
  const [error, setError] = useState('');
  // Two presses can come before the page is drawn again.
  const isTaken = useRef(false);

  const shown = useRef(subject);
  useEffect(() => {
    shown.current = subject;
  }, [subject]);

  const fail = (text: unknown) => setError((typeof text === 'string' && text) || t('main.connectionError'));

  async function run<Found>(find: () => Promise<Found>, onFound: (found: Found) => void) {
    if (isTaken.current) return;
    isTaken.current = true;
    setLoading(true);
    const isWanted = () => shown.current === subject && navigation.isFocused();
    try {
      const found = await find();
      if (isWanted()) onFound(found);
    } catch (failure) {
      reportFault(failure);
      if (isWanted()) fail(failure);
    }
    isTaken.current = false;
    setLoading(false);
  }

  return {
    run,
    isLoading,
    /** Shows another failure of the page in the same dialog. */
    fail,
    dialog: (
      <ModalMessage
        isModalVisible={error !== ''}
        title={t('main.OPFailed')}
        message={error}
        onDismiss={() => setError('')}
      />
    ),
  };
}
