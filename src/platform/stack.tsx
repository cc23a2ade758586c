/** Makes a navigator whose pages each cover the one before. */
export { createNativeStackNavigator as createStackNavigator } from '@react-navigation/native-stack';
