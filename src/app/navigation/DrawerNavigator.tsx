import {
  createDrawerNavigator,
  type DrawerContentComponentProps,
  useDrawerStatus,
} from '@react-navigation/drawer';
import { type ComponentRef, type PropsWithChildren, useEffect, useRef } from 'react';
import { View, type ViewStyle } from 'react-native';
import { useTranslation } from '@/i18n';
import { onBackKey } from '@/platform/backKey';
import { moveFocusInto, returnFocus, setCovered } from '@/platform/focus';
import { useScreenWidth } from '@/platform/screen';
import { DrawerMenuContent } from '@/screen/login/DrawerMenuContent';
import type { AppNavigation } from '@/state/navigation';
import { drawerRoutes } from '@/state/routes';
import { common, registrations } from './navigator';
import { TabNavigator } from './TabNavigator';

const Drawer = createDrawerNavigator();
const options = {
  ...common.screenOptions,
  drawerPosition: 'right',
} as const;

export default function DrawerNavigator() {
  const { t } = useTranslation();
  const width = useScreenWidth() - 60;
  return (
    <Drawer.Navigator
      {...common}
      screenOptions={{ ...options, drawerStyle: { width }, overlayAccessibilityLabel: t('common.close') }}
      screenLayout={({ children }) => <Behind>{children}</Behind>}
      drawerContent={(drawer) => <DrawerContent {...drawer} />}
    >
      {registrations(Drawer.Screen, drawerRoutes, TabNavigator)}
    </Drawer.Navigator>
  );
}

/** The page, which the open drawer covers. */
function Behind({ children }: PropsWithChildren) {
  const isCovered = useDrawerStatus() === 'open';
  return (
    <View ref={(view) => setCovered(view, isCovered)} style={{ flex: 1 }}>
      {children}
    </View>
  );
}

function DrawerContent({ navigation, state }: DrawerContentComponentProps) {
  const isOpen = useDrawerStatus() === 'open';
  const menu = useRef<ComponentRef<typeof View>>(null);

  useEffect(() => {
    if (!isOpen) return;
    const opened = menu.current;
    moveFocusInto(opened);
    return () => returnFocus(opened);
  }, [isOpen]);

  // Listening only while it is open, the drawer is asked before the page that it covers.
  useEffect(() => {
    if (!isOpen) return;
    const end = onBackKey(() => {
      if (!navigation.isFocused()) return false;
      navigation.closeDrawer();
      return true;
    });
    // A browser's Escape has closed the drawer before it comes here, and must not go on to the page.
    return () => void setTimeout(end);
  }, [isOpen, navigation]);

  return (
    <View ref={menu} style={[{ flex: 1 }, !isOpen && closed]}>
      <DrawerMenuContent
        navigation={navigation as unknown as AppNavigation}
        isVirtualCounter={state.index === 1}
      />
    </View>
  );
}

/** Keeps a browser's keyboard and screen reader out of the closed drawer, once it has slid away. */
const closed = {
  visibility: 'hidden',
  transitionProperty: 'visibility',
  transitionDuration: '0.4s',
} as ViewStyle;
