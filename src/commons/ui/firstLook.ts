import { NavigationContext } from '@react-navigation/native';
import { createContext, useContext, useLayoutEffect, useRef, useState } from 'react';
import type { GestureResponderEvent, View } from 'react-native';

/** The second tap of a double tap comes within it, and nobody has read what the first one has brought. */
export const FIRST_LOOK = 500;

/** The pages from which something can be sent that can't be taken back. */
const sendingPages = new WeakSet<object>();

/** Called by whatever sends, before it draws its button. */
export function useSendingPage() {
  const page = useContext(NavigationContext);
  if (page) sendingPages.add(page);
}

/** Within which the page that tells an outcome has opened, even if its code had to be loaded. */
const OPENING_TIME = 5_000;
let outcomeCameAt = -OPENING_TIME;

/** What opens now tells how something has ended, and a press too many would close it unread. */
export function outcomeFollows() {
  outcomeCameAt = Date.now();
}

/** As far apart as the two taps of a double tap may land. */
const FINGER = 24;
let lastTouch = { x: 0, y: 0, at: -FIRST_LOOK };

/** For the frames of the app and of its layers: hears of every touch, and takes none. */
export function noteTouch({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) {
  lastTouch = { x: pageX, y: pageY, at: Date.now() };
  return false;
}

type Box = { x: number; y: number; width: number; height: number };
type Measured = { getBoundingClientRect?: () => Box };

/** How long the second tap of a double tap may still hit what has just been uncovered. */
function timeOfDanger(button: Measured | null) {
  const left = FIRST_LOOK - (Date.now() - lastTouch.at);
  // Uncovered by a key, or by itself.
  if (left <= 0) return FIRST_LOOK;
  const box = button?.getBoundingClientRect?.();
  const isBeside = (at: number, start: number, size: number) =>
    at < start - FINGER || at > start + size + FINGER;
  const isElsewhere =
    box && (isBeside(lastTouch.x, box.x, box.width) || isBeside(lastTouch.y, box.y, box.height));
  return isElsewhere ? 0 : left;
}

/** What lies over the pages, the topmost last. */
const layers: object[] = [];
const looks = new Set<() => void>();

/** The layer in which something is drawn. */
export const OwnLayer = createContext<object | undefined>(undefined);

/** For a layer, which covers all that is there already. It gives what `OwnLayer` is to hold in it. */
export function useCover() {
  const [own] = useState({});
  useLayoutEffect(() => {
    const tell = () => {
      for (const look of looks) look();
    };
    layers.push(own);
    tell();
    return () => {
      layers.splice(layers.indexOf(own), 1);
      tell();
    };
  }, [own]);
  return own;
}

/**
 * Disables a button while it is too new to be pressed on purpose, if it stands on a page that sends, with an outcome
 * or over all pages. It counts from the moment when the button appears. While a layer or another page covers it, it
 * is disabled too, and afterwards it only waits for the second tap of a double tap that began up there.
 */
export function useFirstLook() {
  const page = useContext(NavigationContext);
  const layer = useContext(OwnLayer);
  const ref = useRef<View>(null);
  const [isCareful] = useState(
    () => !page || sendingPages.has(page) || Date.now() - outcomeCameAt < OPENING_TIME,
  );
  const [disabled, setDisabled] = useState(isCareful);

  // Before anything is painted: a press that comes in between would be lost.
  useLayoutEffect(() => {
    if (!isCareful) return;
    let timer: ReturnType<typeof setTimeout>;
    let isAway = false;
    let isCovered = true;
    let wasSeen = false;
    function look() {
      const wasCovered = isCovered;
      isCovered = isAway || layers.indexOf(layer as object) < layers.length - 1;
      if (isCovered === wasCovered) return;
      const pause = wasSeen ? timeOfDanger(ref.current) : FIRST_LOOK;
      wasSeen = true;
      clearTimeout(timer);
      setDisabled(isCovered || pause > 0);
      if (!isCovered) timer = setTimeout(setDisabled, pause, false);
    }
    const lookAs = (away: boolean) => () => {
      isAway = away;
      look();
    };
    look();
    looks.add(look);
    const ends = [page?.addListener('blur', lookAs(true)), page?.addListener('focus', lookAs(false))];
    return () => {
      clearTimeout(timer);
      looks.delete(look);
      for (const end of ends) end?.();
    };
  }, [isCareful, page, layer]);

  return { ref, disabled };
}
