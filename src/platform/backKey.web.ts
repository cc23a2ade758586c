import type { BackKeyHandler } from './backKey';

const handlers: BackKeyHandler[] = [];
let isListening = false;
let isUntaken = false;

const isGuard = (state: unknown) => (state as { isBackKey?: boolean } | null)?.isBackKey === true;

/**
 * One entry of the browser's history stands above the app's own, so that "back" comes here first. Browsers
 * skip an entry that was added before the customer did anything: it has to wait for the first touch.
 */
function standGuard({ isTrusted }: Event) {
  if (isTrusted && !isGuard(history.state)) history.pushState({ isBackKey: true }, '');
}

function listen() {
  window.addEventListener('pointerdown', standGuard, true);
  window.addEventListener('keydown', standGuard, true);
  window.addEventListener('keyup', ({ key }) => {
    if (key === 'Escape') isUntaken = !handlers.toReversed().some((handler) => handler());
  });
  window.addEventListener('popstate', ({ state }) => {
    if (isGuard(state)) return;
    // As Escape it reaches open dialogs too, which keep the key for themselves.
    isUntaken = false;
    document.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape', bubbles: true }));
    // Forward to the guard again, or, when nobody takes the press, out of the app as on a phone.
    if (isUntaken) history.back();
    else history.forward();
  });
}

/** Listens to the browser's "back" and to Escape; the answer ends it. The newest handler is asked first. */
export function onBackKey(handler: BackKeyHandler): () => void {
  if (!isListening) listen();
  isListening = true;
  handlers.push(handler);
  return () => {
    const index = handlers.lastIndexOf(handler);
    if (index >= 0) handlers.splice(index, 1);
  };
}
