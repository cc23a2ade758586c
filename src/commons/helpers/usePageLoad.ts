import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useTranslation } from '@/i18n';
import { textOf } from '@/state/askBank';
import { useReloadInDoubt } from '@/state/inDoubt';
import { useTelling } from '../ktv/useTelling';
import { useOnOpen } from './useOnOpen';

/**
 * Loads what a page needs when it opens, unless that `isThere`, and again after an operation. `work` gives the text of
 * a failure, or throws it, and the page shows that `failure` in the place of what it lacks. `load` is for a press: its
 * failure opens `dialog` too. So does `tell`, with any other failure of what was pressed.
 */
export function usePageLoad(work: () => Promise<unknown>, isThere = false) {
  const latest = useRef<object>(undefined);
  /** What is on show is from before an operation. */
  const isOld = useRef(false);
  const [state, setState] = useState({ isLoading: !isThere, failure: '' });
  const telling = useTelling();
  const { t, language } = useTranslation();

  /** Gives the text of a failure, unless the page has begun to load again by then. */
  async function reload() {
    const own = {};
    latest.current = own;
    setState({ isLoading: true, failure: '' });
    const failure = await work().then((text) => (typeof text === 'string' ? text : ''), textOf);
    if (latest.current !== own) return '';
    isOld.current &&= failure !== '';
    setState({
      isLoading: false,
      failure: isOld.current ? `${failure}\n${t('common.notListedYet')}` : failure,
    });
    return failure;
  }

  useOnOpen(() => isThere || reload());
  useReloadInDoubt(() => {
    isOld.current = true;
    return reload();
  });

  // The reason is the bank's, in the language of the request.
  const retell = useEffectEvent(() => state.failure && reload());
  // biome-ignore lint/correctness/useExhaustiveDependencies: for each language anew
  useEffect(() => void retell(), [language]);

  return { ...state, ...telling, load: () => reload().then(telling.tell), reload };
}
