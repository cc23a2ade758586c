import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent, useRef } from 'react';

let unknownOutcomes = 0;
const checks = new Set<() => void>();

/** The bank may have done something that no answer has told of: every list on the phone may be out of date. */
export function doubtLists() {
  unknownOutcomes += 1;
}

/** The customer has read of it, so that a list in front may be loaded again. */
export function reloadDoubted() {
  for (const check of checks) check();
}

/** Loads a list again once an outcome is unknown, as soon as its page is in front: it could tell the outcome. */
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
