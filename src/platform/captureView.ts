import type { RefObject } from 'react';
import type { View } from 'react-native';
import { captureRef } from 'react-native-view-shot';

/** Draws a view into a temporary JPG file and gives its address. */
export async function captureView(view: RefObject<View | null>, fileName: string): Promise<string> {
  const path = await captureRef(view, { format: 'jpg', quality: 0.9, fileName });
  // iOS gives a bare path.
  return path.startsWith('/') ? `file://${path}` : path;
}
