import type { ComponentRef, RefObject } from 'react';
import type { View } from 'react-native';

/**
 * The painter tears a Persian word with a half-space into single letters. It gets a copy of the view, off the
 * screen, where a hair's breadth of real space stands for each.
 */
function copyForPainting(original: HTMLElement) {
  const copy = original.cloneNode(true) as HTMLElement;
  const texts = document.createTreeWalker(copy, NodeFilter.SHOW_TEXT);
  for (let text = texts.nextNode(); text; text = texts.nextNode())
    text.nodeValue = text.nodeValue?.replaceAll('\u200c', '\u200a') ?? '';
  Object.assign(copy.style, {
    position: 'fixed',
    top: 0,
    left: '-200vw',
    width: `${original.offsetWidth}px`,
  });
  copy.inert = true;
  return document.body.appendChild(copy);
}

/** Draws a view as a JPG image and gives its address. */
export async function captureView(
  view: RefObject<ComponentRef<typeof View> | null>,
  _fileName: string,
): Promise<string> {
  // Large in a browser, and needed by few.
  const { captureRef } = await import('react-native-view-shot');
  const copy = copyForPainting(view.current as unknown as HTMLElement);
  try {
    return await captureRef({ current: copy }, { format: 'jpg', quality: 0.9, result: 'data-uri' });
  } finally {
    copy.remove();
  }
}
