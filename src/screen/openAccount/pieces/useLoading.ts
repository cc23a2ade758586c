import { useEffect, useEffectEvent, useState } from 'react';
import { useAppDispatch } from '../../../state/hooks';
import type { AppThunk } from '../../../store';

type Loading<Answer> = { isLoading: boolean; answer?: Answer; failure?: string };

/** Asks the bank when the page opens, and again on `load`. */
export function useLoading<Answer>(request: () => AppThunk<Promise<Answer>>) {
  const dispatch = useAppDispatch();
  const [state, setState] = useState<Loading<Answer>>({ isLoading: true });

  async function load() {
    setState({ isLoading: true });
    try {
      setState({ isLoading: false, answer: await dispatch(request()) });
    } catch (failure) {
      if (typeof failure !== 'string') throw failure;
      setState({ isLoading: false, failure });
    }
  }
  const open = useEffectEvent(load);
  useEffect(() => void open(), []);

  return { ...state, load };
}
