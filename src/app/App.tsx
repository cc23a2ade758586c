import { Provider } from 'react-redux';
import { Text } from '../commons/ui/Text';
import { createAppStore } from '../store';

const { store } = createAppStore();

export function App() {
  return (
    <Provider store={store}>
      <Text>login</Text>
    </Provider>
  );
}
