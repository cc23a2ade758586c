import { useState } from 'react';
import { conditionalCall } from '../../api/channel';
import { useOnOpen } from '../../commons/helpers/useOnOpen';

/** Loads as the page opens, unless an Android phone is offline. True until that has been decided. */
export function useOpeningLoad(load: () => unknown) {
  const [isOpening, setOpening] = useState(true);
  useOnOpen(() => conditionalCall(() => load()).finally(() => setOpening(false)));
  return isOpening;
}
