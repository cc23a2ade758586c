import { NavigationContainerRefContext } from '@react-navigation/native';
import { useContext, useEffect } from 'react';
import { appSignal } from '@/api/appSignal';
import { resourcesI18n, type TextKey } from '@/i18n';
import { onAppState } from '@/platform/appState';
import { backgroundTimer } from '@/platform/backgroundTimer';
import { toastService } from '@/platform/toastService';
import { secureStorage } from '@/storage';
import { useAppDispatch } from './hooks';
import { toLogin } from './navigation';
import { tellUntold } from './slices/common';
import { untold } from './untold';

const texts = {
  fa: 'پاسخی از سرور در زمان مناسب دریافت نشد',
  en: 'There was not a response from the server at the right time',
};

/** After how many milliseconds, and with which text. The defaults are those of a login. */
type Rule = { duration?: number; textKey?: TextKey };

/** While the page exists, a customer who leaves the app for too long is logged out. */
export function useBackgroundLogout({ duration, textKey }: Rule = {}) {
  const dispatch = useAppDispatch();
  const tree = useContext(NavigationContainerRefContext);

  useEffect(() => {
    const logOut = () => {
      // "No answer" would contradict a receipt that came meanwhile.
      if (!untold.notice())
        toastService.show(
          textKey ? resourcesI18n.t(textKey) : texts[resourcesI18n.language],
          2000,
          'failure',
        );
      appSignal.dispatch('LOGOUT');
      // Pages that only a local password protects need no login, so nobody listens to the signal there.
      tree?.reset(toLogin);
      dispatch(tellUntold());
    };

    let logoutTimeout = duration ?? 180_000;
    secureStorage.getItem('loginDuration').then((ofLogin) => {
      if (ofLogin && !duration) logoutTimeout = Number(ofLogin);
    });

    let stopTimer = () => {};
    const stopListening = onAppState((state) => {
      if (state !== 'background' && state !== 'active') return;
      stopTimer();
      if (state === 'background') stopTimer = backgroundTimer.after(logoutTimeout, logOut);
    });
    return () => {
      stopListening();
      stopTimer();
    };
  }, [tree, dispatch, duration, textKey]);
}
