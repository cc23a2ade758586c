import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { enableScreens, screensEnabled } from 'react-native-screens';
import { AboveTabBar } from '../../commons/ui/PageFrame';
import { Picture } from '../../commons/ui/Picture';
import { colors } from '../../commons/ui/theme';
import { useTranslation } from '../../i18n';
import { CustomTabBar } from './CustomTabBar';
import { common } from './navigator';
import { pages } from './pages';

const Tab = createBottomTabNavigator();

// Browsers too keep the pages of the other tabs out of the keyboard's and the screen reader's way.
if (!screensEnabled()) enableScreens();

const tabs = [
  ['accountList', 'dashboard.pageTitles.account', 'DashboardAccountIcon'],
  ['cardListScreen', 'dashboard.pageTitles.card', 'DashboardCardIcon'],
  ['transferScreen', 'dashboard.pageTitles.moneyTransfer', 'DashboardTransferIcon'],
  ['Screen', 'dashboard.pageTitles.facilities', 'DashboardFacilitiesIcon'],
  ['chequeScreen', 'dashboard.pageTitles.cheque', 'DashboardChequeIcon'],
] as const;

export function TabNavigator() {
  const { t } = useTranslation();
  return (
    <Tab.Navigator
      {...common}
      tabBar={(bar) => <CustomTabBar {...bar} />}
      screenLayout={({ children }) => <AboveTabBar value>{children}</AboveTabBar>}
    >
      {tabs.map(([route, label, icon]) => (
        <Tab.Screen
          key={route}
          name={route}
          component={pages[route]}
          options={{
            title: t(label),
            tabBarIcon: ({ focused }) => (
              <Picture name={icon} color={focused ? colors.orangeTheme : colors.white} />
            ),
          }}
        />
      ))}
    </Tab.Navigator>
  );
}
