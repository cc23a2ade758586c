import { registerRootComponent } from 'expo';
import { lazy } from 'react';
import { AppRegistry, I18nManager, LogBox } from 'react-native';
import { App } from '@/app/App';
import { appName } from '@/app/appName';
import { settings } from '@/platform/settings';

// The app keeps no log on a customer's phone.
if (!__DEV__ && !settings.isSandbox) console.log = console.warn = console.error = () => {};
LogBox.ignoreAllLogs();

// Pages hand each other functions on purpose: what is open is never stored, restored or reached by an address.
if (__DEV__) {
  const { warn } = console;
  console.warn = (...words: unknown[]) =>
    String(words[0]).startsWith('Non-serializable values were found in the navigation state') ||
    warn(...words);
}

// Pages lay themselves out by the app's own language, whatever the phone's language is.
I18nManager.allowRTL(false);
I18nManager.forceRTL(false);

AppRegistry.registerComponent(appName.name, () => App);

// The condition is written out so that the bundler leaves the gallery out of builds for customers.
registerRootComponent(
  process.env.EXPO_PUBLIC_ENVIRONMENT === 'sandbox' && globalThis.location?.pathname === '/gallery'
    ? lazy(() => import('@/app/gallery/Gallery'))
    : App,
);
