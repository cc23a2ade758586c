import { useEffect, useEffectEvent, useLayoutEffect, useRef } from 'react';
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

  /** Gives the answer, or nothing after a failure or when the page has closed or shows another question by then. */
  async function ask() {
    if (question === undefined) return undefined;
    const told = await dispatch(read(question));
    return onShow.current === text ? told : undefined;
  }

  return { answer, isLoading, failure, ask };
}

/** The same, and it asks by itself: when the page opens, and whenever the question changes. */
export function useLoad<Question, Answer>(
  read: Read<Question, Answer>,
  question: NoInfer<Question> | undefined,
) {
  const state = useRead(read, question);
  const load = useEffectEvent((_question?: string) => void state.ask());
  const text = JSON.stringify(question);
  // In a layout effect, or the answer of an earlier visit would show for a moment.
  useLayoutEffect(() => load(text), [text]);
  useReloadInDoubt(state.ask);
  return state;
}
