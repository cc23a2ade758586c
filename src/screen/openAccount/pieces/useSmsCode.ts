import { useEffect, useRef, useState } from 'react';
import { momentaryPins } from '@/api/momentaryPins';
import { digitsField } from '@/commons/ktv/digitsField';

type Retriever = (onCode: (code: string) => void) => () => void;

/** A code that comes by SMS: typed, or read by the phone for as long as the page wants it. */
export function useSmsCode(maxLength: number) {
  const [code, setCode] = useState('');
  const stopReader = useRef<() => void>(undefined);
  const isGone = useRef(false);
  useEffect(() => {
    isGone.current = false;
    return () => {
      isGone.current = true;
      stopReader.current?.();
    };
  }, []);

  return {
    code,
    /** Call it once the bank has agreed to send one. */
    listen(retriever: Retriever, onRead?: (code: string) => void) {
      if (isGone.current) return;
      stopReader.current = retriever((read) => {
        setCode(read);
        onRead?.(read);
      });
    },
    clear() {
      stopReader.current?.();
      setCode('');
    },
    /** For `KTVTextInput`. */
    field: {
      ...digitsField(),
      returnKeyType: 'done' as const,
      secureTextEntry: true,
      maxLength,
      input: code,
      onChangeText: (text: string) => setCode(momentaryPins.typed(text)),
    },
  };
}
