import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent, useRef } from 'react';

let doubts = 0;
const checks = new Set<() => void>();

/** Called when an operation has ended, in whatever way: any list may be out of date. */
export function doubtLists() {
  doubts += 1;
}

/** Called when the customer has closed the dialog that says so: the list in front loads again. */
export function reloadDoubted() {
  for (const check of checks) check();
}

/** Loads a list again after an operation, as soon as its page is in front: it may show what has happened. */
export function useReloadInDoubt(load: () => unknown) {
  const page = useContext(NavigationContext);
  const known = useRef(doubts);
  const reload = useEffectEvent(load);

  useEffect(() => {
    function check() {
      if (known.current === doubts || page?.isFocused() === false) return;
      known.current = doubts;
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
