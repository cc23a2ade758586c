/*
 * Draws a bottom sheet with an optional scrolling block above its children; the caller owns
 * visible and is only asked to close. The outer view dismisses on taps that nothing inside claims.
 * The view around the content claims its taps and does nothing, so touching it keeps the sheet
 * open.
 */
import { Children, type ReactNode } from 'react';
import { ScrollView, type StyleProp, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { useScreenWidth } from '@/platform/screen';
import { BottomSheet } from '../ui/BottomSheet';
import { colors, type Theme, themed } from '../ui/theme';

/**
 * Reckoned for each child when the room for the content is worked out; it doesn't set a child's
 * height, so taller children need a larger number.
 */
const ITEM_HEIGHT = 48;

const block = {
  backgroundColor: colors.white,
  borderTopLeftRadius: 12,
  borderTopRightRadius: 12,
  overflow: 'hidden',
} as const;

const styleConstructor = themed('stylesheet.component.ActionSheet', {
  background: { backgroundColor: 'rgba(0,0,0,0.8)' },
  container: {
    paddingTop: 56,
    backgroundColor: 'transparent',
  },
  contentStyle: block,
  itemsContainer: block,
});

type Props = {
  visible: boolean;
  /** Asked for by the back key and by a tap on anything that takes no taps itself, in the sheet or beside it. */
  onDismiss?: () => void;
  /** A block that scrolls, above the children. */
  content?: ReactNode;
  contentContainerStyle?: StyleProp<ViewStyle>;
  /** Keeps the sheet within what holds it. */
  hideStatusBar?: boolean;
  theme?: Theme;
  children?: ReactNode;
};

export function ActionSheet({
  visible,
  onDismiss,
  content,
  contentContainerStyle,
  hideStatusBar,
  theme,
  children,
}: Props) {
  const styles = styleConstructor(theme);
  const width = Math.min(useScreenWidth() - 32, 328);
  // With a window 500 high and two children, 500 - (88 + 96) leaves 316 for the content; from 639
  // upwards the cap of 455 holds. An empty child such as false counts too, and a fragment counts
  // as one.
  const freeHeight = useWindowDimensions().height - (88 + Children.count(children) * ITEM_HEIGHT);
  return (
    <BottomSheet
      isVisible={visible}
      onClose={() => onDismiss?.()}
      inPlace={hideStatusBar}
      shade={styles.background.backgroundColor}
      style={[{ width }, styles.container]}
      footColor={styles.itemsContainer.backgroundColor}
    >
      <View onStartShouldSetResponder={() => true} onResponderRelease={() => onDismiss?.()}>
        {!!content && (
          <ScrollView style={[styles.contentStyle, { maxHeight: Math.min(455, freeHeight) }]}>
            <View onStartShouldSetResponder={() => true}>{content}</View>
          </ScrollView>
        )}
        <View style={[styles.itemsContainer, contentContainerStyle]}>{children}</View>
      </View>
    </BottomSheet>
  );
}
