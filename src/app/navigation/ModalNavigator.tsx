import { createStackNavigator } from '@/platform/stack';
import { modalRoutes } from '@/state/routes';
import { MainNavigator } from './MainNavigator';
import { common, registrations } from './navigator';

const Modal = createStackNavigator();

/** The pages that cover everything else: the pickers, confirmations and results. */
export function ModalNavigator() {
  return (
    <Modal.Navigator {...common}>{registrations(Modal.Screen, modalRoutes, MainNavigator)}</Modal.Navigator>
  );
}
