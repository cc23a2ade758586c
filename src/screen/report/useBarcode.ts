/*
 * Turns a stream of camera readings into at most one selection, then goes back; cancelling goes
 * back without one.
 */
import { useRef, useState } from 'react';
import type { AppNavigation } from '@/state/navigation';

export function useBarcode(navigation: AppNavigation, onSelect?: (text: string) => void) {
  const [isFlashOn, setFlashOn] = useState(false);
  // The camera goes on reporting until the page has gone.
  const hasEnded = useRef(false);

  const leave = (text?: string) => {
    if (hasEnded.current) return;
    // Set before onSelect runs, so a reading that arrives meanwhile is ignored.
    hasEnded.current = true;
    if (text) onSelect?.(text);
    navigation.goBack();
  };

  return {
    isFlashOn,
    toggleFlash: () => setFlashOn(!isFlashOn),
    read: (text: string) => {
      // Empty readings, and those made while another page is in front, do not end the scan.
      if (text && navigation.isFocused()) leave(text);
    },
    cancel: () => leave(),
  };
}
