import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { openAccountRoutes } from '../../state/routes';
import { common, registrations } from './navigator';

const OpenAccount = createNativeStackNavigator();

export default function OpenAccountNavigator() {
  return (
    <OpenAccount.Navigator {...common}>
      {registrations(OpenAccount.Screen, openAccountRoutes)}
    </OpenAccount.Navigator>
  );
}
