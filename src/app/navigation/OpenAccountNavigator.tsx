import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { openAccountRoutes } from '../../state/routes';
import { common, register } from './navigator';

const OpenAccount = createNativeStackNavigator();

export default function OpenAccountNavigator() {
  return (
    <OpenAccount.Navigator {...common}>
      {register(OpenAccount.Screen, openAccountRoutes)}
    </OpenAccount.Navigator>
  );
}
