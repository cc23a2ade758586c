/*
 * Draws the stack that ModalNavigator opens with, with one screen for each main route.
 */
import { createStackNavigator } from '@/platform/stack';
import { mainRoutes } from '@/state/routes';
import { common, registrations } from './navigator';

const Main = createStackNavigator();

export function MainNavigator() {
  return <Main.Navigator {...common}>{registrations(Main.Screen, mainRoutes)}</Main.Navigator>;
}
