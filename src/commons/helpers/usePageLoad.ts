import { useState } from 'react';
import { useOnOpen } from './useOnOpen';

/** Loads what a page needs when it opens, unless that `isThere`. `work` fails with the text for the customer. */
export function usePageLoad(work: () => Promise<unknown>, isThere = false) {
  const [state, setState] = useState({ isLoading: !isThere, failure: '' });

  async function load() {
    setState({ isLoading: true, failure: '' });
    setState({ isLoading: false, failure: await work().then(() => '', String) });
  }

  useOnOpen(() => isThere || load());
  return { ...state, load };
}
