import { useState } from 'react';
import { useTranslation } from '@/i18n';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { selectUid } from '@/state/selectors';
import { profileActions } from '@/state/slices/profile';
import { TokenManager } from '@/storage';
import type { AppThunk } from '@/store';

/** Asks the bank who has logged in, unless that is known or being asked. */
export const findCustomer = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  // A logout too leaves nobody known, while its pages are still closing.
  const isLoggedIn = Boolean(await TokenManager.getToken());
  if (!isLoggedIn || selectUid(getState()) || getState().profile.loading) return;
  dispatch(profileActions.getUserProfile(null, { sagas: true }));
};

type Standing = { isLoading: boolean; failure?: string };

/**
 * Most lists of a customer look empty until the bank has told who that is, which may take minutes if it fails. Their
 * pages say so, instead of "none", and ask for it with each load.
 */
export function useCustomer() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const isKnown = useAppSelector((state) => Boolean(selectUid(state)));
  const isAsked = useAppSelector(({ profile }) => profile.loading);
  const [wasKnown] = useState(isKnown);

  return {
    find: () => dispatch(findCustomer()),
    /** What the page has loaded before belongs to nobody. */
    hasCome: isKnown && !wasKnown,
    /** How a list stands as a whole, whose own load stands like this. */
    standingOf({ isLoading, failure = '' }: Standing) {
      if (isKnown) return { isLoading, failure };
      const isWaiting = isLoading || isAsked;
      return { isLoading: isWaiting, failure: isWaiting ? '' : failure || t('common.noInternet') };
    },
  };
}
