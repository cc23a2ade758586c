import { useEffect, useEffectEvent, useState } from 'react';
import { conditionalCall } from '../../api/channel';

/** Loads as the page opens, unless an Android phone is offline. True until that has been decided. */
export function useOpeningLoad(load: () => unknown) {
  const [isOpening, setOpening] = useState(true);
  const start = useEffectEvent(load);
  useEffect(() => {
    conditionalCall(() => start()).finally(() => setOpening(false));
  }, []);
  return isOpening;
}
