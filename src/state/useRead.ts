import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent, useLayoutEffect, useRef } from 'react';
import type { Read, ReadState } from './defineRead';
import { useAppDispatch, useAppSelector } from './hooks';
import { useReloadInDoubt } from './inDoubt';

const nothing: ReadState<never> = { isLoading: false };

/**
 * The stored answer of a `defineRead` to this question, and `ask` to request it. An answer about another cheque or
 * account counts as none. Without a question it shows and asks nothing.
 */
export function useRead<Question, Answer>(
  read: Read<Question, Answer>,
  question: NoInfer<Question> | undefined,
) {
  const dispatch = useAppDispatch();
  const page = useContext(NavigationContext);
  const text: string | undefined = JSON.stringify(question);
  const { answer, isLoading, failure }: ReadState<Answer> = useAppSelector((state) => {
    const stored = read.select(state);
    return stored.question === text ? stored : nothing;
  });

  const onShow = useRef<string>(undefined);
  useEffect(() => {
    onShow.current = text;
    return () => {
      onShow.current = undefined;
    };
  }, [text]);

  const isOnShow = () => onShow.current === text;

  async function run(way: Parameters<typeof read>[1]) {
    if (question === undefined) return undefined;
    const told = await dispatch(read(question, way));
    return isOnShow() ? told : undefined;
  }

  return {
    answer,
    isLoading,
    failure,
    /**
     * For a press: the alert tells a failure, unless the customer has left by then. It gives the answer, or nothing
     * after a failure or when the page has closed or shows another question by then.
     */
    ask: () => run({ isTold: () => isOnShow() && page?.isFocused() !== false }),
    /** For what nobody has pressed: the page shows a failure in its place. */
    load: () => run({ isTold: () => false }),
    /** The same, and what is on show stays until the new answer is there. */
    reload: () => run({ isTold: () => false, held: answer }),
  };
}

/** The same, and it asks by itself: when the page opens, whenever the question changes, and after an operation. */
export function useLoad<Question, Answer>(
  read: Read<Question, Answer>,
  question: NoInfer<Question> | undefined,
) {
  const state = useRead(read, question);
  const load = useEffectEvent((_question?: string) => void state.load());
  const text = JSON.stringify(question);
  // In a layout effect, or the answer of an earlier visit would show for a moment.
  useLayoutEffect(() => load(text), [text]);
  useReloadInDoubt(state.reload);
  return state;
}
