import { useEffect, useEffectEvent, useLayoutEffect, useRef } from 'react';
import type { Read, ReadState } from './defineRead';
import { useAppDispatch, useAppSelector } from './hooks';
import { useReloadInDoubt } from './inDoubt';

const nothing: ReadState<never> = { isLoading: false };

/**
 * What the bank has said to this very question; the answer to another cheque, book or account is never shown.
 * Without a question there is nothing to show or to ask.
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

  /** Asks anew. It gives nothing after a failure, or when the page has closed or gone on to another question. */
  async function ask() {
    if (question === undefined) return undefined;
    const told = await dispatch(read(question));
    return onShow.current === text ? told : undefined;
  }

  return { answer, isLoading, failure, ask };
}

/** The same, asked when the page opens and whenever the question changes. */
export function useLoad<Question, Answer>(
  read: Read<Question, Answer>,
  question: NoInfer<Question> | undefined,
) {
  const state = useRead(read, question);
  const load = useEffectEvent((_question?: string) => void state.ask());
  const text = JSON.stringify(question);
  // Before anything is painted: the answer of an earlier visit would flash by.
  useLayoutEffect(() => load(text), [text]);
  useReloadInDoubt(state.ask);
  return state;
}
