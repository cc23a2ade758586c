import {
  createNavigatorFactory,
  StackRouter,
  useNavigationBuilder,
  useTheme,
} from '@react-navigation/native';
import { StyleSheet, View, type ViewStyle } from 'react-native';

/** What changes within a page is laid out within it, not anew from the window down. */
const page = { ...StyleSheet.absoluteFill, contain: 'size layout' } as ViewStyle;

/** A browser has no stack of its own: the page on top is seen, and those under it wait unseen. */
function Stack(props: Parameters<typeof useNavigationBuilder>[1]) {
  const { state, descriptors, render } = useNavigationBuilder(StackRouter, props);
  const { background: backgroundColor } = useTheme().colors;
  return render(
    state.routes.map(({ key }, index) => (
      <View key={key} style={[page, { backgroundColor }, index < state.index && { display: 'none' }]}>
        {descriptors[key].render()}
      </View>
    )),
  );
}

export const createStackNavigator = createNavigatorFactory(Stack);
