/*
 * Lays three slots side by side in a bar, the centre taking the width that the ends leave.
 * `rotate` decides between a row that follows the language and one that stays as it is.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { FixedRow, Row } from '../ui/Row';
import { type Theme, themeColors, themed } from '../ui/theme';

type HeaderProps = {
  leftView?: ReactNode;
  centerView?: ReactNode;
  rightView?: ReactNode;
  /** In English the two ends change places. */
  rotate?: boolean;
  /**
   * Laid over the style of the theme, so it wins.
   */
  style?: StyleProp<ViewStyle>;
  theme?: Theme;
};

/**
 * The ends keep 42 even when empty, so a centre beside one small icon still stands in the middle.
 */
const styleConstructor = themed('stylesheet.component.commons.components.KTVHeader', {
  containerStyle: {
    height: 66,
    paddingHorizontal: 8,
    backgroundColor: themeColors.primaryColor,
  },
  leftViewStyle: { minWidth: 42, alignItems: 'flex-start' },
  centerViewStyle: { flex: 1, marginHorizontal: 16, alignItems: 'center' },
  rightViewStyle: { minWidth: 42, alignItems: 'flex-end' },
});

/** The bar at the top of a page. */
export function KTVHeader({ leftView, centerView, rightView, rotate = true, style, theme }: HeaderProps) {
  const styles = styleConstructor(theme);
  // Built anew on each render, which is why `reverse()` below may turn the array in place.
  const slots = [
    <View key="left" style={styles.leftViewStyle}>
      {leftView}
    </View>,
    <View key="center" style={styles.centerViewStyle}>
      {centerView}
    </View>,
    <View key="right" style={styles.rightViewStyle}>
      {rightView}
    </View>,
  ];
  const boxStyle = [styles.containerStyle, style];
  return rotate ? (
    <Row style={boxStyle}>{slots.reverse()}</Row>
  ) : (
    <FixedRow style={boxStyle}>{slots}</FixedRow>
  );
}
