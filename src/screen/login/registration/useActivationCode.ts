import { useRef, useState } from 'react';
import { convertNumberToEnglish, digitsIn } from '@/bank/digits';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { registrationActions } from './registrationSlice';

export const CODE_LENGTH = 8;

/**
 * The activation code, typed or read from SMS. A complete code is checked by itself, but only once: the
 * bank takes none twice. `onActivated` is called when the phone is an activated one.
 */
export function useActivationCode(onActivated: () => void) {
  const { customerData, activationTicket, loading } = useAppSelector((state) => state.registration);
  const dispatch = useAppDispatch();
  const [code, setCode] = useState('');
  const [wasSubmitted, setSubmitted] = useState(false);
  const checked = useRef('');
  const received = useRef('');

  const submit = (activationCode = code) => {
    setSubmitted(true);
    if (activationCode.length < CODE_LENGTH) return;
    checked.current = activationCode;
    const check = { ...customerData, ticket: activationTicket, activationCode, callback: onActivated };
    dispatch(registrationActions.checkCode(check));
  };

  /** Of more digits the last ones count: they are the newest. */
  const enter = (digits: string) => {
    const newest = digits.slice(-CODE_LENGTH);
    setCode(newest);
    if (newest.length === CODE_LENGTH && newest !== checked.current) submit(newest);
  };

  return {
    code,
    isIncomplete: wasSubmitted && code.length < CODE_LENGTH,
    handleCodeChange: (text: string) => {
      // One more digit would end the check under way, and the news that the phone is activated with it.
      if (!loading) enter(digitsIn(text));
    },
    readSms: (text: string) => {
      const [digits] = convertNumberToEnglish(text).match(/\d+/) ?? [];
      if (!digits) return;
      received.current += digits;
      enter(received.current);
    },
    /** Another one is asked for, which makes this one void. Gives the way to take it back. */
    drop: () => {
      setCode('');
      setSubmitted(false);
      return () => setCode((newer) => newer || code);
    },
    /** Checks the code whether or not it was checked before. */
    handlePress: () => submit(),
  };
}
