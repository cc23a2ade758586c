import { registerRootComponent } from 'expo';
import { Pressable, Text } from 'react-native';

/** The least page that the toolkit can show: what the app's start-up is measured against. */
registerRootComponent(() => (
  <Pressable role="button">
    <Text>login</Text>
  </Pressable>
));
