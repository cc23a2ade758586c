/*
 * Registers itself with `toastService` on mounting and turns each call of `show` into one state
 * value, which `TimedToast` then draws until it reports the end. There is no queue: a later call
 * replaces the toast that is up.
 */
import { type ReactElement, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type ToastHost, toastService } from '@/platform/toastService';
import { useAppSelector } from '@/state/hooks';
import type { PictureName } from '../ui/Picture';
import { TimedToast } from '../ui/TimedToast';
import { KTVToast } from './KTVToast';

/** Draws what `toastService` shows. */
export function Toast() {
  const [toast, setToast] = useState<{ bar: ReactElement; duration: number }>();
  // Another toast, kept in the store, can be up at the same time; this one then moves from 20 to
  // 64 above the bottom.
  const hasOther = useAppSelector(({ common }) => common.toast.showToast);

  useEffect(() => {
    const show: ToastHost['show'] = (content, duration, type, icon) => {
      // A ready element is drawn as it is, so `type` and `icon` count only for a plain text.
      const isReady = typeof content !== 'string';
      const bar = isReady ? content : <KTVToast text={content} type={type} icon={icon as PictureName} />;
      setToast({ bar, duration });
    };
    toastService.setToast({ show });
    return () => toastService.setToast(null);
  }, []);

  return (
    toast && (
      <TimedToast toast={toast} onEnd={() => setToast(undefined)}>
        <View pointerEvents="none" style={[StyleSheet.absoluteFill, styles.area, hasOther && styles.lifted]}>
          {toast.bar}
        </View>
      </TimedToast>
    )
  );
}

const styles = StyleSheet.create({
  area: { bottom: 20, zIndex: 1000, alignItems: 'center', justifyContent: 'flex-end' },
  // The store's toast takes the lower place.
  lifted: { bottom: 64 },
});
