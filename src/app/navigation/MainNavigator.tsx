import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { mainRoutes } from '../../state/routes';
import { common, registrations } from './navigator';

const Main = createNativeStackNavigator();

export function MainNavigator() {
  return <Main.Navigator {...common}>{registrations(Main.Screen, mainRoutes)}</Main.Navigator>;
}
