import { useEffect } from 'react';
import { onConnected } from '@/platform/network';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { selectLacksConfigs, userActions } from '@/state/slices/user';
import type { AppDispatch, RootState } from '@/store';

const getMissingConfigs = () => (dispatch: AppDispatch, getState: () => RootState) => {
  if (selectLacksConfigs(getState())) dispatch(userActions.getProjectConfigs());
};

/**
 * For the registration, where nothing works without the bank's settings: a phone that was offline when
 * the app started asks for them again.
 */
export function useMissingConfigs() {
  const dispatch = useAppDispatch();
  const isChoosing = useAppSelector(({ registration }) => registration.step === 'SELECT_METHOD');

  useEffect(() => onConnected(() => dispatch(getMissingConfigs())), [dispatch]);
  useEffect(() => {
    if (isChoosing) dispatch(getMissingConfigs());
  }, [isChoosing, dispatch]);
}
