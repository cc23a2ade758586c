import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { mainRoutes } from '../../state/routes';
import { common, register } from './navigator';

const Main = createNativeStackNavigator();

export function MainNavigator() {
  return <Main.Navigator {...common}>{register(Main.Screen, mainRoutes)}</Main.Navigator>;
}
