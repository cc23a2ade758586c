import { os } from './os';

type Page = { setOptions(options: { gestureEnabled: boolean }): void; getParent(): Page | undefined };

/** Several parts of one page may hold it. */
const holds = new WeakMap<Page, number>();

/** The first page of a stack is swiped away with the page that the stack lies in: those count too. */
function count(page: Page | undefined, change: 1 | -1) {
  if (!page) return;
  const held = (holds.get(page) ?? 0) + change;
  holds.set(page, held);
  page.setOptions({ gestureEnabled: held === 0 });
  count(page.getParent(), change);
}

/** Keeps the swipe from the edge, which only iOS has, from closing the page; the answer ends it. */
export function holdBackSwipe(page: Page): () => void {
  if (os !== 'ios') return () => {};
  count(page, 1);
  return () => count(page, -1);
}
