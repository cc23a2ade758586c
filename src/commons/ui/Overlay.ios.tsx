import { StyleSheet, View } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';
import type { OverlayProps } from './Overlay';

/** iOS shows no second `Modal` beside an open one, and dialogs do follow and cover one another. */
export const Overlay = ({ label, onBack, children }: OverlayProps) => (
  <FullWindowOverlay>
    <View
      style={StyleSheet.absoluteFill}
      accessibilityViewIsModal
      accessibilityLabel={label}
      onAccessibilityEscape={onBack}
    >
      {children}
    </View>
  </FullWindowOverlay>
);
