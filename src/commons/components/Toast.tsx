/*
 * Shows the store's current toast in a coloured bar and, once its time is over, dispatches the
 * action that hides it.
 */
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { commonActions } from '@/state/slices/common';
import { Text } from '../ui/Text';
import { TimedToast } from '../ui/TimedToast';
import { ToastBar } from '../ui/ToastBar';
import { colors } from '../ui/theme';

/**
 * Keyed by the toast's type; a toast without one gets the colour of `success`.
 */
const backgrounds = { info: colors.grayDarker, error: colors.redError, success: colors.greenJade };

/** Draws the toast of the store. */
export function Toast() {
  const toast = useAppSelector((state) => state.common.toast);
  const dispatch = useAppDispatch();
  // Empties the message along with the flag, so no old text stays in the store.
  const hide = () => dispatch(commonActions.setShowToast({ showToast: false, message: '' }));

  return (
    toast.showToast && (
      <TimedToast toast={toast} onEnd={hide}>
        <ToastBar color={backgrounds[toast.type ?? 'success']} style={{ width: '90%', borderRadius: 3 }}>
          <Text color={colors.white} style={{ padding: 16, textAlign: 'right' }}>
            {toast.message}
          </Text>
        </ToastBar>
      </TimedToast>
    )
  );
}
