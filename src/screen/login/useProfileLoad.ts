import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { selectUid } from '@/state/selectors';
import { messagesActions } from '@/state/slices/notificationCounts';
import { profileActions } from '@/state/slices/profile';
import { workflowActions } from '@/state/slices/workflow';
import { TokenManager } from '@/storage';

export const RETRY_DELAY = 3000;

/** Loads who has logged in and what waits for them. Only the main page's drawer gives false. */
export function useProfileLoad(isVirtualCounter?: boolean) {
  const isKnown = useAppSelector((state) => Boolean(selectUid(state)));
  const isLoading = useAppSelector(({ profile }) => profile.loading);
  const dispatch = useAppDispatch();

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

  // Loans, messages and many other lists show to a known customer only: one lost answer must not empty them.
  useEffect(() => {
    if (isKnown || isLoading || isVirtualCounter !== false) return;
    const timer = setTimeout(async () => {
      if (await TokenManager.getToken()) dispatch(profileActions.getUserProfile(null, { sagas: true }));
    }, RETRY_DELAY);
    return () => clearTimeout(timer);
  }, [isKnown, isLoading, isVirtualCounter, dispatch]);
}
