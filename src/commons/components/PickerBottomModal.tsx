/*
 * Wraps the general bottom sheet with fixed looks, a small bar at the top and the caller's content
 * below it.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { BottomSheet } from '../ui/BottomSheet';
import { colors } from '../ui/theme';

type Props = {
  /**
   * The parent owns this: a request to close only calls `onClose`, and the sheet stays until
   * `isOpen` turns false.
   */
  isOpen: boolean;
  onClose?: () => void;
  /** At least so high. */
  height?: number;
  enableSwipe?: boolean;
  accessibilityLabel?: string;
  children?: ReactNode;
};

/** The sheet with a grab handle. */
export function PickerBottomModal({
  isOpen,
  onClose,
  height,
  enableSwipe = true,
  accessibilityLabel,
  children,
}: Props) {
  // Without `height` the `minHeight` is undefined, which sets no minimum, so the content alone
  // decides.
  return (
    <BottomSheet
      isVisible={isOpen}
      onClose={() => onClose?.()}
      canSwipe={enableSwipe}
      shade="rgba(0, 0, 0, 0.4)"
      style={[styles.sheet, { minHeight: height }]}
      accessibilityLabel={accessibilityLabel}
    >
      <View style={styles.handle} />
      {children}
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  sheet: { paddingBottom: 16, borderTopLeftRadius: 25, borderTopRightRadius: 25 },
  handle: {
    width: 40,
    height: 4,
    marginVertical: 8,
    alignSelf: 'center',
    borderRadius: 2,
    backgroundColor: colors.grayLightBorder,
  },
});
