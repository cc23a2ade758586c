import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { makeHarimReady } from './openAccountHarim';

/**
 * For the `KTVTextInput` whose code `openAccountHarim` asks for: how far that is, and the wait for another SMS. The
 * wait ends with its minute or with the page, so that the next page can ask at once.
 */
export function useCodeWait() {
  const dispatch = useAppDispatch();
  const dynPinStatus = useAppSelector(({ openAccount }) => openAccount.harimStatus);
  useEffect(() => () => void dispatch(makeHarimReady()), [dispatch]);
  return { dynPinStatus, onPinTimerFinished: () => void dispatch(makeHarimReady()) };
}
