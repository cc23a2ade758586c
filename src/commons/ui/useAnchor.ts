import { type ComponentRef, type RefObject, useEffect, useRef, useState } from 'react';
import { Dimensions, Keyboard, type View } from 'react-native';
import { useKeyboard } from '@/platform/keyboard';
import { frameWidth } from './Frame';

/** Counted from the corner of the phone-wide frame, as everything in a `Layer` is. */
type Place = { x: number; y: number; width: number; height: number };

const measure = (view: RefObject<ComponentRef<typeof View> | null>, onPlace: (place: Place) => void) =>
  view.current?.measureInWindow((x, y, width, height) => {
    const margin = (Dimensions.get('window').width - frameWidth()) / 2;
    onPlace({ x: x - margin, y, width, height });
  });

/** For what opens beside a view: `place`, the view's own, is there while it is open. */
export function useAnchor() {
  const anchor = useRef<ComponentRef<typeof View>>(null);
  const [place, setPlace] = useState<Place>();
  const [isDue, setDue] = useState(false);
  const { shown } = useKeyboard();

  useEffect(() => {
    if (!isDue || shown) return;
    // The page is still moving when the keyboard has gone.
    const timer = setTimeout(() => {
      setDue(false);
      measure(anchor, setPlace);
    }, 100);
    return () => clearTimeout(timer);
  }, [isDue, shown]);

  const open = () => {
    if (!shown) return measure(anchor, setPlace);
    setDue(true);
    Keyboard.dismiss();
  };
  return { anchor, place, open, close: () => setPlace(undefined) };
}
