export type ToastType = 'success' | 'failure' | 'warning';
export type ToastHost = {
  show: (text: string, duration?: number, type?: ToastType, icon?: string) => void;
};

let host: ToastHost | null = null;

/** Short notices over the whole app. Any code may show one; the root component's host view draws it. */
export const toastService = {
  setToast: (view: ToastHost | null) => {
    host = view;
  },
  show: (...notice: Parameters<ToastHost['show']>) => host?.show(...notice),
};
