import {
  createNavigatorFactory,
  StackRouter,
  useNavigationBuilder,
  useTheme,
} from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

/** A browser has no stack of its own: the page on top is seen, and those under it wait unseen. */
function Stack(props: Parameters<typeof useNavigationBuilder>[1]) {
  const { state, descriptors, render } = useNavigationBuilder(StackRouter, props);
  const { background: backgroundColor } = useTheme().colors;
  return render(
    state.routes.map(({ key }, index) => (
      <View
        key={key}
        style={[StyleSheet.absoluteFill, { backgroundColor }, index < state.index && { display: 'none' }]}
      >
        {descriptors[key].render()}
      </View>
    )),
  );
}

export const createStackNavigator = createNavigatorFactory(Stack);
