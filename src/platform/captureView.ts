import type { ComponentRef, RefObject } from 'react';
import type { View } from 'react-native';
import { captureRef } from 'react-native-view-shot';
import { writeDocument } from './files';

/** Draws a view into a JPG file and gives its address. */
export async function captureView(
  view: RefObject<ComponentRef<typeof View> | null>,
  fileName: string,
): Promise<string> {
  // The library's own files would stay for good, on some phones where other apps can read them.
  const picture = await captureRef(view, { format: 'jpg', quality: 0.9, result: 'base64' });
  // A name of its own: an app may still be reading the picture before.
  return writeDocument(`${fileName}-${Date.now()}.jpg`, picture);
}
