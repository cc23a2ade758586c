/*
 * Shows a bottom sheet with a cancel key, a title and a confirm key in a bar above the wheels it
 * is given. It holds no state: a press only calls the owner back, and the sheet stays until
 * `isVisible` changes.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { BottomSheet } from './BottomSheet';
import { Pressable } from './Pressable';
import { Row } from './Row';
import { Text } from './Text';
import { colors, fonts } from './theme';

type Props = {
  isVisible: boolean;
  /**
   * Names the sheet for screen readers too.
   */
  title: string;
  confirmText: string;
  cancelText: string;
  /**
   * Gets no value: the owner has to know the choice from the wheels' own `onChange`.
   */
  onConfirm: () => void;
  onCancel: () => void;
  /** Asked for by the back key and by a touch beside the wheels. */
  onClose: () => void;
  titleColor?: string;
  confirmColor?: string;
  cancelColor?: string;
  barColor?: string;
  /**
   * The sheet's background, not a text colour; the bar paints `barColor` over it.
   */
  color?: string;
  barFontSize?: number;
  /** The wheels. */
  children: ReactNode;
};

/** Wheels under a bar with a title, confirm and cancel. Its owner hides it and keeps what was turned to. */
export function WheelPicker({
  isVisible,
  title,
  confirmText,
  cancelText,
  onConfirm,
  onCancel,
  onClose,
  titleColor = colors.black,
  confirmColor = colors.black,
  cancelColor = colors.black,
  barColor = 'rgb(232, 232, 232)',
  color = colors.white,
  barFontSize = fonts.mediumFont,
  children,
}: Props) {
  return (
    <BottomSheet
      isVisible={isVisible}
      onClose={onClose}
      style={{ backgroundColor: color }}
      accessibilityLabel={title}
    >
      <Row style={[styles.bar, { backgroundColor: barColor }]}>
        <Pressable hitSlop={10} onPress={onCancel} style={styles.end}>
          <Text size={barFontSize} color={cancelColor}>
            {cancelText}
          </Text>
        </Pressable>
        <Text align="center" size={barFontSize} color={titleColor} style={styles.title}>
          {title}
        </Text>
        <Pressable hitSlop={10} onPress={onConfirm} style={styles.end}>
          <Text align="end" size={barFontSize} weight="Bold" color={confirmColor}>
            {confirmText}
          </Text>
        </Pressable>
      </Row>
      <View style={styles.wheels}>{children}</View>
    </BottomSheet>
  );
}

/**
 * The title takes what the two ends leave. Key texts within 60 points keep it in the middle, a
 * longer one pushes it aside.
 */
const styles = StyleSheet.create({
  bar: { minHeight: 44, paddingHorizontal: 16, gap: 8 },
  end: { minWidth: 60 },
  title: { flex: 1 },
  wheels: { paddingHorizontal: 16 },
});
