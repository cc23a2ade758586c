import { useRef, useState } from 'react';

/**
 * What a form remembers of the password dialogue of its `VoicePair`. `onPassword` gets the password that the
 * dialogue has yielded, and what was heard as a one-time code: neither is in the form's state yet.
 */
export function useVoicePassword(onPassword: (password: string, heard: string) => void) {
  const [heard, setHeard] = useState('');
  const [hasYielded, setYielded] = useState(false);
  const isCodeAwaited = useRef(false);

  function take(password: string, heardCode = heard) {
    isCodeAwaited.current = false;
    setYielded(true);
    onPassword(password, heardCode);
  }

  return {
    heard,
    hasYielded,
    /** For the PIN block: a code that was asked for by voice moves the form on. */
    onFetched: (code: string) => isCodeAwaited.current && take(code),
    forget() {
      isCodeAwaited.current = false;
      setHeard('');
    },
    /** Whether the code that was asked for last was asked for by voice. */
    awaitCode(isAwaited: boolean) {
      isCodeAwaited.current = isAwaited;
    },
    setHeard,
    take,
  };
}

export type VoicePassword = ReturnType<typeof useVoicePassword>;
