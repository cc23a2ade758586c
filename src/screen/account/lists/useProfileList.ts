import { useEffect, useEffectEvent, useState } from 'react';
import { isSmsi } from '@/api/channel';
import { useTelling } from '@/commons/ktv/useTelling';
import { syncUserInfo } from '@/domain/records/lists/accountsListActions';
import { useTranslation } from '@/i18n';
import { textOf } from '@/state/askBank';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { selectUUID } from '@/state/selectors';
import { profileActions } from '@/state/slices/profile';
import type { AppThunk } from '@/store';

/** Keeps an older list loaded for whichever profile is current. */
export function useProfileList(load: () => AppThunk<Promise<unknown>>, isDueAtFirst: boolean) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const owner = useAppSelector(selectUUID);
  const { currentCustomer, loading: isProfileLoading } = useAppSelector(({ profile }) => profile);
  // Lists show to a customer with a name only, and it may have been lost on its way.
  const isNameless = !currentCustomer.username;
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
    if (!(await isSmsi())) run(reload);
    setLoadedFor(owner);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: for each owner anew
  useEffect(() => {
    visit();
  }, [owner]);

  return {
    /** Also while it isn't known yet whether there is something to load. */
    loading: running > 0 || loadedFor !== owner || (isNameless && isProfileLoading),
    /** Why the latest load failed. */
    failure: failure || (isNameless ? t('main.connectionError') : ''),
    dialog,
    /** A name that arrives has the list loaded. */
    refresh: () => {
      if (isNameless) dispatch(profileActions.getUserProfile(null, { sagas: true }));
      else run(syncUserInfo, reload).then(tell);
    },
  };
}
