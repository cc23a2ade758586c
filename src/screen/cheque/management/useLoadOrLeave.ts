import { useEffectEvent, useLayoutEffect } from 'react';
import type { Read } from '@/state/defineRead';
import { useAppNavigation } from '@/state/navigation';
import { useRead } from '@/state/useRead';

/** Asks when the page opens. After a failure the page closes, and the alert says why. */
export function useLoadOrLeave<Question, Answer>(
  read: Read<Question, Answer>,
  question: NoInfer<Question> | undefined,
) {
  const navigation = useAppNavigation();
  const { ask, ...state } = useRead(read, question);

  async function load() {
    if (question && !(await ask()) && navigation.isFocused()) navigation.goBack();
  }
  const open = useEffectEvent(() => void load());
  // Before anything is painted: the answer of an earlier visit would flash by.
  useLayoutEffect(() => open(), []);

  return { ...state, load };
}
