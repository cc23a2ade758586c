import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import { os } from './os';

// Only iOS tells before the keyboard moves.
const when = os === 'ios' ? 'Will' : 'Did';

/** Whether the phone's keyboard covers a part of the screen, and how high it is. */
export function useKeyboard() {
  const [height, setHeight] = useState(() => Keyboard.metrics()?.height ?? 0);
  useEffect(() => {
    const subscriptions = [
      Keyboard.addListener(`keyboard${when}Show`, (event) => setHeight(event.endCoordinates.height)),
      Keyboard.addListener(`keyboard${when}Hide`, () => setHeight(0)),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, []);
  return { shown: height > 0, height };
}
