import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent, useRef } from 'react';

let unknownOutcomes = 0;
const checks = new Set<() => void>();

/** Called when an operation's outcome is unknown: the bank may have done it, so any list may be out of date. */
export function doubtLists() {
  unknownOutcomes += 1;
}

/** Called when the customer has closed the dialog that says so: the list in front loads again. */
export function reloadDoubted() {
  for (const check of checks) check();
}

/** Loads a list again after an unknown outcome, as soon as its page is in front: it may show what has happened. */
export function useReloadInDoubt(load: () => unknown) {
  const page = useContext(NavigationContext);
  const known = useRef(unknownOutcomes);
  const reload = useEffectEvent(load);

  useEffect(() => {
    function check() {
      if (known.current === unknownOutcomes || page?.isFocused() === false) return;
      known.current = unknownOutcomes;
      void reload();
    }
    checks.add(check);
    const stopListening = page?.addListener('focus', check);
    return () => {
      checks.delete(check);
      stopListening?.();
    };
  }, [page]);
}
