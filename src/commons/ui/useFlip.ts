import { useRef } from 'react';
import { Animated, Easing } from 'react-native';

const there = [0, 0.5, 1];

/** What takes the style of `useFlip`. */
export const FlipView = Animated.View;

/** Turns a view about its vertical axis until only its edge shows, and back. */
export function useFlip(perspective?: number) {
  const turn = useRef(new Animated.Value(0)).current;
  const flip = () =>
    Animated.timing(turn, {
      toValue: 1,
      duration: 200,
      easing: Easing.linear,
      useNativeDriver: true,
    }).start(() => turn.setValue(0));
  const style = {
    opacity: turn.interpolate({ inputRange: there, outputRange: [1, 0.5, 1] }),
    transform: [
      ...(perspective ? [{ perspective }] : []),
      { rotateY: turn.interpolate({ inputRange: there, outputRange: ['0deg', '90deg', '0deg'] }) },
    ],
  };
  return { style, flip };
}
