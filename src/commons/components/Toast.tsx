import { useEffect } from 'react';
import { commonActions } from '../../state/common';
import { useAppDispatch, useAppSelector } from '../../state/hooks';
import { ToastBar } from '../ui/ToastBar';
import { colors } from '../ui/theme';

const backgrounds = { info: colors.grayDarker, error: colors.redError, success: colors.greenJade };

/** Draws the toast of the store. */
export function Toast() {
  const toast = useAppSelector((state) => state.common.toast);
  const dispatch = useAppDispatch();

  useEffect(() => {
    if (!toast.showToast) return;
    const hide = () => dispatch(commonActions.setShowToast({ showToast: false, message: '' }));
    const timer = setTimeout(hide, toast.duration);
    return () => clearTimeout(timer);
  }, [toast, dispatch]);

  return toast.showToast && <ToastBar text={toast.message} color={backgrounds[toast.type ?? 'success']} />;
}
