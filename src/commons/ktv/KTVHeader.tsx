import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useTranslation } from '../../i18n';
import { type Theme, themeColors, themed } from '../ui/theme';

type HeaderProps = {
  leftView?: ReactNode;
  centerView?: ReactNode;
  rightView?: ReactNode;
  /** In English the two ends change places. */
  rotate?: boolean;
  style?: StyleProp<ViewStyle>;
  theme?: Theme;
};

const styleConstructor = themed('stylesheet.component.commons.components.KTVHeader', {
  containerStyle: {
    height: 66,
    paddingHorizontal: 8,
    alignItems: 'center',
    backgroundColor: themeColors.primaryColor,
  },
  leftViewStyle: { minWidth: 42, alignItems: 'flex-start' },
  centerViewStyle: { flex: 1, marginHorizontal: 16, alignItems: 'center' },
  rightViewStyle: { minWidth: 42, alignItems: 'flex-end' },
});

/** The bar at the top of a page. */
export function KTVHeader({ leftView, centerView, rightView, rotate = true, style, theme }: HeaderProps) {
  const { isRtl } = useTranslation();
  const styles = styleConstructor(theme);
  return (
    <View style={[styles.containerStyle, { flexDirection: rotate && !isRtl ? 'row-reverse' : 'row' }, style]}>
      <View style={styles.leftViewStyle}>{leftView}</View>
      <View style={styles.centerViewStyle}>{centerView}</View>
      <View style={styles.rightViewStyle}>{rightView}</View>
    </View>
  );
}
