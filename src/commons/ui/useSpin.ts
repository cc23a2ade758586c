/*
 * Loops one value from 0 to 1, a full turn every 900 ms, and gives it out as a rotation. When
 * `spinning` ends, the cleanup stops the loop and a last timing brings the value to 1.
 */
import { useEffect, useRef } from 'react';
import { Animated, Easing } from 'react-native';
import { os } from '@/platform/os';

const TURN = 900;
const turn = { toValue: 1, duration: TURN, easing: Easing.linear, useNativeDriver: os !== 'web' };

/** Turns an `Animated.View` while `spinning`; afterwards the turn under way is completed. */
export function useSpin(spinning: boolean) {
  const angle = useRef(new Animated.Value(0)).current;
  useEffect(() => {
    if (!spinning) return;
    const loop = Animated.loop(Animated.timing(angle, turn));
    loop.start();
    return () => {
      loop.stop();
      // 0 and 1 draw the same angle, so the reset isn't seen. A new spin that interrupts this
      // timing ends it unfinished, and then the value isn't reset under the new loop.
      Animated.timing(angle, turn).start(({ finished }) => finished && angle.setValue(0));
    };
  }, [spinning, angle]);
  return {
    transform: [{ rotate: angle.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] }) }],
  };
}
