import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { enableScreens, screensEnabled } from 'react-native-screens';
import { AboveTabBar } from '@/commons/ui/PageFrame';
import { sections } from '@/commons/ui/SectionBar';
import { useTranslation } from '@/i18n';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { selectLacksConfigs, userActions } from '@/state/slices/user';
import { CustomTabBar } from './CustomTabBar';
import { common } from './navigator';
import { pages } from './pages';

const Tab = createBottomTabNavigator();

// Browsers too keep the pages of the other tabs out of the keyboard's and the screen reader's way.
if (!screensEnabled()) enableScreens();

export function TabNavigator() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const lacksConfigs = useAppSelector(selectLacksConfigs);
  return (
    <Tab.Navigator
      {...common}
      // Digital cheques, instant payment and the voice assistant are there only if the bank's settings say so.
      screenListeners={{ focus: () => void (lacksConfigs && dispatch(userActions.getLoginConfigs())) }}
      tabBar={(bar) => <CustomTabBar {...bar} />}
      screenLayout={({ children }) => <AboveTabBar value>{children}</AboveTabBar>}
    >
      {sections.map(({ route, label }) => (
        <Tab.Screen key={route} name={route} component={pages[route]} options={{ title: t(label) }} />
      ))}
    </Tab.Navigator>
  );
}
