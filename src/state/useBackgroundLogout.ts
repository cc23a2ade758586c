import { NavigationContainerRefContext } from '@react-navigation/native';
import { useContext, useEffect } from 'react';
import { appSignal } from '../api/appSignal';
import { resourcesI18n } from '../i18n';
import { onAppState } from '../platform/appState';
import { backgroundTimer } from '../platform/backgroundTimer';
import { toastService } from '../platform/toastService';
import { secureStorage } from '../storage';
import { toLogin } from './navigation';

const texts = {
  fa: 'پاسخی از سرور در زمان مناسب دریافت نشد',
  en: 'There was not a response from the server at the right time',
};

/** While the page exists, a customer who leaves the app for too long is logged out. */
export function useBackgroundLogout() {
  const tree = useContext(NavigationContainerRefContext);

  useEffect(() => {
    const logOut = () => {
      toastService.show(texts[resourcesI18n.language], 2000, 'failure');
      appSignal.dispatch('LOGOUT');
      // Behind a local gate nobody has logged in, so nobody hears the signal.
      tree?.reset(toLogin);
    };

    let logoutTimeout = 180_000;
    secureStorage.getItem('loginDuration').then((duration) => {
      if (duration) logoutTimeout = Number(duration);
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
  }, [tree]);
}
