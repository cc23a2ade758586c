import { type ReactNode, useEffect, useRef, useState } from 'react';
import {
  Animated,
  type GestureResponderEvent,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { os } from '@/platform/os';
import { useBottomInset } from '@/platform/safeArea';
import { SCREEN } from '@/platform/screen';
import { Layer } from './Layer';
import { useStopSecondTap } from './secondTap';
import { colors } from './theme';

export type SheetProps = {
  isVisible: boolean;
  /** The sheet only asks: it stays until its owner hides it. */
  onClose?: (by: 'back' | 'shade' | 'swipe') => void;
  /** Follows a finger downwards, and asks to be closed when that has come far enough. */
  canSwipe?: boolean;
  /** Colour over the screen, above the sheet. */
  shade?: string;
  /** Look of the sheet itself: white and as wide as the screen unless given. */
  style?: StyleProp<ViewStyle>;
  /** Behind the phone's own bar, for a sheet that has no colour itself. */
  footColor?: string;
  /** Over what holds it only, not over the whole screen. */
  inPlace?: boolean;
  /** What screen readers call it. */
  accessibilityLabel?: string;
  children: ReactNode;
};

/** Finger movements below it are taps, or belong to a list in the sheet. */
const SWIPE_START = 16;
const SWIPE_ENOUGH = 100;

const slide = (rise: Animated.Value, toValue: 0 | 1, then?: () => void) =>
  Animated.timing(rise, { toValue, duration: 250, useNativeDriver: os !== 'web' }).start(
    ({ finished }) => finished && then?.(),
  );

/** Every sheet that rises from the bottom of the screen. */
export function BottomSheet({
  isVisible,
  onClose,
  canSwipe = false,
  shade = 'rgba(0, 0, 0, 0.5)',
  style,
  footColor,
  inPlace = false,
  accessibilityLabel,
  children,
}: SheetProps) {
  const [isDrawn, setDrawn] = useState(isVisible);
  /** The sheet stays until the finger that closed it is lifted, which must not press what lies beneath. */
  const [isHeld, setHeld] = useState(false);
  const [height, setHeight] = useState(SCREEN.height);
  /** 0 below the screen, 1 at rest. */
  const rise = useRef(new Animated.Value(isVisible ? 1 : 0)).current;
  const touchedAt = useRef(0);

  useEffect(() => {
    if (isVisible) setDrawn(true);
    slide(rise, isVisible ? 1 : 0, () => setDrawn(isVisible));
  }, [isVisible, rise]);
  useStopSecondTap(isVisible);

  const pulled = ({ nativeEvent }: GestureResponderEvent) => nativeEvent.pageY - touchedAt.current;
  const swipe = canSwipe && {
    onStartShouldSetResponderCapture: ({ nativeEvent }: GestureResponderEvent) => {
      touchedAt.current = nativeEvent.pageY;
      return false;
    },
    onMoveShouldSetResponder: (event: GestureResponderEvent) => pulled(event) > SWIPE_START,
    onResponderMove: (event: GestureResponderEvent) => rise.setValue(1 - Math.max(0, pulled(event)) / height),
    onResponderRelease: (event: GestureResponderEvent) => {
      slide(rise, 1);
      if (pulled(event) > SWIPE_ENOUGH) onClose?.('swipe');
    },
    onResponderTerminate: () => slide(rise, 1),
  };

  const sheet = (
    // While it goes away it is gone for everybody: a second press on a button must not count.
    <View aria-hidden={!isVisible} pointerEvents={isVisible ? 'auto' : 'none'} style={styles.area}>
      <Animated.View
        testID="shade"
        onStartShouldSetResponder={() => true}
        onResponderGrant={() => {
          setHeld(true);
          onClose?.('shade');
        }}
        onResponderRelease={(event) => {
          event.preventDefault();
          setHeld(false);
        }}
        onResponderTerminate={() => setHeld(false)}
        style={[StyleSheet.absoluteFill, { backgroundColor: shade, opacity: rise }]}
      />
      <Animated.View
        {...swipe}
        testID="sheet"
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
        style={[
          styles.sheet,
          style,
          {
            opacity: rise,
            transform: [{ translateY: rise.interpolate({ inputRange: [0, 1], outputRange: [height, 0] }) }],
          },
        ]}
      >
        {children}
        {!inPlace && <Foot color={footColor} />}
      </Animated.View>
    </View>
  );
  const isThere = isVisible || isDrawn || isHeld;
  if (inPlace) return isThere && <View style={StyleSheet.absoluteFill}>{sheet}</View>;
  return (
    <Layer
      isVisible={isThere}
      onClose={(by) => isVisible && onClose?.(by)}
      shade="transparent"
      position="fill"
      accessibilityLabel={accessibilityLabel}
    >
      {sheet}
    </Layer>
  );
}

/** Keeps the sheet's content above the phone's own bar. */
const Foot = ({ color }: { color?: string }) => (
  <View style={{ height: useBottomInset(), backgroundColor: color }} />
);

const styles = StyleSheet.create({
  area: { flex: 1, justifyContent: 'flex-end', alignItems: 'center' },
  sheet: { width: '100%', maxHeight: '100%', backgroundColor: colors.white, overflow: 'hidden' },
});
