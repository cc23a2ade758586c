import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { memo, useEffect } from 'react';
import { DrawerContent } from '@/commons/components/drawerContent';
import { stopSecondTap } from '@/commons/ui/secondTap';
import type { Language } from '@/i18n';
import { onBackKey } from '@/platform/backKey';
import { returnFocus } from '@/platform/focus';
import { whenIdle } from '@/platform/idle';
import { lazyScreen } from './lazyScreen';
import { ModalNavigator } from './ModalNavigator';
import { loadAhead } from './pages';

export const tree = createNavigationContainerRef();
const DrawerMenuContent = lazyScreen(async () => ({
  default: (await import('@/screen/login/DrawerMenuContent')).DrawerMenuContent,
}));

// Parameters hold passwords and functions: nothing of the tree may reach an address or a title.
const linking = { enabled: false, prefixes: [] };
const documentTitle = { enabled: false };

/** A new phone leaves the login page for the registration at once; the rest is for after the login. */
const nextPages = [
  'register',
  'mainScreen',
  'activeFingerprintScreen',
  'accountList',
  'cardListScreen',
] as const;

const goBack = () => {
  if (!tree.canGoBack()) return false;
  tree.goBack();
  return true;
};

/** The root of the navigation tree: drawn again for another language, and for nothing else. */
export const Page = memo(function Page(_: { locale: Language }) {
  useEffect(() => onBackKey(goBack), []);
  useEffect(() => whenIdle(() => nextPages.forEach(loadAhead)), []);

  return (
    <NavigationContainer
      ref={tree}
      navigationInChildEnabled
      linking={linking}
      documentTitle={documentTitle}
      onStateChange={() => {
        // A page that was there already has come to the front: another tab's, say.
        stopSecondTap();
        returnFocus();
      }}
    >
      <DrawerContent value={DrawerMenuContent}>
        <ModalNavigator />
      </DrawerContent>
    </NavigationContainer>
  );
});
