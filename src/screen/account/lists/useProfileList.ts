import { useEffect, useEffectEvent, useState } from 'react';
import { isSmsi } from '@/api/channel';
import { useTelling } from '@/commons/ktv/useTelling';
import { syncUserInfo } from '@/domain/records/lists/accountsListActions';
import { useTranslation } from '@/i18n';
import { textOf } from '@/state/askBank';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { selectUUID } from '@/state/selectors';
import type { AppThunk } from '@/store';

/** Keeps an older list loaded for whichever profile is current. */
export function useProfileList(load: () => AppThunk<Promise<unknown>>, isDueAtFirst: boolean) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const owner = useAppSelector(selectUUID);
  const [loadedFor, setLoadedFor] = useState(isDueAtFirst ? undefined : owner);
  const [running, setRunning] = useState(0);
  const [failure, setFailure] = useState('');
  const { tell, dialog } = useTelling();

  /** Gives the text of a failure. */
  const run = async (...tasks: (() => Promise<unknown>)[]) => {
    let text = '';
    setFailure('');
    setRunning((count) => count + 1);
    try {
      for (const task of tasks) await task();
    } catch (error) {
      text = textOf(error);
      setFailure(text);
    }
    setRunning((count) => count - 1);
    return text;
  };
  const reload = () => dispatch(load());

  const visit = useEffectEvent(async () => {
    if (loadedFor === owner) return;
    if (await isSmsi()) setFailure(t('main.connectionError'));
    else run(reload);
    setLoadedFor(owner);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: for each owner anew
  useEffect(() => {
    visit();
  }, [owner]);

  return {
    /** Also while it isn't known yet whether there is something to load. */
    loading: running > 0 || loadedFor !== owner,
    /** Why the latest load failed. */
    failure,
    dialog,
    refresh: () => void run(syncUserInfo, reload).then(tell),
  };
}
