import { useEffect, useRef } from 'react';
import { useAsking } from '../../commons/ktv/useAsking';
import { useTranslation } from '../../i18n';
import { useAppNavigation } from '../../state/navigation';
import { reportFault } from '../../state/workers';

/**
 * What a page asks the bank before it goes on: one question at a time. A page that was left hears no answer,
 * nor does one whose `subject` has changed.
 */
export function useLookUp(subject?: string) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const asking = useAsking();

  const shown = useRef(subject);
  useEffect(() => {
    shown.current = subject;
  }, [subject]);

  /** Shows another failure of the page in the same dialog. */
  const fail = (text: unknown) =>
    asking.fail((typeof text === 'string' && text) || t('main.connectionError'));

  const run = <Found>(find: () => Promise<Found>, onFound: (found: Found) => void) =>
    asking.run(async () => {
      const isWanted = () => shown.current === subject && navigation.isFocused();
      try {
        const found = await find();
        if (isWanted()) onFound(found);
      } catch (failure) {
        reportFault(failure);
        if (isWanted()) fail(failure);
      }
    });

  return { run, fail, isLoading: asking.isBusy, dialog: asking.dialog };
}
