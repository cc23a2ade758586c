import { useState } from 'react';
import { textOf } from '@/state/askBank';
import { useReloadInDoubt } from '@/state/inDoubt';
import { useOnOpen } from './useOnOpen';

/** Loads what a page needs when it opens, unless that `isThere`. `work` fails with the text for the customer. */
export function usePageLoad(work: () => Promise<unknown>, isThere = false) {
  const [state, setState] = useState({ isLoading: !isThere, failure: '' });

  async function load() {
    setState({ isLoading: true, failure: '' });
    setState({ isLoading: false, failure: await work().then(() => '', textOf) });
  }

  useOnOpen(() => isThere || load());
  useReloadInDoubt(load);
  return { ...state, load };
}
