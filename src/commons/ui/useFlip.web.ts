import { useState } from 'react';
import { View } from 'react-native';

const HALF_TURN = 100;

export const FlipView = View;

/** The browser turns the view itself, which keeps all of `Animated` out of the start. */
export function useFlip(perspective?: number) {
  const [isTurned, setTurned] = useState(false);
  const flip = () => {
    setTurned(true);
    setTimeout(() => setTurned(false), HALF_TURN);
  };
  const style = {
    opacity: isTurned ? 0.5 : 1,
    transform: [...(perspective ? [{ perspective }] : []), { rotateY: isTurned ? '90deg' : '0deg' }],
    transition: `opacity ${HALF_TURN}ms linear, transform ${HALF_TURN}ms linear`,
  };
  return { style, flip };
}
