import { useState } from 'react';
import { useOnOpen } from '@/commons/helpers/useOnOpen';
import type { Read } from '@/state/defineRead';
import { useReloadInDoubt } from '@/state/inDoubt';
import { useAppNavigation } from '@/state/navigation';
import { useRead } from '@/state/useRead';

/**
 * The first step of a page about one cheque: its Sayad id is typed and inquired, or My Cheques has handed it
 * over. `answer` is there only while that cheque is on show, so a page draws its form whenever there is none.
 */
export function useInquiry<Question, Answer>(
  read: Read<Question, Answer>,
  questionOf: (sayyadId: string) => NoInfer<Question>,
  handedOver?: string,
  /** What the field holds at first, where the id alone makes no question. */
  prefilled = '',
) {
  const navigation = useAppNavigation();
  const isHandedOver = Boolean(handedOver);
  const [sayyadId, setSayyadId] = useState(handedOver ?? prefilled);
  const [askedFor, setAskedFor] = useState(handedOver);
  const { answer, isLoading, failure, ask, reload } = useRead(read, questionOf(sayyadId));
  const isAskedFor = askedFor === sayyadId;
  // After a refusal the bank may no longer tell the cheque: how it stood before must not pass for how it stands.
  const shown = isAskedFor && !failure ? answer : undefined;

  useOnOpen(() => {
    if (isHandedOver && !shown && !isLoading) void ask();
  });
  // A refusal may mean that the cheque has changed elsewhere.
  useReloadInDoubt(() => shown && reload());

  async function inquire() {
    const told = await ask();
    if (told) setAskedFor(sayyadId);
    return told;
  }

  function backToForm() {
    setAskedFor(undefined);
    setSayyadId('');
  }

  return {
    sayyadId,
    setSayyadId,
    isHandedOver,
    answer: shown,
    isLoading,
    /** Why the cheque that was on show, or was handed over, isn't there. */
    failure: isAskedFor ? failure : undefined,
    inquire,
    backToForm,
    leave: navigation.goBack,
    /** From the answer to the form; from the form, or with a cheque that was handed over, out of the page. */
    back: shown && !isHandedOver ? backToForm : navigation.goBack,
  };
}

export type Inquiry = Omit<ReturnType<typeof useInquiry>, 'answer'>;
