/*
 * Draws the account opening's own stack, and is exported as default so that lazyScreen can load it
 * like a page.
 */
import { createStackNavigator } from '@/platform/stack';
import { openAccountRoutes } from '@/state/routes';
import { common, registrations } from './navigator';

const OpenAccount = createStackNavigator();

export default function OpenAccountNavigator() {
  return (
    <OpenAccount.Navigator {...common}>
      {registrations(OpenAccount.Screen, openAccountRoutes)}
    </OpenAccount.Navigator>
  );
}
