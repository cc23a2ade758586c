import { useLayoutEffect } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';
import { useIsSheetOpen } from '@/platform/phoneSheet';
import type { OverlayProps } from './Overlay';

/** iOS shows no second `Modal` beside an open one, and dialogs do follow and cover one another. */
export function Overlay({ label, keepsKeyboard, onBack, children }: OverlayProps) {
  const isAway = useIsSheetOpen();
  return (
    <FullWindowOverlay unstable_accessibilityContainerViewIsModal={!isAway}>
      {!keepsKeyboard && <KeyboardEnd />}
      <View
        style={[StyleSheet.absoluteFill, isAway && { opacity: 0 }]}
        accessibilityViewIsModal={!isAway}
        accessibilityLabel={label}
        onAccessibilityEscape={onBack}
      >
        {children}
      </View>
    </FullWindowOverlay>
  );
}

/** Closes the keyboard, which would cover the dialog. Drawn first, so that a field in that can open it anew. */
function KeyboardEnd() {
  useLayoutEffect(() => Keyboard.dismiss(), []);
  return null;
}
