import type { ComponentRef } from 'react';
import type { View as ToolkitView } from 'react-native';

type View = ComponentRef<typeof ToolkitView>;

// Where the keyboard's focus may go. Only browsers have one; screen readers of phones go by what is seen.

/** Keeps the focus out of what is covered by something else, and lets it in again. */
export const setCovered = (_view: View | null, _isCovered: boolean) => {};

/** For the space beside a dialog: a tap there closes it, and so do other things. */
export const keepFocusOut = (_view: View | null) => {};

/** Moves the focus to the first thing in the view that can be pressed. */
export const moveFocusInto = (_view: View | null) => {};

/** After the focus's page, menu or dialog has gone: what had it before gets it back, or else the page on show. */
export const returnFocus = (_closed?: View | null) => {};
