import type { View } from 'react-native';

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

export function returnFocus(closed?: View | null) {
  const canHaveFocus = (element: Element | null): element is HTMLElement =>
    element instanceof HTMLElement &&
    element !== document.body &&
    element.checkVisibility({ visibilityProperty: true }) &&
    !element.closest('[inert]') &&
    !elementOf(closed)?.contains(element);
  // After a tap nobody looks for the focus, and in a field it would open the phone's keyboard.
  if (isKeyboardInUse && !canHaveFocus(document.activeElement))
    trail.find(canHaveFocus)?.focus({ preventScroll: true });
}
