import type { ComponentRef } from 'react';
import type { View as ToolkitView } from 'react-native';

type View = ComponentRef<typeof ToolkitView>;

const elementOf = (view?: View | null) => view as unknown as HTMLElement | null | undefined;

export function setCovered(view: View | null, isCovered: boolean) {
  const element = elementOf(view);
  if (element) element.inert = isCovered;
}

/** A dialog that turns the focus round at its end takes even what has a negative index for that end. */
export const keepFocusOut = (view: View | null) => elementOf(view)?.removeAttribute('tabindex');

export const moveFocusInto = (view: View | null) =>
  elementOf(view)?.querySelector<HTMLElement>('[tabindex="0"]')?.focus({ preventScroll: true });

/** What has had the focus, the latest first. */
let trail: Element[] = [];
let isKeyboardInUse = false;

document.addEventListener('focusin', ({ target }) => {
  if (target instanceof Element)
    trail = [target, ...trail.filter((element) => element !== target && element.isConnected)].slice(0, 100);
});
for (const type of ['keydown', 'pointerdown'])
  document.addEventListener(type, () => (isKeyboardInUse = type === 'keydown'), true);

/** The key that presses each role, where the toolkit leaves it out. */
const pressedBy: Record<string, string> = {
  ' ': '[role=checkbox], [role=radio], [role=switch], [role=tab], [role=menuitem]',
  Enter: '[role=link]',
};

/** Within which a second Enter, with no other key between, belongs to the first one. */
const DOUBLE_PRESS = 500;
let enter: { target: EventTarget | null; at: number } | undefined;

/** What an Enter has brought, and has been given the focus, can't be pressed by a second one. */
function isSecondEnter({ key, target, repeat, timeStamp }: KeyboardEvent) {
  const isQuick = enter && (repeat || timeStamp - enter.at < DOUBLE_PRESS);
  // The phone's own questions are as quick as on a phone.
  const isApps = target instanceof Element && !target.closest('dialog');
  if (key === 'Enter' && isQuick && isApps && target !== enter?.target) return true;
  enter = key === 'Enter' ? { target, at: timeStamp } : undefined;
  return false;
}

document.addEventListener(
  'keydown',
  (event) => {
    if (isSecondEnter(event)) {
      event.preventDefault();
      return event.stopImmediatePropagation();
    }
    const { key, target, repeat } = event;
    const roles = pressedBy[key];
    if (!roles || !(target instanceof HTMLDivElement) || !target.matches(roles)) return;
    // Space would scroll the page.
    event.preventDefault();
    if (!repeat) target.click();
  },
  true,
);

export function returnFocus(closed?: View | null) {
  const canHaveFocus = (element: Element | null): element is HTMLElement =>
    element instanceof HTMLElement &&
    element !== document.body &&
    element.checkVisibility({ visibilityProperty: true }) &&
    !element.closest('[inert]') &&
    !element.matches(':disabled') &&
    !elementOf(closed)?.contains(element);
  // Until the customer has touched anything, the focus is the browser's own business.
  if (trail.length === 0 || canHaveFocus(document.activeElement)) return;

  // After a tap, the focus in a field would open the phone's keyboard.
  const former = trail.filter((element) => isKeyboardInUse || !element.matches('input, textarea'));
  const all = (selector: string) => Array.from(document.querySelectorAll(selector));
  const next = [...former, ...all('[role=heading]'), ...all('[tabindex="0"]:not(input, textarea)')].find(
    canHaveFocus,
  );
  if (!next) return;
  if (next.tabIndex < 0) next.tabIndex = -1;
  next.focus({ preventScroll: true });
}
