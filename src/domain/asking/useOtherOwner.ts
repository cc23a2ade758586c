import { useEffect, useEffectEvent, useRef } from 'react';
import { useAppSelector } from '@/state/hooks';
import { selectOwner } from '@/state/selectors';

/**
 * Hears when lists belong to somebody else than at the opening: the bank may name the customer otherwise than the
 * login did, and what was loaded until then shows no longer.
 */
export function useOtherOwner(onChange: () => void) {
  const owner = useAppSelector(selectOwner);
  const former = useRef(owner);
  const change = useEffectEvent(onChange);
  useEffect(() => {
    if (!owner || owner === former.current) return;
    former.current = owner;
    change();
  }, [owner]);
}
