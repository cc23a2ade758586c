/*
 * Registers a `show` with `toastService` that puts away the keyboard and stores one notice, which
 * a timer removes again. A later notice replaces the one on screen.
 */
import { useEffect, useState } from 'react';
import { dismissKeyboard } from '../../platform/keyboard';
import { type ToastType, toastService } from '../../platform/toastService';
import type { PictureName } from '../ui/Picture';
import { ToastBar } from '../ui/ToastBar';

type Notice = { text: string; duration: number; type: ToastType; icon?: PictureName };

const backgrounds: Record<ToastType, string> = { success: '#5b8844', failure: 'red', warning: '#e65100' };

/** Draws the notices of `toastService`. */
export function ToastHost() {
  const [notice, setNotice] = useState<Notice>();

  useEffect(() => {
    toastService.setToast({
      show: (text, duration = 2000, type = 'success', icon) => {
        dismissKeyboard();
        // A new object each time, so the same text shown again restarts the timer.
        setNotice({ text, duration, type, icon: icon as PictureName });
      },
    });
    return () => toastService.setToast(null);
  }, []);

  useEffect(() => {
    if (!notice) return;
    // Clears the notice. One of 2000 ms followed by another at 1500 ms is gone at 3500 ms, as the
    // first timer is cancelled by the cleanup.
    const timer = setTimeout(setNotice, notice.duration, undefined);
    return () => clearTimeout(timer);
  }, [notice]);

  return notice && <ToastBar text={notice.text} color={backgrounds[notice.type]} icon={notice.icon} />;
}
