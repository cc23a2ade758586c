import type { ReactElement } from 'react';
import { Keyboard } from 'react-native';

export type ToastType = 'success' | 'failure' | 'warning';
export type ToastHost = {
  /** A text is drawn as a bar of its type; `duration` is in milliseconds. */
  show: (toast: string | ReactElement, duration: number, type?: ToastType, icon?: string) => void;
};

let host: ToastHost | null = null;

/** Short notices over the whole app. Any code may show one; the root component's host view draws it. */
export const toastService = {
  setToast: (view: ToastHost | null) => {
    host = view;
  },
  show: (...toast: Parameters<ToastHost['show']>) => {
    Keyboard.dismiss();
    host?.show(...toast);
  },
  showToast: (toast: ReactElement, duration: number) => toastService.show(toast, duration),
};
