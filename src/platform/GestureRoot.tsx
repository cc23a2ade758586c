/*
 * Wraps the app's views in the root that gestures need, and asks `takeTouch` at the start of a
 * touch, before the views inside. It stands after the spread, so it overrides a handler given in
 * the props.
 */
import type { ViewProps } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { takeTouch } from './phoneSheet';

export const GestureRoot = (props: ViewProps) => (
  <GestureHandlerRootView {...props} onStartShouldSetResponderCapture={takeTouch} />
);
