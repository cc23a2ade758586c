import {
  createDrawerNavigator,
  type DrawerContentComponentProps,
  useDrawerStatus,
} from '@react-navigation/drawer';
import { useEffect } from 'react';
import { View, type ViewStyle } from 'react-native';
import { onBackKey } from '../../platform/backKey';
import { SCREEN } from '../../platform/screen';
import { DrawerMenuContent } from '../../screen/login/DrawerMenuContent';
import type { AppNavigation } from '../../state/navigation';
import { drawerRoutes } from '../../state/routes';
import { common, registrations } from './navigator';
import { TabNavigator } from './TabNavigator';

const Drawer = createDrawerNavigator();
const options = {
  ...common.screenOptions,
  drawerPosition: 'right',
  drawerStyle: { width: SCREEN.width - 60 },
} as const;

export default function DrawerNavigator() {
  return (
    <Drawer.Navigator
      {...common}
      screenOptions={options}
      drawerContent={(drawer) => <DrawerContent {...drawer} />}
    >
      {registrations(Drawer.Screen, drawerRoutes, TabNavigator)}
    </Drawer.Navigator>
  );
}

function DrawerContent({ navigation, state }: DrawerContentComponentProps) {
  const isOpen = useDrawerStatus() === 'open';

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
    <View style={[{ flex: 1 }, !isOpen && closed]}>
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
