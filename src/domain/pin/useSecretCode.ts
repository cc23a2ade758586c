import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent, useMemo, useRef, useState } from 'react';
import { momentaryPins } from '@/api/momentaryPins';
import { digitsIn } from '@/bank/digits';
import { useHandler } from '@/commons/helpers/useHandler';
import { textOf } from '@/state/askBank';
import { useAppDispatch } from '@/state/hooks';
import type { AppThunk } from '@/store';
import { showLack } from './dynamicPin';
import { otpSMSRetriever } from './smsCodes';

/** What forms may add to either kind of PIN. */
export type PinHooks = {
  /** The form's own check before a code is fetched. It shows what is wrong itself. */
  check?: () => boolean;
  /** A code has come, by SMS or from the token, and stands in the field. */
  onFetched?: (code: string) => void;
  /**
   * What is said where the form lacks something that a code is bound to. It shows in the field's dialog, and
   * holds back the token too. Without it a toast tells so, and of an SMS only.
   */
  lackText?: string;
};

type Options = Pick<PinHooks, 'onFetched' | 'lackText'> & {
  kind: 'card' | 'account';
  /** Whose secret it is: a card's, or an account's of one kind. Empty until one is chosen. */
  source: string;
  /** All else that a fetched code is good for. */
  purpose: unknown;
  request: (body: object) => AppThunk<Promise<boolean>>;
  makeReady: () => AppThunk<void>;
};

type Entry = {
  text: string;
  source: string;
  /** Set once the bank has sent a code: the customer may also type it from the SMS. */
  fetchedFor?: string;
};

/** The store has one wait for all pages, by its `makeReady`. It shows on the page that asked last, in all tabs of it. */
const askers = new Map<Options['makeReady'], string | undefined>();

/** What the PIN of a card and that of an account have in common: the text, and the ways of a code into it. */
export function useSecretCode({ kind, source, purpose, request, makeReady, onFetched, lackText }: Options) {
  const dispatch = useAppDispatch();
  const page = useContext(NavigationContext);
  const pageKey = useContext(NavigationRouteContext)?.key;
  const subject = JSON.stringify([source, purpose]);
  const [entry, setEntry] = useState<Entry>({ text: '', source });
  const [failure, setFailure] = useState('');

  // While drawing, so that no frame offers a code for another payment or the PIN of another card.
  if (entry.fetchedFor && entry.fetchedFor !== subject) setEntry({ text: '', source });
  else if (entry.source !== source) setEntry({ text: entry.source ? '' : entry.text, source });

  /** The one fetch whose code is still wanted. */
  const wanted = useRef<{ stopReader?: () => void }>(undefined);
  /** Whether the wait for another SMS follows a request of this form, and so ends with what that was for. */
  const hasAsked = useRef(false);
  const tellFetched = useHandler((code: string) => onFetched?.(code));

  function dropFetch() {
    wanted.current?.stopReader?.();
    wanted.current = undefined;
  }

  function forget() {
    dropFetch();
    if (hasAsked.current) dispatch(makeReady());
    hasAsked.current = false;
  }

  const forgetLater = useEffectEvent(forget);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a fetch ends with what it was for
  useEffect(() => () => forgetLater(), [subject]);
  useEffect(() => () => dispatch(makeReady()), [dispatch, makeReady]);

  const isInFront = () => page?.isFocused() ?? true;

  function take(code: string) {
    const text = digitsIn(code);
    if (!text || !isInFront()) return;
    setEntry({ text, source, fetchedFor: subject });
    tellFetched(text);
  }

  function fail({ message }: { message?: string }) {
    if (isInFront()) setFailure(textOf(message));
  }

  /**
   * Sends the request for an SMS, and reads that SMS where the phone can. An earlier code is void from here on, unless
   * the bank refuses to send another: then it comes back, as does a PIN that was typed.
   */
  async function askBank(body: object) {
    dropFetch();
    const typed = entry.fetchedFor ? '' : entry.text;
    setEntry({ text: '', source });
    const stopReader = otpSMSRetriever(take, kind === 'card');
    wanted.current = { stopReader };
    hasAsked.current = true;
    askers.set(makeReady, pageKey);
    try {
      const isAccepted = await dispatch(request(body));
      if (isAccepted) setEntry((before) => ({ ...before, fetchedFor: subject }));
      return isAccepted;
    } catch (error) {
      // Without an answer the SMS may come all the same.
      const isRefused = Boolean((error as { refusal?: object }).refusal);
      if (isRefused) stopReader();
      const left = isRefused ? entry : { text: typed, source, fetchedFor: typed ? undefined : subject };
      setEntry((before) => (before.text ? before : left));
      throw error;
    }
  }

  /** The token shows its own failures. */
  async function askToken(makeCode: () => Promise<string | undefined>) {
    dropFetch();
    const mine = {};
    wanted.current = mine;
    const code = await makeCode().catch(() => undefined);
    if (code && wanted.current === mine) take(code);
  }

  return {
    text: entry.text,
    isSent: entry.fetchedFor !== undefined,
    isPageWaiting: askers.get(makeReady) === pageKey,
    type: useHandler((typed: string) => {
      const text = momentaryPins.typed(typed);
      setEntry((before) => ({ ...before, text }));
    }),
    clear() {
      forget();
      setEntry({ text: '', source });
    },
    askBank,
    askToken,
    fail,
    tellLack: () => (lackText ? setFailure(lackText) : showLack()),
    endWait: useHandler(() => dispatch(makeReady())),
    dialog: useMemo(() => ({ text: failure, onDismiss: () => setFailure('') }), [failure]),
  };
}
