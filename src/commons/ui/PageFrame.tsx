import { createContext, type ReactNode, useContext, useEffect } from 'react';
import { KeyboardAvoidingView, processColor, StatusBar, View } from 'react-native';
import { returnFocus } from '@/platform/focus';
import { useBottomInset, useSafeAreaInsets } from '@/platform/safeArea';

/** True for the pages of the tabs: their bar keeps clear of the phone's own. */
export const AboveTabBar = createContext(false);

type Props = {
  /** Behind everything, the phone's bar at the bottom included. */
  color: string;
  /** Of the strip behind the status bar. Without one the content begins at the very top. */
  stripColor?: string;
  children?: ReactNode;
};

/** Keeps a page clear of the phone's bars and of its keyboard, for which the window doesn't shrink. */
export function PageFrame({ color, stripColor, children }: Props) {
  const { top } = useSafeAreaInsets();
  const bottom = useBottomInset();
  const isAboveTabBar = useContext(AboveTabBar);
  // Its code may have come long after the page before it was hidden.
  useEffect(() => returnFocus(), []);
  return (
    <KeyboardAvoidingView behavior="padding" style={{ flex: 1, backgroundColor: color }}>
      <StatusBar barStyle={isDark(stripColor ?? color) ? 'light-content' : 'dark-content'} />
      {stripColor !== undefined && <View style={{ height: top, backgroundColor: stripColor }} />}
      {children}
      {!isAboveTabBar && <View style={{ height: bottom }} />}
    </KeyboardAvoidingView>
  );
}

function isDark(color: string) {
  const [red, green, blue] = [16, 8, 0].map((shift) => (Number(processColor(color)) >> shift) & 0xff);
  return 0.299 * red + 0.587 * green + 0.114 * blue < 128;
}
