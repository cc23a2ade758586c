import type { ReactNode } from 'react';
import {
  initialWindowMetrics,
  SafeAreaProvider as Provider,
  useSafeAreaInsets,
} from 'react-native-safe-area-context';
import { useKeyboard } from './keyboard';
import { SCREEN } from './screen';

export { useSafeAreaInsets };

/** The room that the phone's own bar takes at the bottom: none above the keyboard, which reaches over it. */
export function useBottomInset() {
  const { bottom } = useSafeAreaInsets();
  return useKeyboard().shown ? 0 : bottom;
}

const wholeScreen = {
  frame: { x: 0, y: 0, width: SCREEN.width, height: SCREEN.height },
  insets: { top: 0, bottom: 0, left: 0, right: 0 },
};

/** Knows the insets from the first drawing on, so that nothing waits for them or jumps. */
export const SafeAreaProvider = ({ children }: { children: ReactNode }) => (
  <Provider initialMetrics={initialWindowMetrics ?? wholeScreen}>{children}</Provider>
);
