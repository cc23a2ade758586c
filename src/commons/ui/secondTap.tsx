import { useLayoutEffect, useRef, useState } from 'react';
import { type GestureResponderEvent, View, type ViewProps, type ViewStyle } from 'react-native';
import { os } from '@/platform/os';

// What a tap has brought can't be hit by the second tap of the same double tap: for a moment, an invisible square
// lies where the finger was. It takes touches only; the keyboard and screen readers don't notice it, nor does a wheel
// that scrolls. On phones it also stops a swipe that begins on it.

/** The second tap comes within it, and nobody has read what the first one has brought. */
const PAUSE = 500;
/** As far apart as the two may land. */
const REACH = 40;
/** A finger that moves farther scrolls, and that is no tap. */
const SCROLL = 8;

type Place = { x: number; y: number };
type Pressed = { element?: { getBoundingClientRect?: () => DOMRect } };
const placeOf = ({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) => ({ x: pageX, y: pageY });

let lastTap: Place | undefined;
let tappedAt = 0;
/** What the last tap has pressed. */
let pressed: Pressed = {};
/** It was a key for pressing again and again, such as the way back. */
let goesOn = false;
let timer: ReturnType<typeof setTimeout>;
/** A browser finds what is pressed by the click after the finger is lifted: until then the square would take it. */
const CLICK = 20;
let isDown = false;
let isOwed = false;
const squares = new Set<(place: Place | undefined) => void>();

function show(place?: Place) {
  for (const square of squares) square(place);
}

/** Something has come, gone or been uncovered. */
export function stopSecondTap() {
  if (!lastTap) return;
  isOwed = isDown;
  if (isOwed) return;
  clearTimeout(timer);
  timer = setTimeout(show, PAUSE);
  show(lastTap);
}

/** For whatever can come or go, or turn into something else, under the finger. */
export function useStopSecondTap(state?: unknown) {
  // Before anything is painted.
  // biome-ignore lint/correctness/useExhaustiveDependencies: it is its change that counts
  useLayoutEffect(() => {
    stopSecondTap();
    return stopSecondTap;
  }, [state]);
}

function forgetTap() {
  lastTap = undefined;
  show();
}

/** For the frames of the app and of its layers, which hear of every touch and take none. */
export const tapListeners = {
  onStartShouldSetResponderCapture(event: GestureResponderEvent) {
    lastTap = placeOf(event);
    tappedAt = Date.now();
    pressed = {};
    return false;
  },
  onMoveShouldSetResponderCapture(event: GestureResponderEvent) {
    const { x, y } = placeOf(event);
    if (lastTap && Math.hypot(x - lastTap.x, y - lastTap.y) > SCROLL) forgetTap();
    return false;
  },
  // Browsers only.
  onWheel: forgetTap,
  onPointerDown() {
    isDown = true;
  },
  onPointerUp() {
    isDown = false;
    if (isOwed) setTimeout(stopSecondTap, CLICK);
    isOwed = false;
  },
} as ViewProps;

/** The last child of each frame. */
export function SecondTapSquare() {
  const [place, setPlace] = useState<Place>();
  useLayoutEffect(() => {
    squares.add(setPlace);
    stopSecondTap();
    return () => {
      squares.delete(setPlace);
      stopSecondTap();
    };
  }, []);
  return (
    place && (
      <View
        testID="secondTap"
        aria-hidden
        onStartShouldSetResponder={() => {
          // Whoever goes on tapping hasn't read it yet.
          if (!goesOn) stopSecondTap();
          return true;
        }}
        {...keepFocus}
        style={[square, { left: place.x - REACH, top: place.y - REACH }]}
      />
    )
  );
}

/** In a browser a press beside a field would close the keyboard. */
const keepFocus = { onMouseDown: (event: Event) => event.preventDefault() } as ViewProps;

const square: ViewStyle = {
  // In a wide window the frame doesn't begin at the left edge.
  position: os === 'web' ? ('fixed' as 'absolute') : 'absolute',
  zIndex: 1,
  width: 2 * REACH,
  height: 2 * REACH,
};

/**
 * For whatever is pressed as a whole; gives what is to hear of a press's beginning. A key that stays as it is under
 * the finger can be pressed again at once, whatever comes elsewhere. One that has opened something would close it.
 */
export function useOwnPress(
  label?: string,
  disabled?: boolean | null,
  isExpanded?: boolean,
  repeats = false,
) {
  const own = useRef<Pressed>({}).current;
  // biome-ignore lint/correctness/useExhaustiveDependencies: it is their change that counts
  useLayoutEffect(() => {
    if (pressed === own || (Date.now() - tappedAt < PAUSE && !isUnderFinger(pressed))) stopSecondTap();
    return () => {
      if (pressed === own) stopSecondTap();
    };
  }, [label, disabled, isExpanded]);
  return ({ currentTarget }: GestureResponderEvent) => {
    own.element = currentTarget as Pressed['element'];
    pressed = own;
    goesOn = repeats;
  };
}

function isUnderFinger({ element }: Pressed) {
  const box = element?.getBoundingClientRect?.();
  if (!box || !lastTap) return false;
  const { x, y } = lastTap;
  return x >= box.left && x <= box.right && y >= box.top && y <= box.bottom;
}
