import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useState } from 'react';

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

const looks = new Set<() => void>();

/** For what has lain over the page and is gone: a tap that was meant for it may still come. */
export function lookAgain() {
  for (const begin of looks) begin();
}

/**
 * True while a button is too new to be pressed on purpose, if it stands on a page that sends, with an outcome or
 * over all pages. It counts from the moment when the button appears, and anew whenever its page comes back to the
 * front or something closes that lay over it.
 */
export function useFirstLook() {
  const page = useContext(NavigationContext);
  const [isCareful] = useState(
    () => !page || sendingPages.has(page) || Date.now() - outcomeCameAt < OPENING_TIME,
  );
  const [isNew, setNew] = useState(isCareful);

  useEffect(() => {
    if (!isCareful) return;
    let timer: ReturnType<typeof setTimeout>;
    const begin = () => {
      clearTimeout(timer);
      setNew(true);
      timer = setTimeout(setNew, FIRST_LOOK, false);
    };
    begin();
    looks.add(begin);
    const stopListening = page?.addListener('focus', begin);
    return () => {
      clearTimeout(timer);
      looks.delete(begin);
      stopListening?.();
    };
  }, [isCareful, page]);

  return isNew;
}
