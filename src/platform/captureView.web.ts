import type { RefObject } from 'react';
import type { View } from 'react-native';

/** Draws a view as a JPG image and gives its address. */
export async function captureView(view: RefObject<View | null>, _fileName: string): Promise<string> {
  // Large in a browser, and needed by few.
  const { captureRef } = await import('react-native-view-shot');
  return captureRef(view, { format: 'jpg', quality: 0.9, result: 'data-uri' });
}
