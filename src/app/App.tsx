import { type ComponentType, useEffect, useState } from 'react';
import { ActivityIndicator } from 'react-native';
import { Provider } from 'react-redux';
import { Frame } from '../commons/ui/Frame';
import { colors } from '../commons/ui/theme';
import { useTranslation } from '../i18n';
import { restoreLanguage } from '../i18n/restoreLanguage';
import { GestureRoot } from '../platform/GestureRoot';
import { whenIdle } from '../platform/idle';
import { isDeviceTrusted } from '../platform/integrity';
import { SafeAreaProvider } from '../platform/safeArea';
import { hideSplash } from '../platform/splash';
import { SET_LOCAL } from '../state/actionTypes';
import { languageActions } from '../state/language';
import { createAppStore } from '../store';
import type { Persistor } from './deferredStart';
import { Page } from './navigation/Page';
import { loadAhead } from './navigation/pages';
import { UntrustedDevice } from './UntrustedDevice';

const { store, persistor } = createAppStore();

/** Brings back what the last start left, so that the first page appears in the customer's language. */
async function restore() {
  const firstPage = loadAhead('login');
  await persistor.restored;
  const language = await restoreLanguage(store.getState().loginScreen.locale);
  store.dispatch(languageActions.changeLanguage({ language }));
  store.dispatch({ type: SET_LOCAL });
  await firstPage;
}

export function App() {
  const { language } = useTranslation();
  const [isRestored, setRestored] = useState(false);
  const [isTrusted, setTrusted] = useState(true);
  const [Overlays, setOverlays] = useState<ComponentType<{ persistor: Persistor }>>();

  useEffect(() => {
    isDeviceTrusted().then(setTrusted, () => {});
    hideSplash();
    const open = () => setRestored(true);
    restore().then(open, open);
    const loadOverlays = () => {
      import('./Overlays').then(
        (module) => setOverlays(() => module.Overlays),
        () => setTimeout(loadOverlays, 5000),
      );
    };
    whenIdle(loadOverlays);
  }, []);

  if (!isTrusted) return <UntrustedDevice />;
  if (!isRestored)
    return (
      <Frame style={{ justifyContent: 'center', backgroundColor: colors.white }}>
        <ActivityIndicator size="large" color={colors.red} />
      </Frame>
    );
  return (
    <Provider store={store}>
      <SafeAreaProvider>
        <GestureRoot style={{ flex: 1 }}>
          <Frame>
            <Page locale={language} />
            {Overlays && <Overlays persistor={persistor} />}
          </Frame>
        </GestureRoot>
      </SafeAreaProvider>
    </Provider>
  );
}
