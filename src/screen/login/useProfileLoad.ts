import { useEffect, useState } from 'react';
import { findCustomer } from '@/domain/asking/findCustomer';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { selectKnowsProfile } from '@/state/selectors';
import { messagesActions } from '@/state/slices/notificationCounts';
import { profileActions } from '@/state/slices/profile';
import { workflowActions } from '@/state/slices/workflow';
import { TokenManager } from '@/storage';

const FIRST_PAUSE = 6000;
const LONGEST_PAUSE = 120_000;

/**
 * The pause before the next try, twice as long after each one. Half of it is left to chance: a service that has
 * stumbled in a rush must not meet all phones again at once.
 */
const retryDelay = (tries: number) =>
  Math.min(FIRST_PAUSE * 2 ** tries, LONGEST_PAUSE) * (1 - Math.random() / 2);

/** Loads who has logged in and what waits for them. Only the main page's drawer gives false. */
export function useProfileLoad(isVirtualCounter?: boolean) {
  const isKnown = useAppSelector(selectKnowsProfile);
  const isLoading = useAppSelector(({ profile }) => profile.loading);
  const dispatch = useAppDispatch();
  const [tries, setTries] = useState(0);

  useEffect(() => {
    if (isKnown || isVirtualCounter !== false) return;
    // A logout too leaves nobody known, while the drawer is still closing.
    TokenManager.getToken().then((token) => {
      if (!token) return;
      dispatch(profileActions.getUserProfile(null, { sagas: true }));
      dispatch(messagesActions.getNotificationCount(null, { sagas: true }));
      dispatch(workflowActions.getNotificationCount(null, { sagas: true }));
    });
  }, [isKnown, isVirtualCounter, dispatch]);

  // Its companies and digital cheques wait for it: one lost answer must not keep them away.
  useEffect(() => {
    if (isKnown || isLoading || isVirtualCounter !== false) return;
    const timer = setTimeout(() => {
      setTries(tries + 1);
      void dispatch(findCustomer());
    }, retryDelay(tries));
    return () => clearTimeout(timer);
  }, [isKnown, isLoading, isVirtualCounter, tries, dispatch]);
}
