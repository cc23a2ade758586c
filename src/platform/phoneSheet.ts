import { useSyncExternalStore } from 'react';
import { os } from './os';

/** For so long a touch may still be the second one of a double tap, on its way while the sheet rises. */
const RISE = 1000;

/** For each open sheet, what stops waiting for it. */
const sheets = new Set<() => void>();
const listeners = new Set<() => void>();
const tell = () => {
  for (const listener of [...listeners]) listener();
};

/**
 * Opens one of the phone's own sheets, such as the one to share with, and waits until it has closed. An iPhone
 * puts it beneath the app's dialogs, which therefore make way.
 */
export async function openPhoneSheet<Result>(open: () => Promise<Result>): Promise<Result | undefined> {
  if (os !== 'ios') return open();
  const openedAt = Date.now();
  let stop = () => {};
  const stopped = new Promise<undefined>((resolve) => {
    stop = () => Date.now() - openedAt > RISE && resolve(undefined);
  });
  sheets.add(stop);
  tell();
  try {
    return await Promise.race([open(), stopped]);
  } finally {
    sheets.delete(stop);
    tell();
  }
}

/**
 * Takes a touch on the app while a sheet counts as open. It must have closed unheard: React Native doesn't tell
 * when an app was chosen there and then cancelled.
 */
export function takeTouch(): boolean {
  for (const stop of sheets) stop();
  return sheets.size > 0;
}

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => listeners.delete(listener);
};

export const useIsSheetOpen = () => useSyncExternalStore(subscribe, () => sheets.size > 0);
