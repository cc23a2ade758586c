import { type ComponentType, useEffect, useState } from 'react';
import { View } from 'react-native';
import { Provider } from 'react-redux';
import { Frame } from '@/commons/ui/Frame';
import { loadFaces } from '@/commons/ui/fontFaces';
import { LongWait, Spinner } from '@/commons/ui/Spinner';
import { colors } from '@/commons/ui/theme';
import { useTranslation } from '@/i18n';
import { restoreLanguage } from '@/i18n/restoreLanguage';
import { whenIdle } from '@/platform/idle';
import { isDeviceTrusted } from '@/platform/integrity';
import { takeTouch } from '@/platform/phoneSheet';
import { SafeAreaProvider } from '@/platform/safeArea';
import { hideSplash } from '@/platform/splash';
import { createAppStore } from '@/store';
import { restoreSlices } from '@/store/persistor';
import type { Persistor } from './deferredStart';
import { Page, tree } from './navigation/Page';
import { loadAhead } from './navigation/pages';
import { UntrustedDevice } from './UntrustedDevice';

// Reads from the phone, which takes a while: it begins before the store is made.
const firstPage = loadAhead('login');
const { store, persistor } = createAppStore();

// Journeys go straight to a page, and fill those that no answer of the bank fills. Here too the condition is
// written out: the bundler then leaves its branch out of builds for customers.
if (process.env.EXPO_PUBLIC_ENVIRONMENT === 'sandbox')
  tree.addListener('ready', () =>
    Object.assign(globalThis, { openPage: tree.navigate, dispatch: store.dispatch }),
  );

/** Brings back what the last start left, so that the first page appears in the customer's language. */
async function restore() {
  await persistor.restored;
  const language = await restoreLanguage(store.getState().loginScreen.locale);
  store.dispatch(restoreSlices({ language: { language }, loginScreen: { locale: language } }));
  await Promise.all([firstPage, loadFaces()]);
}

let isRestored = false;
const restoring = restore()
  .catch(() => {})
  .then(() => {
    isRestored = true;
  });

export function App() {
  const { language } = useTranslation();
  const [isOpen, setOpen] = useState(isRestored);
  const [isTrusted, setTrusted] = useState(true);
  const [Overlays, setOverlays] = useState<ComponentType<{ persistor: Persistor }>>();

  useEffect(() => {
    isDeviceTrusted().then(setTrusted, () => {});
    hideSplash();
    restoring.then(() => setOpen(true));
  }, []);

  useEffect(() => {
    if (!isOpen) return;
    const scheduleDeferredStartup = () =>
      whenIdle(() =>
        import('./Overlays').then(
          (module) => setOverlays(() => module.Overlays),
          () => setTimeout(scheduleDeferredStartup, 5000),
        ),
      );
    scheduleDeferredStartup();
  }, [isOpen]);

  if (!isTrusted) return <UntrustedDevice />;
  if (!isOpen)
    return (
      <LongWait>
        <Frame style={{ justifyContent: 'center', backgroundColor: colors.white }}>
          <Spinner color={colors.red} />
        </Frame>
      </LongWait>
    );
  return (
    <Provider store={store}>
      <SafeAreaProvider>
        <View style={{ flex: 1 }} onStartShouldSetResponderCapture={takeTouch}>
          <Frame>
            <Page locale={language} />
            {Overlays && <Overlays persistor={persistor} />}
          </Frame>
        </View>
      </SafeAreaProvider>
    </Provider>
  );
}
