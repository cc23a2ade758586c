import type { ReactNode } from 'react';
import { StatusBar, View } from 'react-native';
import { os } from '../../platform/os';
import { useSafeAreaInsets } from '../../platform/safeArea';
import { colors } from '../ui/theme';

type Props = {
  /** Behind everything; also seen below the content on phones without a home button. */
  notchBottomColor?: string;
  /** Of the strip behind the status bar. */
  backgroundColor?: string;
  notchTopColor?: string;
  children?: ReactNode;
};

/** The frame of a whole page. */
export function Screen({
  notchBottomColor = colors.grayApproxSnow,
  backgroundColor,
  notchTopColor,
  children,
}: Props) {
  const { top } = useSafeAreaInsets();
  return (
    <View style={{ flex: 1, backgroundColor: notchBottomColor }}>
      <StatusBar
        barStyle="dark-content"
        backgroundColor={colors.grayLightBorder}
        showHideTransition="fade"
        translucent={os === 'ios'}
      />
      <View style={{ height: top, backgroundColor: backgroundColor || notchTopColor || colors.grayHeader }} />
      {children}
    </View>
  );
}
